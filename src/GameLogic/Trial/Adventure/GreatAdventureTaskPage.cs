/*
 * Shows the daily tasks and one task of each event chain, each list with its own countdown. The
 * data manager picks and orders the tasks; a row then claims the reward, or leads to the window
 * where the task can be done. Claiming only sends a request, and the rows change when
 * RefreshTaskShow arrives.
 */
using net;

namespace Q9Game;

/// <summary>The tasks that earn dice.</summary>
public sealed class GreatAdventureTaskPage : GrowthPage
{
    [Child] private RowList<TierRow> m_dayTasks, m_actTasks;
    [Child] private TimeLeftLabel m_textDayTime, m_textActTime;

    protected override int[] Events => [IGreatAdventureUI_Event.RefreshTaskShow];

    protected override void RefreshUI()
    {
        m_dayTasks.SetItems(GreatAdventureDataMgr.Instance.DayTasks, ShowTask);
        m_actTasks.SetItems(GreatAdventureDataMgr.Instance.ShownActTasks, ShowTask);
        // CountTo expects an end time, not a duration, so the seconds still to go are added to the
        // server's current time: with 3600 left, the end is now plus 3600.
        m_textDayTime.CountTo(TimeUtil.GetServerSeconds() + TimeUtil.GetHowManySecondToNextTime(TimeUtil.GetSvrLocalSec(), offset: 0), static left =>
            G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_EVERY_DAY_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.HourMinSecType, " : ")));
        // Without an entry for the activity the end time is 0, which has long passed.
        m_textActTime.CountTo(ActivityDataMgr.Instance.GetActivityEntry(GreatAdventureDataMgr.Activity)?.EndTime ?? 0, static left =>
            G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_ACTIVE_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.DayHourMinType, " : ")));
    }

    private static void ShowTask(TierRow row, CSJiangHuTaskEntry task)
    {
        // The config can't be missing here: DayTasks drops tasks without one, and ShownActTasks is
        // built from the configs themselves.
        var cfg = GreatAdventureConfigMgr.Instance.ByIdGetTaskData(task.TaskID)!;
        var state = GreatAdventureDataMgr.GetState(task);
        // Only an unfinished task leads to a window, and a JumpWin of 0 means that it has none.
        // Such a task shows the undone text and gets no action.
        var hasLink = state == TierState.Waiting && cfg.JumpWin != 0;
        row.ShowTier(new Tier(cfg.Desc, cfg.BootyList, state, Claim)
        {
            Progress = (task.Progress, cfg.MaxProgress),
            ShowsSurplus = true,
            WaitingText = hasLink ? TextDefine.ID_LABEL_GREAT_ADVENTURE_GO_TO : TextDefine.ID_LABEL_ACHIEVE_UNDONE,
            WaitingAction = hasLink ? () => JumpToWindow(cfg.JumpWin) : null,
        }.WithoutOldProgress);

        void Claim() => GreatAdventureNetMgr.Instance.GreatAdventureGetTaskAwardReq(task.TaskID);
    }

    private static void JumpToWindow(uint window)
    {
        UISys.Mgr.CloseWindow<GreatAdventureUI>();
        UIJumpMsg.Instance.JumpUI(window);
    }
}
