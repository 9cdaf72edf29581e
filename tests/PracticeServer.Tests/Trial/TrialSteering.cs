using BattleCore;
using PracticeServer.Tests.Story;

namespace PracticeServer.Tests.Trial;

/// <summary>
/// Like StorySteering, but stays near what the mode makes him guard, weighs places up to 3 units ahead, and stands still where no direction is better.
/// </summary>
internal sealed class TrialSteering(PlayerEntity hero)
{
    private const int c_ways = 12, c_fullTurn = 36000, c_blocked = 1000, c_foeWeight = 3, c_markWeight = 12, c_guardWeight = 4, c_homeDivisor = 4;

    /// <summary>Number of places ahead, half a unit apart, at which he looks for marked ground.</summary>
    private const int c_steps = 5;

    /// <summary>Distance to keep from monsters, range of attacks, distance up to which pick-ups are considered, and distance to the guarded position.</summary>
    private static readonly FP s_minDistance = 25 * FP.EN1, s_attackRange = 35 * FP.EN1, s_sight = 5, s_guardDistance = 15 * FP.EN1;

    /// <summary>Distances ahead at which a direction is rated.</summary>
    private static readonly FP[] s_strides = [1, 2, 3];

    private readonly DangerAreas m_dangers = new(hero) { ExtraWidth = 85 * FP.EN2 }; // As far as his body reaches.
    private readonly FMultiList<CollectItemEntity> m_items = new();
    private TSVector m_last;
    private int m_way = -1;
    private bool m_isLeaving;

    /// <summary>Position to which he tends to return.</summary>
    public TSVector? Home { get; init; }

    /// <summary>Whether he has just left marked ground. He stops there, rather than run onto the next.</summary>
    public bool HasReachedSafety => m_isLeaving && m_dangers.GetDanger(hero.Position) == 0;

    private BattleContext Context => hero.Context;

    /// <summary>Position that the hero guards: the cart that he escorts, the next seal, or one of his machines.</summary>
    private TSVector? GuardedPosition => Context.logic switch
    {
        BattleEscortLevelLogic { m_levelLogicType: LevelLogicType.JianghuEscortLevelType } escort => escort.GetEscortCarEntity()?.Position,
        BattleDemonLevelLogic demon => FindClosest(demon.DemonPoints
            .Where(static point => point.m_occupyRuntimeInfo.m_state != OccupyState.OCCUPYSUCCESS).Select(static point => point.transform.position)),
        BattleGodTreeLevelLogic tree => FindClosest(Enumerable.Range(1, int.MaxValue).Select(tree.GetMapItemBedEntity).TakeWhile(static bed => bed is not null)
            .Where(static bed => bed!.HaveChild).Select(static bed => bed!.GetDataEntityWorldPos)),
        _ => null,
    };

    /// <returns>The direction in hundredths of a degree; null to stand still.</returns>
    public ushort? ChooseDirection()
    {
        // A hero who is stuck tries another direction.
        var blocked = m_way >= 0 && !HasReachedSafety && TSVector.Distance(m_last, hero.Position) < FP.Half ? m_way : c_ways;
        m_last = hero.Position;
        m_dangers.Refresh();
        m_isLeaving = m_dangers.GetDanger(hero.Position) > 0;
        var foes = Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Where(ActorEntityHelper.CanBeSelectAsTarget)
            .Where(static foe => foe is MonsterEntity monster && monster.IsRealMonster()).Select(static foe => foe.Position).ToList();
        var (pickUps, duty) = (FindPickUps(), GuardedPosition);

        m_way = Enumerable.Range(-1, c_ways + 1).Where(way => way != blocked).MinBy(way => RateDirection(way, foes, pickUps, duty).RawValue);
        return m_way < 0 ? null : (ushort)(m_way * c_fullTurn / c_ways);
    }

    private static FP DistanceToNearest(List<TSVector> places, TSVector from) =>
        places.Select(place => TSVector.Distance(place, from)).DefaultIfEmpty().MinBy(static way => way.RawValue);

    private TSVector? FindClosest(IEnumerable<TSVector> places) =>
        places.Cast<TSVector?>().OrderBy(place => TSVector.Distance(place!.Value, hero.Position).RawValue).FirstOrDefault();

    /// <summary>Finds what lies near, except loot that only a teammate can collect.</summary>
    private List<TSVector> FindPickUps()
    {
        List<TSVector> places = [];
        m_items.Clear();
        Context.levelMapGridLinkMgr.GetAABBBoxCollectItem(hero.transform.position2d, 2 * s_sight, 2 * s_sight, m_items);
        while (m_items.MoveNext())
        {
            if (m_items.Current.ToAtkActor is not PlayerEntity owner || owner == hero)
                places.Add(m_items.Current.transform.position);
        }

        return places;
    }

    /// <summary>How much marked ground lies ahead; for who stands on some, how much there is until its end, where he stops.</summary>
    private FP RateDangers(TSVector direction)
    {
        FP cost = 0;
        for (var step = 1; step <= c_steps; step++)
        {
            var danger = m_dangers.GetDanger(hero.Position + (direction * step * FP.Half));
            if (danger == 0 && m_isLeaving)
                break;

            if (danger > 0)
                cost += danger + 1;
        }

        return cost;
    }

    /// <param name="way">Index of the direction; -1 to stand still.</param>
    private FP RateDirection(int way, List<TSVector> foes, List<TSVector> pickUps, TSVector? duty)
    {
        var angle = FP.PiTimes2 * way / c_ways;
        var direction = way < 0 ? TSVector.zero : new TSVector(TSMath.Cos(angle), 0, TSMath.Sin(angle));
        if (way >= 0 && Context.world.Raycast(hero.Position, direction, s_strides[1], ActorEntityLayer.GetAllSceneColliderLayerMask(), out _))
            return c_blocked;

        var cost = c_markWeight * RateDangers(direction);
        foreach (var stride in s_strides)
        {
            var place = hero.Position + (direction * stride);
            cost += TSMath.Max(DistanceToNearest(foes, place) - s_attackRange, 0) + (DistanceToNearest(pickUps, place) / 3);
            if (Home is { } home)
                cost += TSVector.Distance(home, place) / c_homeDivisor;

            if (duty is { } post)
                cost += c_guardWeight * TSMath.Max(TSVector.Distance(post, place) - s_guardDistance, 0);

            foreach (var foe in foes)
                cost += c_foeWeight * TSMath.Max(s_minDistance - TSVector.Distance(foe, place), 0);
        }

        return cost;
    }
}
