namespace BattleCore;

/// <summary>The point where a moving circle touches a box. The normal points towards the circle.</summary>
public readonly record struct GridHitInfo(TSVector2 point, TSVector2 normal, FP distanceSqr);
