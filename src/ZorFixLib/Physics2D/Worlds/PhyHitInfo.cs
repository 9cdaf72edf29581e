namespace BattleCore.Physics2D;

/// <summary>Result of a ray cast. <see cref="go"/> is null if nothing was hit.</summary>
public readonly record struct PhyHitInfo(PhyGameObject? go, TSVector point, TSVector normal, FP distance);
