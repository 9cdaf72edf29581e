namespace BattleCore.Physics2D;

/// <summary>A corner of the difference of two shapes, with the two corners that it comes from.</summary>
internal record struct SimplexVertex(int IndexA, int IndexB, TSVector2 WA, TSVector2 WB)
{
    public TSVector2 W = WB - WA;

    /// <summary>Its weight in the closest point.</summary>
    public FP A = FP.One;
}
