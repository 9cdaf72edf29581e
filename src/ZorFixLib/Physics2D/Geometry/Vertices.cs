/*
 * Extends a list of points with the winding test that PolygonShape needs before it computes
 * outward normals.
 */
namespace BattleCore.Physics2D;

/// <summary>The vertices of a polygon in order.</summary>
public sealed class Vertices : List<TSVector2>
{
    public Vertices()
    {
    }

    public Vertices(int capacity)
        : base(capacity)
    {
    }

    public Vertices(IEnumerable<TSVector2> vertices)
        : base(vertices)
    {
    }

    /// <summary>Returns the polygon's area, negative for clockwise order.</summary>
    public FP GetSignedArea()
    {
        if (Count < 3)
            return FP.Zero;

        // Sums the cross products of neighboring corners, wrapping at the end. The unit square
        // from (0, 0) gives 0 + 1 + 1 + 0 = 2, hence area 1.
        var area = FP.Zero;
        for (var i = 0; i < Count; i++)
            area += MathUtils.Cross(this[i], this[(i + 1) % Count]);

        return area / 2;
    }

    public bool IsCounterClockWise() => GetSignedArea() > FP.Zero;

    public void ForceCounterClockWise()
    {
        // Reverses in place. Fewer than three points have no winding and keep their order.
        if (Count >= 3 && !IsCounterClockWise())
            Reverse();
    }

    public override string ToString() => string.Join(" ", this);
}
