namespace BattleCore.Physics2D;

public readonly record struct DistanceInput(DistanceProxy ProxyA, Transform TransformA, DistanceProxy ProxyB, Transform TransformB, bool UseRadii);

public readonly record struct DistanceOutput(FP Distance, TSVector2 PointA, TSVector2 PointB, int Iterations);
