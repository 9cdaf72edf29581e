namespace BattleCore.Physics2D;

/// <summary>A ray from one point towards another, up to a fraction of the distance. It ignores colliders with the tag.</summary>
public readonly record struct RayCastInput(FP MaxFraction, TSVector2 Point1, TSVector2 Point2, int ExceptTag = 0);

/// <summary>A hit: the fraction of the ray's length at which it is, and the normal of the surface.</summary>
public readonly record struct RayCastOutput(FP Fraction, TSVector2 Normal);
