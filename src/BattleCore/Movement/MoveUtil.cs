namespace BattleCore;

public static class MoveUtil
{
    public static readonly FP GroundHeight = FP.Zero;

    /// <summary>From this cosine on, two directions count as one.</summary>
    public static readonly FP MaxEqualDot = 99 * FP.EN2;

    public static TSVector Flat(in TSVector v) => new(v.x, FP.Zero, v.z);

    public static TSVector2 ToPlane(in TSVector v) => new(v.x, v.z);
}
