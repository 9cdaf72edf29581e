/*
 * Models a convex polygon by its corners and one outward normal per edge, both in the body's local
 * coordinates. The constructor fixes the corner order first, because the normals depend on it and
 * RayCast pairs corner and normal by index. The radius widens only the bounding box; RayCast tests
 * the plain edges.
 */
namespace BattleCore.Physics2D;

public sealed class PolygonShape : Shape
{
    private readonly Vertices _normals;

    public PolygonShape(Vertices vertices)
    {
        Radius = Settings.PolygonRadius;
        // A copy, so that reversing the order doesn't change the caller's list.
        Vertices = new Vertices(vertices);
        Vertices.ForceCounterClockWise();
        _normals = new Vertices(Vertices.Count);
        for (var i = 0; i < Vertices.Count; i++)
        {
            var edge = Vertices[(i + 1) % Vertices.Count] - Vertices[i];
            // Turns the edge clockwise by a right angle, which points outward only in
            // counter-clockwise order: a bottom edge (1, 0) gives (0, -1).
            _normals.Add(new TSVector2(edge.y, -edge.x).normalized);
        }
    }

    /// <summary>The corners in counter-clockwise order.</summary>
    public Vertices Vertices { get; }

    internal override AABB ComputeAABB(in Transform xf)
    {
        // Needs at least one corner; an empty polygon throws here.
        var lower = MathUtils.Mul(xf, Vertices[0]);
        var upper = lower;
        for (var i = 1; i < Vertices.Count; i++)
        {
            var corner = MathUtils.Mul(xf, Vertices[i]);
            lower = TSVector2.Min(lower, corner);
            upper = TSVector2.Max(upper, corner);
        }

        return new AABB(lower, upper).Widen(Radius);
    }

    /// <summary>Clips the ray against every edge. The hit is the start of the remaining segment.</summary>
    internal override bool RayCast(out RayCastOutput output, in RayCastInput input, in Transform xf)
    {
        output = default;
        // Moving the ray into local space lets the stored corners and normals be used unchanged.
        var p1 = MathUtils.MulT(xf, input.Point1);
        var way = MathUtils.MulT(xf, input.Point2) - p1;
        var lower = FP.Zero;
        var upper = input.MaxFraction;
        var entered = -1;
        for (var i = 0; i < Vertices.Count; i++)
        {
            var numerator = TSVector2.Dot(_normals[i], Vertices[i] - p1);
            var denominator = TSVector2.Dot(_normals[i], way);
            if (denominator == FP.Zero)
            {
                // The ray runs parallel to this edge, so a start on its outer side can never get
                // in.
                if (numerator < FP.Zero)
                    return false;
            }
            else if (denominator < FP.Zero && numerator < lower * denominator)
            {
                // Entering through this edge: a start at (-3, 0) with way (4, 0) meets a left edge
                // at x = -1 at -2 / -4 = 0.5. The latest entry wins.
                lower = numerator / denominator;
                entered = i;
            }
            else if (denominator > FP.Zero && numerator < upper * denominator)
            {
                upper = numerator / denominator;
            }

            if (upper < lower)
                return false;
        }

        // No edge raised the lower limit, as when the ray starts inside.
        if (entered < 0)
            return false;

        output = new RayCastOutput(lower, MathUtils.Mul(xf.q, _normals[entered]));
        return true;
    }
}
