namespace BattleCore;

/// <summary>Helpers for positions and directions on the ground.</summary>
public static class MoveUtil
{
    public static readonly FP GroundHeight = FP.Zero;

    /// <summary>Minimum cosine of the angle between directions that count as equal.</summary>
    public static readonly FP MaxEqualDot = 99 * FP.EN2;

    public static TSVector Flat(in TSVector v) => new(v.x, FP.Zero, v.z);

    public static TSVector2 ToPlane(in TSVector v) => new(v.x, v.z);
}
