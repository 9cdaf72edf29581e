/*
 * Works out the progress of a demon hunt for the base page, which calls GetProgress on its
 * refreshes. It sums over the level's demon points and returns no goal, so the goal arrow stays
 * hidden.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Overlay of a demon hunt: how far the points are captured, and a hint while the hero is at none of those left.</summary>
public sealed class BattleJiangHuZhenYaoPage : BountyBattlePage
{
    protected override TextDefine Hint => TextDefine.ID_LABEL_BOUNTY_NEAR_SEAL;

    protected override (float Done, TSVector2? Goal, bool IsAway) GetProgress(BattleLevelLogic level, TSVector2 hero)
    {
        // Another kind of level, or one without points, gives an empty bar and no hint.
        if (level is not BattleDemonLevelLogic { DemonPoints: [_, ..] points })
            return (0, null, false);

        var capturedTime = 0f;
        var totalTime = 0f;
        var isAnyLeft = false;
        var isAtOne = false;
        for (var i = 0; i < points.Count; i++)
        {
            var info = points[i].GetOccupyRuntimeInfo();
            var place = points[i].transform.position2d;
            // Captured points still count for the bar; only the hint skips them. Two points of 10
            // seconds, one done and one at 5, give 15 / 20 = 0.75.
            capturedTime += info.m_occupyTime.AsFloat();
            totalTime += info.m_occupyTotleTime.AsFloat();
            if (info.m_state == OccupyState.OCCUPYSUCCESS)
                continue;

            isAnyLeft = true;
            isAtOne |= TSVector2.Distance(hero, place) <= points[i].GetArriveRange();
        }

        // With all points captured isAnyLeft is false, so the hint goes out wherever the hero
        // stands.
        return (totalTime > 0 ? Math.Min(1, capturedTime / totalTime) : 0, null, isAnyLeft && !isAtOne);
    }
}
