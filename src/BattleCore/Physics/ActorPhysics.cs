/*
 * Answers which actors a ray, moving circle, circle, sector or box touches. Each query clears the
 * shared candidate list with the side filter, lets the map grid fill it, and passes an exact shape
 * to CollectTouched, which tests the candidates one by one. The shapes are small structs behind
 * IShape that delegate to the static overlap tests of this class. Since the candidate list is
 * shared, one query must finish before the next begins on the same instance.
 */
namespace BattleCore;

/// <summary>
/// Finds the actors that a shape touches, in the order of the map grid. Actors are two-dimensional here: a circle for walking
/// (isMoveType), an upright box for hits.
/// </summary>
public sealed partial class ActorPhysics(ActorEntityMgr ownMgr)
{
    /// <summary>
    /// Scratch list of candidates, valid only within one query. Clearing it first keeps actors of
    /// the previous query out.
    /// </summary>
    private readonly GridListCollectActorResult m_tmpListActor = new();

    private LevelMapGridLinkMgr Links => ownMgr.Context.levelMapGridLinkMgr;

    public void RaycastActor(in TSVector startPos, in TSVector dir, FP dist, List<ActorEntity> result, ActorEntitySideFilter side, bool isMoveType)
    {
        var start = MoveUtil.ToPlane(startPos);
        m_tmpListActor.Clear(side);
        Links.LineCastActorSimple(start, MoveUtil.ToPlane(dir), dist, m_tmpListActor);
        // Normalized after projection, so dist is measured on the ground and dir may have any
        // length except zero.
        var end = start + MoveUtil.ToPlane(dir).normalized * dist;
        CollectTouched(new Ray(start, end), result, isMoveType);
    }

    /// <summary>Finds the actors in the path of a circle. The simple variant treats the round ends as squares.</summary>
    public void SphereCastActor(
        in TSVector startPos, FP radius, in TSVector dir, FP dist, bool isSimpleWorld,
        List<ActorEntity> result, ActorEntitySideFilter side, bool isMoveType)
    {
        m_tmpListActor.Clear(side);
        Links.SphereCastActorSimple(MoveUtil.ToPlane(startPos), radius, MoveUtil.ToPlane(dir), dist, m_tmpListActor);
        var end = startPos + TSVecterNormalizeUtil.TSVectorNormalized(dir) * dist;
        var middle = (startPos + end) * FP.Half;
        // The simple variant extends the band by one radius at each end: radius 1 and dist 6 give
        // a band 2 wide and 8 long. Otherwise it is 6 long, and SweptCircle tests the round ends
        // separately.
        var length = isSimpleWorld ? dist + 2 * radius : dist;
        var band = new AABBBoxVer(middle, 2 * radius, length, dir);
        CollectTouched(new SweptCircle(band, MoveUtil.ToPlane(startPos), MoveUtil.ToPlane(end), radius, isSimpleWorld), result, isMoveType);
    }

    public void SphereOverlapActor(in TSVector centerPos, FP radius, List<ActorEntity> result, ActorEntitySideFilter side, bool isMoveType)
    {
        m_tmpListActor.Clear(side);
        Links.SphereOverlapActorSimple(MoveUtil.ToPlane(centerPos), radius, m_tmpListActor);
        CollectTouched(new Circle(MoveUtil.ToPlane(centerPos), radius), result, isMoveType);
    }

    /// <summary>Finds the actors in a sector of this many degrees around <paramref name="forward"/>.</summary>
    public void RangeOverlapActor(
        in TSVector centerPos, FP radius, in TSVector forward, FP degree, List<ActorEntity> result, ActorEntitySideFilter side, bool isMoveType)
    {
        m_tmpListActor.Clear(side);
        Links.SphereOverlapActorSimple(MoveUtil.ToPlane(centerPos), radius, m_tmpListActor);
        // Cosine of half the angle, since the sector opens equally to both sides of forward. For
        // 90 degrees it is cos 45, about 0.707; a direction is inside if its dot product with
        // forward is at least that.
        var dotVal = TSMath.Cos(degree * FP.Half * TSMath.Deg2Rad);
        CollectTouched(new Sector(new Circle(MoveUtil.ToPlane(centerPos), radius), MoveUtil.ToPlane(forward).normalized, dotVal), result, isMoveType);
    }

    public void BoxOverlapActor(
        in TSVector centerPos, FP width, FP length, in TSVector forward, List<ActorEntity> result, ActorEntitySideFilter side, bool isMoveType)
    {
        m_tmpListActor.Clear(side);
        Links.BoxOverlapActorSimple(MoveUtil.ToPlane(centerPos), width, length, m_tmpListActor);
        CollectTouched(new Box(new AABBBoxVer(centerPos, width, length, forward)), result, isMoveType);
    }

    /// <summary>Fills the list with those actors from the map grid that the shape touches.</summary>
    private void CollectTouched<T>(T shape, List<ActorEntity> result, bool isMoveType) where T : struct, IShape
    {
        // The caller's list is overwritten, not extended.
        result.Clear();
        foreach (var actor in m_tmpListActor.ListActor)
        {
            // The dead, actors with their collider off, and pets are never reported, whatever the
            // shape or side filter.
            if (actor.IsDied || !actor.ColliderEnable || actor.ActorType == ActorEntityType.ePet)
                continue;

            var pos = actor.transform.position2d;
            var config = actor.ConfigData;
            // The walking circle and the hit box share the actor's position as their centre. A
            // capsule radius of 0.5 and height of 2 make a box 1 wide and 2 high.
            var touches = isMoveType
                ? shape.TouchesCircle(pos, config.RuntimeWalkRadius)
                : shape.TouchesBox(pos, new TSVector2(2 * config.RuntimeCapusRadius, config.RuntimeCapusHeight));
            if (touches)
                result.Add(actor);
        }
    }

    /// <summary>
    /// One method for each form an actor can take. Implementations are structs passed through a
    /// generic parameter, so calling them needs no boxing.
    /// </summary>
    private interface IShape
    {
        bool TouchesCircle(in TSVector2 center, FP radius);

        bool TouchesBox(in TSVector2 center, in TSVector2 size);
    }

    private readonly record struct Ray(TSVector2 Start, TSVector2 End) : IShape
    {
        public bool TouchesCircle(in TSVector2 center, FP radius) => CheckLineOverlapCircle(Start, End, center, radius);

        public bool TouchesBox(in TSVector2 center, in TSVector2 size) => CheckLineOverlapAABBBox(Start, End, center, size);
    }

    private readonly record struct Circle(TSVector2 Center, FP Radius) : IShape
    {
        public bool TouchesCircle(in TSVector2 center, FP radius) => CheckCircleOverlapCircle(center, radius, Center, Radius);

        public bool TouchesBox(in TSVector2 center, in TSVector2 size) => CheckBoxOverlapCircle(center, size, Center, Radius);
    }

    /// <summary>
    /// The actor's size counts towards the radius, but the angle is checked for its centre alone.
    /// Forward must be normalized, because DotVal is a cosine.
    /// </summary>
    private readonly record struct Sector(Circle Circle, TSVector2 Forward, FP DotVal) : IShape
    {
        public bool TouchesCircle(in TSVector2 center, FP radius) => Circle.TouchesCircle(center, radius) && ContainsPoint(center);

        public bool TouchesBox(in TSVector2 center, in TSVector2 size) => Circle.TouchesBox(center, size) && ContainsPoint(center);

        private bool ContainsPoint(in TSVector2 point)
        {
            var v = point - Circle.Center;
            // An actor practically at the centre has no usable direction, so it counts as inside
            // at any angle.
            return v.LengthSquared() <= FP.EN4 || TSVector2.Dot(v.normalized, Forward) >= DotVal;
        }
    }

    private readonly record struct Box(AABBBoxVer Corners) : IShape
    {
        public bool TouchesCircle(in TSVector2 center, FP radius) => CheckBoxOverlapCircle(Corners, center, radius);

        public bool TouchesBox(in TSVector2 center, in TSVector2 size) => CheckBoxOverlapAABBBox(Corners, center, size);
    }

    /// <summary>
    /// Band covers the path between Start and End. With IsSimple it already includes the ends, so
    /// the two circles are skipped.
    /// </summary>
    private readonly record struct SweptCircle(AABBBoxVer Band, TSVector2 Start, TSVector2 End, FP Radius, bool IsSimple) : IShape
    {
        public bool TouchesCircle(in TSVector2 center, FP radius) =>
            CheckBoxOverlapCircle(Band, center, radius)
            || (!IsSimple && (CheckCircleOverlapCircle(center, radius, Start, Radius) || CheckCircleOverlapCircle(center, radius, End, Radius)));

        public bool TouchesBox(in TSVector2 center, in TSVector2 size) =>
            CheckBoxOverlapAABBBox(Band, center, size)
            || (!IsSimple && (CheckBoxOverlapCircle(center, size, Start, Radius) || CheckBoxOverlapCircle(center, size, End, Radius)));
    }
}
