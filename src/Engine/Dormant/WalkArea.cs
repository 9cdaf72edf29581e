using System.Numerics;

namespace Engine;

/// <summary>A convex area that figures may walk on. Areas that touch or overlap are connected. In a scene without any, figures may walk everywhere.</summary>
public sealed class WalkArea : Component
{
    /// <summary>Areas closer than this touch.</summary>
    private const float c_gap = 0.001f;

    private static readonly List<WalkArea> s_live = [];

    /// <summary>The corners in the order around the area, as x and z in the object's own space.</summary>
    public Vector2[] Corners { get; set; } = [];

    /// <summary>The kind of ground, from 0 to 31.</summary>
    public int Kind { get; set; }

    /// <summary>Checks the straight way from one point to another, whatever their heights.</summary>
    /// <param name="wall">The point where the way ends, and the normal of the wall there.</param>
    /// <param name="kinds">A bit for each kind of ground that the way may cross; -1 for all.</param>
    /// <returns>True when the way ends at a wall.</returns>
    public static bool Raycast(Vector3 from, Vector3 to, out (Vector3 Point, Vector3 Normal) wall, int kinds = -1)
    {
        var start = DropHeight(from);
        var movement = DropHeight(to - from);
        var at = 0f;
        var normal = movement == Vector2.Zero ? movement : -Vector2.Normalize(movement);
        for (var left = s_live.Count; left > 0 && at < 1; left--)
        {
            var before = at;
            foreach (var area in s_live)
            {
                // The way goes on through any area that contains the point reached so far, or begins there.
                if (((kinds >> area.Kind) & 1) != 0 && area.Intersect(start, movement, out var entry, out var exit, out var edge)
                    && entry * movement.Length() <= (at * movement.Length()) + c_gap && exit >= at)
                {
                    at = exit;
                    normal = edge;
                }
            }

            if (at == before)
                break;
        }

        wall = (from + ((to - from) * Math.Min(at, 1)), new Vector3(normal.X, 0, normal.Y));
        return s_live.Count > 0 && at < 1;
    }

    private protected override void OnLiveChanged()
    {
        if (IsLive)
            s_live.Add(this);
        else
            s_live.Remove(this);
    }

    private static Vector2 DropHeight(Vector3 point) => new(point.X, point.Z);

    /// <summary>Returns the part of a way that is inside the area, and the normal of the edge where it leaves.</summary>
    private bool Intersect(Vector2 start, Vector2 movement, out float entry, out float exit, out Vector2 edge)
    {
        entry = float.MinValue;
        exit = float.MaxValue;
        edge = default;
        if (Corners.Length == 0)
            return false;

        var center = DropHeight(Transform.LocalToWorld(ToGround(Corners.Aggregate(Vector2.Zero, static (a, b) => a + b) / Corners.Length)));
        for (var i = 0; i < Corners.Length; i++)
        {
            var corner = DropHeight(Transform.LocalToWorld(ToGround(Corners[i])));
            var along = DropHeight(Transform.LocalToWorld(ToGround(Corners[(i + 1) % Corners.Length]))) - corner;
            var inward = Vector2.Normalize(new Vector2(-along.Y, along.X));
            inward *= MathF.Sign(Vector2.Dot(center - corner, inward));
            var depth = Vector2.Dot(start - corner, inward);
            var change = Vector2.Dot(movement, inward);
            if (change > 0)
            {
                entry = Math.Max(entry, -depth / change);
            }
            else if (change < 0 && -depth / change < exit)
            {
                exit = -depth / change;
                edge = inward;
            }
            else if (change == 0 && depth < 0)
            {
                return false;
            }
        }

        return entry <= exit;
    }

    private static Vector3 ToGround(Vector2 corner) => new(corner.X, 0, corner.Y);
}
