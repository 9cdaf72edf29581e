using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Ray and sphere casts into the scene. Layers are given as bit masks.</summary>
public static class DPhysics
{
    /// <summary>Highest and lowest y that a ground cast covers.</summary>
    public const float MAX_SCENE_SIZE = 10000;

    public static bool Raycast(Vector3 origin, Vector3 direction, out CastHit hit, float maxDistance, int layerMask, bool hitsTriggers = true) =>
        Physics.Raycast(origin, direction, out hit, maxDistance, layerMask, hitsTriggers);

    public static bool SphereCast(
        Vector3 origin, float radius, Vector3 direction, out CastHit hit, float maxDistance, int layerMask, bool hitsTriggers = true) =>
        Physics.SphereCast(origin, radius, direction, out hit, maxDistance, layerMask, hitsTriggers);

    /// <summary>Casts a sphere, and a ray if the sphere hits nothing, because a sphere doesn't hit a wall in which it starts.</summary>
    public static bool SphereOrLineCast(
        Vector3 origin, float radius, Vector3 direction, out CastHit hit, float maxDistance, int layerMask, bool hitsTriggers = true) =>
        SphereCast(origin, radius, direction, out hit, maxDistance, layerMask, hitsTriggers)
        || Raycast(origin, direction, out hit, radius + maxDistance, layerMask, hitsTriggers);

    /// <summary>Whether an actor that moves horizontally would meet a wall.</summary>
    /// <param name="dist">How far he gets; 0 if there is no wall.</param>
    public static bool SphereOrLineCastForActor(Vector3 origin, float radius, Vector3 direction, out float dist, float maxDistance, int layerMask)
    {
        origin.Y = DMoveUtil.MoveCheckHeight;
        direction.Y = 0;
        var isHit = SphereCast(origin, radius, direction, out var hit, maxDistance, layerMask);
        dist = hit.Distance;
        if (isHit)
            return true;

        isHit = Raycast(origin, direction, out hit, radius + maxDistance, layerMask);
        dist = isHit ? Math.Max(0, hit.Distance - radius) : 0;
        return isHit;
    }

    public static bool Linecast(Vector3 start, Vector3 end, out CastHit hit, int layerMask) => Physics.Linecast(start, end, out hit, layerMask);

    public static bool LinecastCheck(Vector3 start, Vector3 end, int layerMask) => Physics.Linecast(start, end, out _, layerMask);

    public static bool CastPositionOntoGround(Vector3 position, out Vector3 hitPos, int layerMask) =>
        CastDown(position with { Y = MAX_SCENE_SIZE + 1 }, 2 * MAX_SCENE_SIZE, out hitPos, layerMask);

    /// <summary>Finds the ground above or below a position.</summary>
    /// <param name="maxHeight">Maximum distance of the ground from height 0, up and down.</param>
    public static bool CastPositionOntoGround(Vector3 position, out Vector3 hitPos, float maxHeight, int layerMask) =>
        CastDown(position with { Y = maxHeight }, 2 * maxHeight, out hitPos, layerMask);

    private static bool CastDown(Vector3 from, float distance, out Vector3 hitPos, int layerMask)
    {
        var isHit = Raycast(from, -Vector3.UnitY, out var hit, distance, layerMask);
        hitPos = hit.Point;
        return isHit;
    }
}
