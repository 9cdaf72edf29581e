namespace BattleCore.Physics2D;

public static class PhyUtil
{
    public static TSVector PhyVed2ToVec3(in TSVector2 v) => PhyVed2ToVec3(v, FP.Zero);

    /// <summary>Lifts a point of the ground to a height.</summary>
    public static TSVector PhyVed2ToVec3(in TSVector2 v, FP y) => new(v.x, y, v.y);
}
