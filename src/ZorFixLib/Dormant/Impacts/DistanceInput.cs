namespace BattleCore.Physics2D;

/// <summary>Two shapes with their positions.</summary>
/// <param name="UseRadii">Whether the shapes' radii are subtracted from the distance.</param>
public readonly record struct DistanceInput(DistanceProxy ProxyA, Transform TransformA, DistanceProxy ProxyB, Transform TransformB, bool UseRadii);

public readonly record struct DistanceOutput(FP Distance, TSVector2 PointA, TSVector2 PointB, int Iterations);
