using BattleCore;

namespace PracticeServer.Tests.Story;

/// <summary>
/// Chooses where the simulated player of a story battle walks: near enough to hit, away from monsters and danger areas, towards pick-ups.
/// </summary>
internal sealed class StorySteering(PlayerEntity hero, int seed)
{
    private const int c_ways = 12, c_fullTurn = 36000;

    /// <summary>Frames between two choices of a direction.</summary>
    private const int c_quick = 15, c_slow = 25;

    /// <summary>Weight of a danger area against a pick-up one step away.</summary>
    private const int c_dangerWeight = 6;
    private static readonly FP s_stride = 18 * FP.EN1, s_teeth = 25 * FP.EN1, s_reach = 35 * FP.EN1, s_sight = 5;

    private readonly Random m_random = new(seed);
    private readonly DangerAreas m_dangers = new(hero);
    private readonly FMultiList<CollectItemEntity> m_items = new();
    private TSVector m_last;
    private int m_way, m_framesLeft;

    private BattleContext Context => hero.Context;

    /// <returns>Whether the direction has changed; it is in hundredths of a degree.</returns>
    public bool TurnsTo(out ushort way)
    {
        way = 0;
        if (m_framesLeft-- > 0) return false;
        m_framesLeft = m_random.Next(c_quick, c_slow);
        way = ChooseWay();
        return true;
    }

    private ushort ChooseWay()
    {
        m_dangers.Refresh();
        var foes = Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Where(ActorEntityHelper.CanBeSelectAsTarget)
            .Where(static foe => foe is MonsterEntity monster && monster.IsRealMonster()).Select(static foe => foe.Position).ToArray();
        var prizes = FindPrizes();

        // A hero who is stuck tries another direction.
        var blocked = TSVector.Distance(m_last, hero.Position) < FP.Half ? m_way : -1;
        m_last = hero.Position;
        m_way = Enumerable.Range(0, c_ways).Where(way => way != blocked).MinBy(way => Cost(way, foes, prizes).RawValue);
        return (ushort)(m_way * c_fullTurn / c_ways);
    }

    private static FP Nearest(TSVector[] places, TSVector from) =>
        places.Select(place => TSVector.Distance(place, from)).DefaultIfEmpty().MinBy(static way => way.RawValue);

    private TSVector[] FindPrizes()
    {
        List<TSVector> places = [];
        m_items.Clear();
        Context.levelMapGridLinkMgr.GetAABBBoxCollectItem(hero.transform.position2d, 2 * s_sight, 2 * s_sight, m_items);
        while (m_items.MoveNext()) places.Add(m_items.Current.transform.position);
        return [.. places];
    }

    private FP Cost(int way, TSVector[] foes, TSVector[] prizes)
    {
        var angle = FP.PiTimes2 * way / c_ways;
        var direction = new TSVector(TSMath.Cos(angle), 0, TSMath.Sin(angle));
        if (Context.world.Raycast(hero.Position, direction, s_stride, ActorEntityLayer.GetAllSceneColliderLayerMask(), out _)) return 1000;

        var place = hero.Position + (direction * s_stride);
        var cost = TSMath.Max(Nearest(foes, place) - s_reach, 0) + (Nearest(prizes, place) * 3 / 2);
        cost += (m_dangers.At(place) + m_dangers.At((hero.Position + place) / 2)) * c_dangerWeight / 2;
        foreach (var foe in foes) cost += TSMath.Max(s_teeth - TSVector.Distance(foe, place), 0);
        return cost;
    }
}
