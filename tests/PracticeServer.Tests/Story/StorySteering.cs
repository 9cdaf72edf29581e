using BattleCore;

namespace PracticeServer.Tests.Story;

/// <summary>
/// Chooses where the simulated player of a story battle walks: near enough to hit, away from monsters and danger areas, towards pick-ups. Between danger
/// areas he may stand still.
/// </summary>
internal sealed class StorySteering(PlayerEntity hero, int seed)
{
    private const int c_ways = 12, c_fullTurn = 36000;

    /// <summary>Frames between two choices of a direction.</summary>
    private const int c_quick = 15, c_slow = 25, c_blind = 27;

    /// <summary>Weight of a danger area against a pick-up one step away.</summary>
    private const int c_dangerWeight = 6;

    /// <summary>Length of a step, distance to keep from monsters, range of the hero's attacks, and distance up to which pick-ups are considered.</summary>
    private static readonly FP s_step = 18 * FP.EN1, s_minDistance = 25 * FP.EN1, s_attackRange = 35 * FP.EN1, s_sight = 5;

    /// <summary>Distances ahead at which danger is considered.</summary>
    private static readonly FP[] s_strides = [1, 2, 3];

    private readonly Random m_random = new(seed);
    private readonly DangerAreas m_dangers = new(hero) { ExtraWidth = 85 * FP.EN2 }; // As far as his body reaches.
    private readonly FMultiList<CollectItemEntity> m_items = new();
    private TSVector m_last;

    /// <summary>How far he would walk until his next choice if nothing stopped him.</summary>
    private FP m_length;
    private int m_way, m_framesLeft;

    /// <summary>Whether he walks in circles, whatever comes.</summary>
    public bool IsBlind { get; set; }

    private BattleContext Context => hero.Context;

    /// <summary>How far he walks in a frame.</summary>
    private FP StepLength => hero.ActorData.AttrData.MoveSpeed * Context.deltaTime;

    /// <summary>Chooses a new direction when the last choice is old enough. Otherwise returns false.</summary>
    /// <param name="way">The direction in hundredths of a degree; null to stand still.</param>
    public bool TurnsTo(out ushort? way)
    {
        way = null;
        if (m_framesLeft-- > 0)
            return false;

        m_framesLeft = IsBlind ? c_blind : m_random.Next(c_quick, c_slow);
        m_way = IsBlind ? (m_way + (c_ways / 4)) % c_ways : ChooseDirection();
        if (m_way >= 0)
            way = (ushort)(m_way * c_fullTurn / c_ways);

        if (m_way >= 0 && !IsBlind)
            m_framesLeft = Math.Min(m_framesLeft, CountFramesToSafety());

        m_length = StepLength * m_framesLeft;
        return true;
    }

    /// <returns>The number of the direction; -1 to stand still.</returns>
    private int ChooseDirection()
    {
        m_dangers.Refresh();
        var foes = Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Where(ActorEntityHelper.CanBeSelectAsTarget)
            .Where(static foe => foe is MonsterEntity monster && monster.IsRealMonster()).Select(static foe => foe.Position).ToArray();
        var pickUps = FindPickUps();

        // A hero who is stuck tries another direction.
        var blocked = m_way >= 0 && TSVector.Distance(m_last, hero.Position) < m_length / 4 ? m_way : c_ways;
        m_last = hero.Position;
        var first = m_dangers.LeaveOut(hero.Position) ? -1 : 0;
        return Enumerable.Range(first, c_ways - first).Where(way => way != blocked).MinBy(way => RateDirection(way, foes, pickUps).RawValue);
    }

    /// <summary>Who leaves marked ground stops where it ends, rather than run onto the next.</summary>
    private int CountFramesToSafety()
    {
        if (m_dangers.GetDanger(hero.Position) == 0)
            return c_slow;

        var step = GetDirection(m_way) * StepLength;
        var frames = 1;
        while (frames < c_slow && m_dangers.GetDanger(hero.Position + (step * frames)) > 0)
            frames++;

        return frames;
    }

    private static TSVector GetDirection(int way)
    {
        var angle = FP.PiTimes2 * way / c_ways;
        return way < 0 ? TSVector.zero : new TSVector(TSMath.Cos(angle), 0, TSMath.Sin(angle));
    }

    private static FP DistanceToNearest(TSVector[] places, TSVector from) =>
        places.Select(place => TSVector.Distance(place, from)).DefaultIfEmpty().MinBy(static way => way.RawValue);

    private TSVector[] FindPickUps()
    {
        List<TSVector> places = [];
        m_items.Clear();
        Context.levelMapGridLinkMgr.GetAABBBoxCollectItem(hero.transform.position2d, 2 * s_sight, 2 * s_sight, m_items);
        while (m_items.MoveNext())
            places.Add(m_items.Current.transform.position);

        return [.. places];
    }

    private FP RateDirection(int way, TSVector[] foes, TSVector[] pickUps)
    {
        var direction = GetDirection(way);
        if (way >= 0 && Context.world.Raycast(hero.Position, direction, s_step, ActorEntityLayer.GetAllSceneColliderLayerMask(), out _))
            return 1000;

        var place = hero.Position + (direction * s_step);
        var cost = TSMath.Max(DistanceToNearest(foes, place) - s_attackRange, 0) + (DistanceToNearest(pickUps, place) * 3 / 2);
        foreach (var stride in s_strides)
            cost += m_dangers.GetDanger(hero.Position + (direction * stride)) * c_dangerWeight / 2;

        foreach (var foe in foes)
            cost += TSMath.Max(s_minDistance - TSVector.Distance(foe, place), 0);

        return cost;
    }
}
