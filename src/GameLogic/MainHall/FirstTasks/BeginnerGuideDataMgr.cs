using net;

namespace Q9Game;

/// <summary>The beginner's tasks, one at a time.</summary>
public sealed class BeginnerGuideDataMgr : BaseLogicSys<BeginnerGuideDataMgr>
{
    private CSNewGuidTaskCfgEntry[] m_tasks = [];

    public CSNotifyNewGuidTaskData? GetCurGuideTaskData { get; private set; }

    public CSNewGuidTaskCfgEntry? CurTask => GetCurGuideTaskData is { } data ? GetTaskInfoById(data.TaskID) : null;

    /// <summary>Whether a task was opened since the game started. That also counts for later heroes: the player knows where the tasks are.</summary>
    public bool Clicked { get; set; }

    /// <summary>The progress to display. A completed task can define its own number, because its real one would mean nothing to the player.</summary>
    public int ShownProgress
    {
        get
        {
            if (GetCurGuideTaskData is not { } progress)
                return 0;

            return progress.CompleteTime != 0 && CurTask is { ShowProgress: not 0 } task ? task.ShowProgress : progress.CurProgress;
        }
    }

    public override void OnRoleLogout() => ClearTaskData();

    public void UpdateNewGuideTaskCfg(CSNotifyNewGuidTaskCfg cfg) => m_tasks = [.. cfg.TaskDataList];

    public void UpdateNewGuideTaskData(CSNotifyNewGuidTaskData data)
    {
        GetCurGuideTaskData = data;
        GameEvent.Get<IGuideTaskUI>().RefreshGuideTaskData();
    }

    public CSNewGuidTaskCfgEntry? GetTaskInfoById(int taskId) => Array.Find(m_tasks, task => task.TaskID == taskId);

    /// <summary>Whether the task is done and its reward can be claimed.</summary>
    public bool CheckTaskAwardIsHave() => GetCurGuideTaskData is { CompleteTime: not 0, HaveReceive: 0 };

    /// <summary>Whether the player hadn't opened the task today when the server last sent it. <see cref="Clicked"/> is set at once.</summary>
    public bool IsTodayFirstClick() => GetCurGuideTaskData is { IsClick: not 1 };

    public void ClearTaskData()
    {
        m_tasks = [];
        GetCurGuideTaskData = null;
    }
}
