using System.Numerics;

namespace Engine;

/// <summary>The result of a cast.</summary>
/// <param name="Normal">Away from the surface.</param>
/// <param name="Distance">Distance that the ray or the ball's centre travelled.</param>
public readonly record struct CastHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);

/// <summary>Ray, line and sphere casts. A collider that contains the starting point isn't hit.</summary>
public static class Physics
{
    public const int AllLayers = -1;

    /// <summary>Objects closer than this touch.</summary>
    private const float c_touch = 0.0005f;
    private const int c_maxSteps = 64;

    /// <summary>Casts a ray. False when it hits no collider.</summary>
    public static bool Raycast(
        Vector3 origin, Vector3 direction, out CastHit hit, float distance = float.MaxValue, int layers = AllLayers, bool hitsTriggers = true) =>
        SphereCast(origin, 0, direction, out hit, distance, layers, hitsTriggers);

    /// <summary>Casts a ray from one point to another. False when it hits no collider.</summary>
    public static bool Linecast(Vector3 from, Vector3 to, out CastHit hit, int layers = AllLayers, bool hitsTriggers = true) =>
        SphereCast(from, 0, to - from, out hit, Vector3.Distance(from, to), layers, hitsTriggers);

    /// <summary>Moves a ball along a line and returns the first collider that it touches.</summary>
    public static bool SphereCast(
        Vector3 origin, float radius, Vector3 direction, out CastHit hit, float distance = float.MaxValue, int layers = AllLayers, bool hitsTriggers = true)
    {
        hit = default;
        if (direction.LengthSquared() == 0)
            return false;

        direction = Vector3.Normalize(direction);
        foreach (var collider in Collider.Live)
        {
            var isIncluded = ((layers >> collider.SceneObject.Layer) & 1) != 0 && (hitsTriggers || !collider.IsTrigger);
            if (isIncluded && CastAgainst(collider, origin, radius, direction, distance) is { } met)
            {
                hit = met;
                distance = met.Distance;
            }
        }

        return hit.Collider is not null;
    }

    /// <summary>
    /// Casts a ball against one collider, in steps. Each step moves the ball by the distance that is surely free: up to the tangent plane at the
    /// collider's point nearest to the ball, as a convex collider lies behind that plane.
    /// </summary>
    private static CastHit? CastAgainst(Collider collider, Vector3 origin, float radius, Vector3 direction, float distance)
    {
        var at = 0f;
        var normal = Vector3.Zero;
        for (var i = 0; i < c_maxSteps; i++)
        {
            var place = origin + (direction * at);
            var point = collider.Nearest(place);
            var fromSurface = place - point;
            var room = fromSurface.Length() - radius;

            // Right at the surface the vector is too short to have a direction.
            normal = fromSurface.Length() > c_touch ? Vector3.Normalize(fromSurface) : normal;
            if (room <= c_touch)
                return at > 0 ? new CastHit(collider, point, normal, at) : null;

            var approach = -Vector3.Dot(normal, direction);
            at += room / approach;
            if (approach <= 0 || at > distance)
                return null;
        }

        return null;
    }
}
