using System.Numerics;

namespace Engine;

/// <summary>Lets a graphic catch the pointer only inside a polygon.</summary>
public sealed class HitPolygon : Component, IHitFilter
{
    /// <summary>Corners of the polygon in the object's own space.</summary>
    public Vector2[] Points { get; set; } = [];

    public bool IsHit(Vector2 point)
    {
        // A line from a point inside to the right crosses an odd number of edges.
        var isInside = false;
        for (int i = 0, j = Points.Length - 1; i < Points.Length; j = i++)
        {
            var (a, b) = (Points[i], Points[j]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < ((b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y)) + a.X)
                isInside = !isInside;
        }

        return isInside;
    }
}
