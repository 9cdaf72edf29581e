/*
 * Walks around the outline: from the rightmost point, each step picks the next point so that no
 * other lies outside the line to it, until the walk is back at the start. Up to three points are
 * returned as the same object, in their given order.
 */
namespace BattleCore.Physics2D;

/// <summary>Computes the convex hull of a set of points. Unused by battles.</summary>
public static class GiftWrap
{
    /// <summary>The vertices of the hull, starting with the rightmost one. Points on an edge are left out.</summary>
    public static Vertices GetConvexHull(Vertices vertices)
    {
        if (vertices.Count <= 3)
            return vertices;

        var first = FindRightmostVertex(vertices);
        var hull = new Vertices(vertices.Count);
        var current = first;
        do
        {
            // Stops a walk that never returns to its first point, which would otherwise add
            // vertices forever.
            if (hull.Count == vertices.Count)
                throw new ArgumentException("the outline doesn't close", nameof(vertices));

            hull.Add(vertices[current]);
            current = FindNextVertex(vertices, current);
        }
        while (current != first);
        return hull;
    }

    private static int FindRightmostVertex(Vertices vertices)
    {
        var best = 0;
        for (var i = 1; i < vertices.Count; i++)
        {
            if (vertices[i].x > vertices[best].x || (vertices[i].x == vertices[best].x && vertices[i].y < vertices[best].y))
                best = i;
        }

        return best;
    }

    private static int FindNextVertex(Vertices vertices, int current)
    {
        var next = 0;
        for (var i = 1; i < vertices.Count; i++)
        {
            // A point can't follow itself, so a search that begins at the current one moves on.
            if (next == current)
            {
                next = i;
                continue;
            }

            var best = vertices[next] - vertices[current];
            var other = vertices[i] - vertices[current];
            var turn = MathUtils.Cross(best, other);
            // Of points in line the farther wins: from (0,0), (2,0) replaces (1,0).
            if (turn < FP.Zero || (turn == FP.Zero && other.LengthSquared() > best.LengthSquared()))
                next = i;
        }

        return next;
    }
}
