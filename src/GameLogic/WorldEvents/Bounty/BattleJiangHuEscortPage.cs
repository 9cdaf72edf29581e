using BattleCore;

namespace Q9Game;

/// <summary>Overlay of an escort battle: the car's progress, an arrow to the car, and a hint while the hero is too far from it.</summary>
public sealed class BattleJiangHuEscortPage : BountyBattlePage
{
    protected override TextDefine Hint => TextDefine.ID_LABEL_BOUNTY_NEAR_CAR;

    protected override bool CountsDown => true;

    protected override (float Done, TSVector2? Goal, bool IsAway) GetProgress(BattleLevelLogic level, TSVector2 hero)
    {
        if (level is not BattleEscortLevelLogic escort || escort.GetEscortCarEntity() is not { } car)
            return (0, null, false);

        if (escort.GetCurRunningEscortCarInfo() is not { } drive)
            return (0, null, false);

        var points = escort.GetTotleEscortPointInfo();
        var place = car.transform.position2d;
        var pathLength = GetPathLength(points.Count - 1) - points[^1].m_arriveRange;
        var passed = Math.Min((int)drive.m_curTargetIndex, points.Count) - 1;
        var covered = passed < 0 ? FP.Zero : GetPathLength(passed) + TSVector2.Distance(points[passed].m_position, place);
        return (pathLength > 0 ? Math.Min(1, (covered / pathLength).AsFloat()) : 0, place, TSVector2.Distance(hero, place) > car.Cfg.DriveRange);

        // Length of the path up to a point. A born point doesn't count: the car is placed there, so no path leads to it.
        FP GetPathLength(int index)
        {
            var way = FP.Zero;
            var last = TSVector2.zero;
            for (var i = 0; i <= index; i++)
            {
                if (!points[i].m_isBorthPoint)
                    way += TSVector2.Distance(last, points[i].m_position);

                last = points[i].m_position;
            }

            return way;
        }
    }
}
