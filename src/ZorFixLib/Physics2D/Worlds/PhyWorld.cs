namespace BattleCore.Physics2D;

/// <summary>
/// The obstacles of a battle, for ray casts. They stand on the ground plane at height 0 and are infinitely high; hit points keep
/// the height of the query. Actors aren't included.
/// </summary>
public sealed class PhyWorld
{
    private readonly World m_world = new();
    private readonly PhyGameObject m_ground;
    private readonly World.RayHit m_raycastCallback;

    // Parameters and result of the current query.
    private PhyHitInfo m_hit;
    private FP m_height;
    private FP m_dist;

    public PhyWorld(int groundLayer)
    {
        m_raycastCallback = OnHit;
        m_ground = new PhyGameObject("ground") { layer = groundLayer };
    }

    public void Destroy() => m_world.Clear();

    /// <summary>Adds a box. The x of its size is the length along the forward direction.</summary>
    public PhyGameObject AddBoxCollider(string name, in TSVector2 centerPos, in TSVector2 forward, in TSVector2 size, int layer, BodyType bodyType, int tag)
    {
        var shape = new PolygonShape(PolygonTools.CreateRectangle(size.x * FP.Half, size.y * FP.Half));
        return AddShape(name, centerPos, forward, shape, bodyType, layer, tag);
    }

    public PhyGameObject AddCircleCollider(string name, in TSVector2 centerPos, in TSVector2 forward, FP radius, int layer, BodyType bodyType, int tag) =>
        AddShape(name, centerPos, forward, new CircleShape(radius), bodyType, layer, tag);

    public PhyGameObject AddShape(string name, in TSVector2 centerPos, in TSVector2 forward, Shape shape, BodyType bodyType, int layer, int tag)
    {
        var go = new PhyGameObject(name) { layer = layer };
        var body = new Body(m_world, centerPos, forward, go) { BodyType = bodyType };
        body.CreateFixture(shape);
        body.CollisionCategories = 1 << layer;
        body.CollisionTag = tag;
        go.body = body;
        m_world.ProcessAddedBodies();
        return go;
    }

    public void RemoveGameObject(PhyGameObject? go)
    {
        if (go?.body is null)
            return;

        m_world.RemoveBody(go.body);
        m_world.ProcessRemovedBodies();
    }

    /// <summary>Casts a ray parallel to the ground at height <paramref name="y"/>. Takes a unit direction.</summary>
    public bool Raycast(in TSVector2 p1, FP y, in TSVector2 dir2, FP dist, int layerMask, out PhyHitInfo hit, int exceptTag = 0)
    {
        m_hit = default;
        m_height = y;
        m_dist = dist;
        m_world.RayCast(m_raycastCallback, p1, p1 + dir2 * dist, layerMask, exceptTag);
        hit = m_hit;
        return hit.go is not null;
    }

    /// <summary>
    /// Casts a ray that also hits the ground when it points down far enough. Distances to colliders are measured along the
    /// ground, distances to the ground along the ray.
    /// </summary>
    public bool Raycast(in TSVector point1, in TSVector dir, FP dist, int layerMask, out PhyHitInfo hit, int exceptTag = 0)
    {
        var flatDir = new TSVector2(dir.x, dir.z).normalized;
        var isHit = Raycast(new TSVector2(point1.x, point1.z), point1.y, flatDir, dist, layerMask, out hit, exceptTag);
        var fall = -dir.y;
        if (fall <= FP.EN5 || point1.y >= fall * dist)
            return isHit;

        var groundDistance = TSMath.Max(point1.y / fall, FP.Zero);
        if (isHit && groundDistance >= hit.distance)
            return true;

        hit = new PhyHitInfo(m_ground, point1 + dir * groundDistance, TSVector.up, groundDistance);
        return true;
    }

    /// <summary>Approximates a circle cast by three rays. The two outer ones start one unit beside the centre, whatever the radius.</summary>
    public bool CircleCastQuick(in TSVector position, FP radius, in TSVector inDirNormal, out FP dist, FP maxDist, int layerMask, int exceptTag = 0)
    {
        var reach = radius + maxDist;
        var isHit = ShortenToCollider(position, inDirNormal, ref reach, layerMask, exceptTag);
        isHit |= ShortenToCollider(position + TSQuaternion.Left90Rotate * inDirNormal, inDirNormal, ref reach, layerMask, exceptTag);
        isHit |= ShortenToCollider(position + TSQuaternion.Right90Rotate * inDirNormal, inDirNormal, ref reach, layerMask, exceptTag);
        dist = isHit ? reach : FP.Zero;
        return isHit;
    }

    /// <summary>Shortens the reach to the next collider. False when there is none.</summary>
    private bool ShortenToCollider(in TSVector start, in TSVector dir, ref FP reach, int layerMask, int exceptTag)
    {
        if (!Raycast(start, dir, reach, layerMask, out var hit, exceptTag))
            return false;

        reach = hit.distance;
        return true;
    }

    private FP OnHit(Fixture fixture, in TSVector2 point, in TSVector2 normal, FP fraction)
    {
        m_hit = new PhyHitInfo(
            (PhyGameObject)fixture.Body.UserData!,
            PhyUtil.PhyVed2ToVec3(point, m_height),
            PhyUtil.PhyVed2ToVec3(normal),
            fraction * m_dist);
        return fraction;
    }
}
