using BattleCore;
using PracticeServer.Tests.Story;

namespace PracticeServer.Tests.Trial;

/// <summary>
/// Like StorySteering, but stays near what the mode makes him guard, weighs places up to 3 units ahead, and stands still where no direction is better.
/// </summary>
internal sealed class TrialSteering(PlayerEntity hero)
{
    private const int c_ways = 12, c_fullTurn = 36000, c_blocked = 1000, c_dread = 3, c_care = 4;
    private static readonly FP s_teeth = 2, s_reach = 3, s_sight = 5, s_post = 15 * FP.EN1;

    /// <summary>How far he may get before the next choice.</summary>
    private static readonly FP[] s_strides = [1, 2, 3];

    private readonly DangerAreas m_dangers = new(hero);
    private readonly FMultiList<CollectItemEntity> m_items = new();
    private TSVector m_last;
    private int m_way = -1;

    private BattleContext Context => hero.Context;

    /// <summary>What he must stay near: the cart that he escorts, the next seal, or one of his machines.</summary>
    private TSVector? Duty => Context.logic switch
    {
        BattleEscortLevelLogic { m_levelLogicType: LevelLogicType.JianghuEscortLevelType } escort => escort.GetEscortCarEntity()?.Position,
        BattleDemonLevelLogic demon => Closest(demon.DemonPoints
            .Where(static point => point.m_occupyRuntimeInfo.m_state != OccupyState.OCCUPYSUCCESS).Select(static point => point.transform.position)),
        BattleGodTreeLevelLogic tree => Closest(Enumerable.Range(1, int.MaxValue).Select(tree.GetMapItemBedEntity).TakeWhile(static bed => bed is not null)
            .Where(static bed => bed!.HaveChild).Select(static bed => bed!.GetDataEntityWorldPos)),
        _ => null,
    };

    /// <returns>The direction in hundredths of a degree; null to stand still.</returns>
    public ushort? ChooseWay()
    {
        m_dangers.Refresh();
        var foes = Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Where(ActorEntityHelper.CanBeSelectAsTarget)
            .Where(static foe => foe is MonsterEntity monster && monster.IsRealMonster()).Select(static foe => foe.Position).ToList();
        var (prizes, duty) = (FindPrizes(), Duty);

        // A hero who is stuck tries another direction.
        var blocked = m_way >= 0 && TSVector.Distance(m_last, hero.Position) < FP.Half ? m_way : c_ways;
        m_last = hero.Position;
        m_way = Enumerable.Range(-1, c_ways + 1).Where(way => way != blocked).MinBy(way => Cost(way, foes, prizes, duty).RawValue);
        return m_way < 0 ? null : (ushort)(m_way * c_fullTurn / c_ways);
    }

    private static FP Nearest(List<TSVector> places, TSVector from) =>
        places.Select(place => TSVector.Distance(place, from)).DefaultIfEmpty().MinBy(static way => way.RawValue);

    private TSVector? Closest(IEnumerable<TSVector> places) =>
        places.Cast<TSVector?>().OrderBy(place => TSVector.Distance(place!.Value, hero.Position).RawValue).FirstOrDefault();

    private List<TSVector> FindPrizes()
    {
        List<TSVector> places = [];
        m_items.Clear();
        Context.levelMapGridLinkMgr.GetAABBBoxCollectItem(hero.transform.position2d, 2 * s_sight, 2 * s_sight, m_items);
        while (m_items.MoveNext()) places.Add(m_items.Current.transform.position);
        return places;
    }

    /// <param name="way">Index of the direction; -1 to stand still.</param>
    private FP Cost(int way, List<TSVector> foes, List<TSVector> prizes, TSVector? duty)
    {
        var angle = FP.PiTimes2 * way / c_ways;
        var direction = way < 0 ? TSVector.zero : new TSVector(TSMath.Cos(angle), 0, TSMath.Sin(angle));
        if (way >= 0 && Context.world.Raycast(hero.Position, direction, s_strides[1], ActorEntityLayer.GetAllSceneColliderLayerMask(), out _)) return c_blocked;

        FP cost = 0;
        foreach (var stride in s_strides)
        {
            var place = hero.Position + (direction * stride);
            cost += TSMath.Max(Nearest(foes, place) - s_reach, 0) + Nearest(prizes, place) + (m_dangers.At(place) * c_dread);
            if (duty is { } post) cost += c_care * TSMath.Max(TSVector.Distance(post, place) - s_post, 0);
            foreach (var foe in foes) cost += c_dread * TSMath.Max(s_teeth - TSVector.Distance(foe, place), 0);
        }

        return cost;
    }
}
