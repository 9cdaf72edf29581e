namespace BattleCore.Physics2D;

/// <summary>What a ray hit and where; without <see cref="go"/> it hit nothing.</summary>
public readonly record struct PhyHitInfo(PhyGameObject? go, TSVector point, TSVector normal, FP distance);
