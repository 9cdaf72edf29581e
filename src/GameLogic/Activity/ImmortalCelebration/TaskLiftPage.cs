/*
 * Shows the feast's tasks with progress, rewards and claims, rebuilt when the task data changes.
 */
namespace Q9Game;

/// <summary>The tasks of the feast.</summary>
public sealed class TaskLiftPage : FestivalListPage
{
    protected override int[] Changes => [IImmortalCelebrationUI_Event.OnImmortalCelebrationTaskDataChanged];

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    protected override void RefreshUI() => List.ShowTasks(Data.DisplayTaskCfgList.Select(static task => new FestivalTask(
        task.TaskDesc, Data.GetTaskEntry(task.Stage, task.TaskID)?.Progress ?? 0, task.MaxProgress, task.BootyAwardList, Data.IsTaken(task),
        () => ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationTaskReq(task.TaskID, task.Stage))
    {
        IsDone = Data.IsDone(task),
    }));
}
