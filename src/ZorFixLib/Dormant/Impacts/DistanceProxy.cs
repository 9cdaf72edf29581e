namespace BattleCore.Physics2D;

/// <summary>A convex shape for the distance algorithm: vertices and a radius.</summary>
public sealed class DistanceProxy
{
    public DistanceProxy(CircleShape shape)
        : this([TSVector2.zero], shape.Radius)
    {
    }

    public DistanceProxy(PolygonShape shape)
        : this(shape.Vertices, shape.Radius)
    {
    }

    public DistanceProxy(Vertices vertices, FP radius)
    {
        Vertices = vertices;
        Radius = radius;
    }

    public Vertices Vertices { get; }

    public FP Radius { get; }

    /// <summary>Returns the index of the vertex that is farthest in this direction; the first of equals.</summary>
    public int GetSupport(in TSVector2 direction)
    {
        var best = 0;
        var bestValue = TSVector2.Dot(Vertices[0], direction);
        for (var i = 1; i < Vertices.Count; i++)
        {
            var value = TSVector2.Dot(Vertices[i], direction);
            if (value <= bestValue)
                continue;

            best = i;
            bestValue = value;
        }

        return best;
    }
}
