using net;

namespace Q9Game;

/// <summary>The adventure's tasks: daily ones, and chains of tasks for the whole event.</summary>
public sealed partial class GreatAdventureDataMgr
{
    /// <summary>Types of tasks, as the server numbers them.</summary>
    private const byte c_ofTheDay = 1, c_ofTheActivity = 2;

    private readonly OrderedDictionary<uint, CSJiangHuTaskEntry> m_dayTasks = [], m_actTasks = [];

    public IEnumerable<CSJiangHuTaskEntry> DayTasks => m_dayTasks.Values.Where(static task => Config.ByIdGetTaskData(task.TaskID) is not null);

    /// <summary>
    /// One task of each chain: the first whose reward isn't collected, else the last one. Tasks with a reward to collect come first, finished ones last.
    /// </summary>
    public IEnumerable<CSJiangHuTaskEntry> ShownActTasks => Config.Tasks
        .Where(static cfg => cfg.TaskType == c_ofTheActivity)
        .GroupBy(static cfg => cfg.TaskSubType)
        .Select(chain => chain.OrderBy(static cfg => cfg.MaxProgress).Select(cfg => GetActTask((uint)cfg.TaskID)).ToList())
        .Select(static chain => chain.Find(static task => task.IsGetAward == 0) ?? chain[^1])
        .OrderBy(GetState);

    public static TierState GetState(CSJiangHuTaskEntry task) =>
        Tier.StateOf(task.IsGetAward != 0, task.Progress >= Config.ByIdGetTaskData(task.TaskID)?.MaxProgress);

    public void UpadateGreatAdventureTaskData(CSJiangHuTaskData push)
    {
        if (push.TaskCnt <= 0 || push.TaskType is not (c_ofTheDay or c_ofTheActivity))
            return;

        var tasks = push.TaskType == c_ofTheDay ? m_dayTasks : m_actTasks;
        if (push.bIsAll != 0)
            tasks.Clear();

        foreach (var task in push.TaskData)
            tasks[task.TaskID] = task;

        UI.GreatAdventureRefreshRed();
        UI.RefreshTaskShow();
    }

    private CSJiangHuTaskEntry GetActTask(uint id) => m_actTasks.GetValueOrDefault(id) ?? new() { TaskID = id };
}
