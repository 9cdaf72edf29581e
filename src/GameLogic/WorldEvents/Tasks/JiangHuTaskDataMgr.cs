using net;

namespace Q9Game;

/// <summary>Today's tasks of the world map. The player does them one after the other.</summary>
public sealed class JiangHuTaskDataMgr : DataCenterModule<JiangHuTaskDataMgr>
{
    private List<CSJHTaskEntry> m_dailyTaskList = [];

    /// <summary>Index of the last shown dialogue line by task, so that a dialogue can be resumed.</summary>
    public Dictionary<uint, int> Dialogs { get; } = [];

    public int TaskTotalNum => m_dailyTaskList.Count;

    /// <summary>The first task whose reward isn't collected.</summary>
    public JiangHuTask? CurTask => GetTask(m_dailyTaskList.Find(static entry => entry.DrawTime == 0)?.TaskID ?? 0);

    /// <summary>Returns a task; null if either the server's list or the tables don't have it.</summary>
    public JiangHuTask? GetTask(uint taskID)
    {
        if (m_dailyTaskList.Find(entry => entry.TaskID == taskID) is not { } found)
            return null;

        return JiangHuTaskConfigMgr.Instance.GetJiangHuTaskCfgByID(taskID) is { } cfg ? new(found, cfg) : null;
    }

    public void OnUpdateTaskData(CSNotifyJiangHuTaskData push)
    {
        m_dailyTaskList = [.. push.TaskList.Take(push.TaskCnt).OrderBy(static entry => entry.TaskOrder)];
        GameEvent.Get<IJiangHuTaskUI>().OnUpdateTask();
    }

    public override void OnRoleLogout()
    {
        m_dailyTaskList = [];
        Dialogs.Clear();
    }
}
