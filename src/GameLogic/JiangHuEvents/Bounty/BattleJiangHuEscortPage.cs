/*
 * Measures how much of its route the escort car has covered, and whether the hero is beyond the
 * car's drive range. Without an escort level, a car or a running drive it reports no progress and
 * no goal.
 */
using BattleCore;

namespace Q9Game;

/// <summary>How far the car has come, and where it is when the hero has left it.</summary>
public sealed class BattleJiangHuEscortPage : BountyBattlePage
{
    protected override TextDefine Hint => TextDefine.ID_LABEL_BOUNTY_NEAR_CAR;

    protected override bool CountsDown => true;

    protected override (float Done, TSVector2? Goal, bool IsAway) Look(BattleLevelLogic level, TSVector2 hero)
    {
        if (level is not BattleEscortLevelLogic escort || escort.GetEscortCarEntity() is not { } car) return (0, null, false);
        if (escort.GetCurRunningEscortCarInfo() is not { } drive) return (0, null, false);
        var (points, place) = (escort.GetTotleEscortPointInfo(), car.transform.position2d);
        // The route ends where the last point's arrive range begins: legs of 10 and 20 with a
        // range of 2 make 28.
        var (whole, covered) = (FP.Zero - points[^1].m_arriveRange, FP.Zero);
        for (var i = 1; i < points.Count; i++)
        {
            var leg = TSVector2.Distance(points[i - 1].m_position, points[i].m_position);
            whole += leg;
            // Finished legs count in full, the current one by the car's distance from its start.
            if (i <= drive.m_curTargetIndex) covered += i < drive.m_curTargetIndex ? leg : TSVector2.Distance(points[i - 1].m_position, place);
        }

        return (whole > 0 ? Math.Min(1, (covered / whole).AsFloat()) : 0, place, TSVector2.Distance(hero, place) > car.Cfg.DriveRange);
    }
}
