namespace BattleCore;

/// <summary>Where a moved circle touches a box; the normal points back to the mover.</summary>
public readonly record struct GridHitInfo(TSVector2 point, TSVector2 normal, FP distanceSqr);
