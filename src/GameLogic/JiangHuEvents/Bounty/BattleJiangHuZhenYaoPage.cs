/*
 * Averages how far the demon points are occupied and leads the hero to the first one not yet
 * taken. The goal is withheld while he stands in range of any untaken point.
 */
using BattleCore;

namespace Q9Game;

/// <summary>How far the demon's points are taken, and where one is left.</summary>
public sealed class BattleJiangHuZhenYaoPage : BountyBattlePage
{
    protected override TextDefine Hint => TextDefine.ID_LABEL_BOUNTY_NEAR_SEAL;

    protected override (float Done, TSVector2? Goal) Look(BattleLevelLogic level, TSVector2 hero)
    {
        if (level is not BattleDemonLevelLogic { DemonPoints: [_, ..] points }) return (0, null);
        var (done, goal, isHolding) = (0f, (TSVector2?)null, false);
        for (var i = 0; i < points.Count; i++)
        {
            var (info, place) = (points[i].GetOccupyRuntimeInfo(), points[i].transform.position2d);
            // Each point weighs the same: of four points, two full and one half taken give 0.25 +
            // 0.25 + 0.125 = 0.625.
            if (info.m_occupyTotleTime > 0) done += (info.m_occupyTime / info.m_occupyTotleTime).AsFloat() / points.Count;
            if (info.m_state == OccupyState.OCCUPYSUCCESS) continue;
            goal ??= place;
            isHolding |= TSVector2.Distance(hero, place) <= points[i].GetArriveRange();
        }

        return (done, isHolding ? null : goal);
    }
}
