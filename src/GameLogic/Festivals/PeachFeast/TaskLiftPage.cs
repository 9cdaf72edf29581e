/*
 * Lists the feast's tasks in the order the data manager gives and lets the player claim finished
 * ones. A claim only sends a request; the row changes once the server pushes new task data, which
 * also scrolls the list up.
 */
namespace Q9Game;

/// <summary>The tasks of the Peach Feast.</summary>
public sealed class TaskLiftPage : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Events => [IImmortalCelebrationUI_Event.OnImmortalCelebrationTaskDataChanged];

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    /// <summary>Scrolls to the top after new progress, which may change the order of the tasks.</summary>
    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent(IImmortalCelebrationUI_Event.OnImmortalCelebrationTaskDataChanged, () => m_list.ScrollTo(0));
    }

    /// <summary>
    /// A task counts as claimed only if it is also done. The request names the stage as well, since
    /// stages of one task share its id.
    /// </summary>
    protected override void RefreshUI() => TierRow.FillInOrder(m_list, Data.DisplayTaskCfgList.Select(static task => new Tier(
        task.TaskDesc, task.BootyAwardList, Tier.StateOf(Data.IsDone(task) && Data.IsTaken(task), Data.IsDone(task)),
        () => ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationTaskReq(task.TaskID, task.Stage))
    {
        // A task the server hasn't reported yet shows 0 of its maximum.
        Progress = (Data.GetTaskEntry(task.Stage, task.TaskID)?.Progress ?? 0, task.MaxProgress),
        ShowsSurplus = true,
    }));
}
