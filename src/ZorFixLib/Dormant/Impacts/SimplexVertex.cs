namespace BattleCore.Physics2D;

/// <summary>A vertex of the Minkowski difference of two shapes, with the two vertices that it comes from.</summary>
internal record struct SimplexVertex(int IndexA, int IndexB, TSVector2 WA, TSVector2 WB)
{
    public TSVector2 W = WB - WA;

    /// <summary>Barycentric weight in the closest point.</summary>
    public FP A = FP.One;
}
