namespace BattleCore.Physics2D;

public static class PhyUtil
{
    public static TSVector PhyVed2ToVec3(in TSVector2 v) => PhyVed2ToVec3(v, FP.Zero);

    /// <summary>Converts a point on the ground to a position at the given height.</summary>
    public static TSVector PhyVed2ToVec3(in TSVector2 v, FP y) => new(v.x, y, v.y);
}
