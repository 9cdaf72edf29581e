/*
 * Estimates how dangerous a place is for the hero, from what monsters and traps are doing at the
 * moment. Refresh collects the dangers into two lists, strips around a line and shapes with a
 * depth function, and GetDanger and LeaveOut only read these lists. Refresh must therefore run
 * again after the battle has moved on, before places are compared. All distances are measured on
 * the ground, along x and z, except where a radius is compared with a full vector length.
 */
using BattleCore;

namespace PracticeServer.Tests.Story;

/// <summary>Areas that are about to be hit: by area attacks, projectiles, charging monsters and traps.</summary>
internal sealed class DangerAreas(PlayerEntity hero)
{
    /// <summary>Projectiles are considered up to this distance, and their way for so many seconds.</summary>
    private static readonly FP s_sight = 8, s_foresight = 12 * FP.EN1;

    /// <summary>
    /// Items that have an attack value count as traps. The list is built once, so the tables must
    /// be loaded before this class is first used.
    /// </summary>
    private static readonly uint[] s_traps =
        [.. Tables<ResDef.MapItemCfg>.Rows.Where(static item => item.Atk != 0).Select(static item => item.ItemID)];

    /// <summary>How far people reach beyond their middle, to the side and upwards, and a little more to be sure.</summary>
    private static readonly FP s_bodyWidth = 45 * FP.EN2, s_bodyHeight = 95 * FP.EN2, s_margin = 15 * FP.EN2;

    /// <summary>
    /// Round areas are stored here too, as lines whose two ends are the same point.
    /// </summary>
    private readonly List<Strip> m_strips = [];

    /// <summary>Sectors and rectangles: how deep a place lies in each, below 0 outside.</summary>
    private readonly List<Func<TSVector, FP>> m_shapes = [];
    private readonly List<LevelItemEntity> m_items = [];

    /// <summary>Areas count as so much wider than they are.</summary>
    public FP ExtraWidth { get; init; } = 3 * FP.EN1;

    /// <summary>
    /// Starts from empty lists, so dangers that have passed disappear. Only monsters' projectiles
    /// near the hero are taken, while enemies' attacks count at any distance.
    /// </summary>
    public void Refresh()
    {
        m_strips.Clear();
        m_shapes.Clear();
        foreach (var shot in hero.Context.bulletMgr.m_listBullet)
        {
            if (shot.m_caster is MonsterEntity && TSVector.Distance(shot.transform.position, hero.Position) < s_sight)
                AddProjectile(shot);
        }

        foreach (var foe in hero.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef))
            AddAttack(foe);

        // Only this kind of level is asked for traps; in others the projectiles and attacks
        // collected above still count.
        if (hero.Context.logic is not GrowthLevelLogic level)
            return;

        foreach (var trap in s_traps)
        {
            level.GetItemEntityByCfgId(trap, m_items);
            m_items.ForEach(AddTrap);
        }
    }

    /// <summary>How dangerous a place is; 0 where it is safe.</summary>
    public FP GetDanger(TSVector place)
    {
        // Depths add up, so a place in two areas is worse than in one. Each is cut off at 0, or
        // being far from one danger would make up for another. A strip of width 0.5 counts as 0.8,
        // so a place 0.6 from its line adds 0.2.
        var depth = FP.Zero;
        foreach (var strip in m_strips)
            depth += TSMath.Max(strip.Width + ExtraWidth - strip.Distance(place), 0);

        foreach (var shape in m_shapes)
            depth += TSMath.Max(shape(place), 0);

        return depth;
    }

    /// <summary>Whether there are dangers, but none at this place.</summary>
    public bool LeaveOut(TSVector place) => m_strips.Count + m_shapes.Count > 0 && GetDanger(place) == 0;

    /// <summary>
    /// Other kinds of projectile add nothing.
    /// </summary>
    private void AddProjectile(Bullet shot)
    {
        var place = shot.transform.position;
        // The order matters: sectors and rectangles must be taken out first, because the next case
        // treats each remaining ShootPointBullet as a circle. A flying shot covers the way of its
        // next 1.2 seconds, 6 units at speed 5.
        if (shot is ShootPointBullet { m_elemData.m_shootTestParam: { m_type: not SkillShootTestType.SHOOTTEST_RADIUS } shape })
            m_shapes.Add(there => GetDepth(shape, shot.transform, there));
        else if (shot is ShootPointBullet area)
            Add(place, place, GetWidth(area.m_elemData));
        else if (shot is FlyBullet fly)
            Add(place, place + (fly.transform.forward * fly.m_bulletData.m_initMoveSpeed * s_foresight), FP.Half);
        else if (shot is RayBullet)
            Add(place, place + (shot.transform.forward * s_sight), FP.Half);
    }

    /// <summary>
    /// Returns the distance to the nearest border, with the body's size already added, so it is
    /// above 0 inside and below 0 outside. Types other than rectangles are measured as sectors.
    /// </summary>
    private static FP GetDepth(SkillShootTestParam shape, EntityTransform at, TSVector place)
    {
        // The shape's centre lies ahead of the projectile by its configured distance.
        var (forward, there) = (at.forward, place - at.position - (at.forward * shape.m_centerParam.m_distance));
        // Splits the way to the place into a part along the facing and a part across it. Facing
        // (1, 0, 0), a place at x 3 and z 2 is 3 ahead and 2 aside.
        var (ahead, aside) = ((there.x * forward.x) + (there.z * forward.z), FP.Abs((there.x * forward.z) - (there.z * forward.x)));
        if (shape.m_type == SkillShootTestType.SHOOTTEST_RECT)
        {
            // The body reaches farther along z than along x, so its share on each side depends on
            // the facing. Facing along x, a rectangle 4 wide and 6 long reaches 2.95 aside and
            // 3.45 ahead; the place at 3 and 2 lies 0.45 deep.
            var (x, z) = (FP.Abs(forward.x), FP.Abs(forward.z));
            return TSMath.Min(
                (shape.m_rect.m_width / 2) + (s_bodyWidth * z) + (s_bodyHeight * x) - aside,
                (shape.m_rect.m_length / 2) + (s_bodyWidth * x) + (s_bodyHeight * z) - FP.Abs(ahead));
        }

        // Half the angle, because aside has no sign and both edges are handled as one. In a 90
        // degree sector of radius 5, a place 3 ahead and 1 aside is 1.41 from the edge; with the
        // margin its depth is 1.56, less than the 2.79 left to the arc.
        var half = shape.m_range.m_angle * TSMath.Deg2Rad / 2;
        return TSMath.Min((ahead * TSMath.Sin(half)) - (aside * TSMath.Cos(half)) + s_margin, shape.m_range.m_radiusOut + s_bodyHeight - there.magnitude);
    }

    /// <summary>Areas that will still grow are counted larger.</summary>
    private static FP GetWidth(SkillElemShootPoint area)
    {
        // A radius of 2 growing by 0.5 for a duration of 2 counts as 2 * (1 + 1) = 4; without
        // growth it stays 2.
        var growth = area.m_position.m_ScaleParam;
        var isGrowing = growth.m_ScaleRotateType is SkillScaleType.SCALE_OUT_WARD or SkillScaleType.SCALE_OUT_INT_WARD;
        return area.m_shootTestParam.m_range.m_radiusOut * (1 + (isGrowing ? growth.m_movescaleSpeed * growth.m_durationTimeScale : 0));
    }

    /// <summary>Strong attacks first show a mark where they will hit.</summary>
    private void AddAttack(ActorEntity foe)
    {
        // An enemy that isn't using a skill, or whose skill has no display data, adds nothing.
        if (foe.SkillCaster?.CurrSkillConfig is not { } skill || foe.SkillCaster.GetSkillDispData((int)skill.SkillDispID) is not { } blow)
            return;

        // Attacks without a preparing pose are left out, also when there is no list of poses at
        // all.
        if (blow.m_allElemAnimation?.Any(static pose => pose.m_prepareAnim) != true)
            return;

        // Takes the radius of the attack's first area, or 0.5 if it has none.
        var width = (blow.m_allElemShootPoint ?? []).Select(static area => area.m_shootTestParam.m_range.m_radiusOut).DefaultIfEmpty(FP.Half).First();
        foreach (var way in blow.m_allElemTranslate ?? [])
        {
            // A jump endangers only the place where it lands. Other moves endanger the way ahead,
            // as long as their initial speed: 6 units at speed 6.
            if (way.m_transParam.m_destType == SkillMoveDestType.SKILL_JUMP_TO_POS)
                Add(foe.TranslatePos, foe.TranslatePos, width);
            else
                Add(foe.Position, foe.Position + (foe.Forward * way.m_transParam.m_initSpeed), width);
        }

        // Each beam is counted as a cross around the enemy, with four arms of 8 units along and
        // across its facing.
        foreach (var beam in (blow.m_allElemBullet ?? []).Where(static shot => shot.m_bulletData.m_bulletType == SkillBulletType.RayBullet))
        {
            var ahead = foe.Forward * s_sight;
            var aside = new TSVector(ahead.z, 0, -ahead.x);
            Add(foe.Position - ahead, foe.Position + ahead, FP.Half);
            Add(foe.Position - aside, foe.Position + aside, FP.Half);
        }
    }

    private void AddTrap(LevelItemEntity trap)
    {
        // A trap 3 wide gives a strip from its position to 2 units farther along x, and one that
        // is 1 wide gives a single point. A height of 1 counts as a strip width of 0.7.
        var half = new TSVector((trap.m_itemCfg.Width - 1) / 2, 0, 0);
        Add(trap.transform.position, trap.transform.position + half + half, trap.m_itemCfg.Height * 7 * FP.EN1);
    }

    private void Add(TSVector from, TSVector to, FP width) => m_strips.Add(new(from, to, width));

    /// <summary>The area on both sides of a line.</summary>
    private readonly record struct Strip(TSVector From, TSVector To, FP Width)
    {
        /// <summary>
        /// Measures to the nearest point of the line between both ends. From (0, 0) to (4, 0), the
        /// place (6, 3) has a share of 1.5, which is clamped to 1, so the distance is taken from
        /// (4, 0) and is about 3.6.
        /// </summary>
        public FP Distance(TSVector place)
        {
            var (way, there) = (To - From, place - From);
            var length = (way.x * way.x) + (way.z * way.z);
            // A line without length would divide by 0, so its start is used, which makes the strip
            // a circle.
            var share = length == 0 ? FP.Zero : TSMath.Clamp(((way.x * there.x) + (way.z * there.z)) / length, 0, 1);
            var (x, z) = (there.x - (way.x * share), there.z - (way.z * share));
            return TSMath.Sqrt((x * x) + (z * z));
        }
    }
}
