using net;
using ResDef;

namespace Q9Game;

/// <summary>The social activity's tasks and the player's progress.</summary>
public sealed class FBActDataMgr : DataCenterModule<FBActDataMgr>
{
    private const int c_share = 1, c_page = 2, c_groups = 3; // values of TaskType

    private List<CSFbActTaskEntry> m_tasks = [];

    /// <summary>The tasks in display order.</summary>
    public List<CSFbActConfigEntry> FbCfgEntryList { get; private set; } = [];

    /// <summary>Address of the game's social page; null if no task leads there.</summary>
    public string? PageUrl => FbCfgEntryList.Find(static entry => entry.TaskType == c_page)?.JmupUrl;

    public bool IsFBActOpen { get; private set; }

    /// <summary>Sprite of the character in the window; empty for none.</summary>
    public string PortraitSrc { get; private set; } = "";

    public uint PortraitX { get; private set; }

    public uint PortraitY { get; private set; }

    public override void OnRoleLogout()
    {
        IsFBActOpen = false;
        FbCfgEntryList = [];
        m_tasks = [];
        PortraitSrc = "";
        PortraitX = 0;
        PortraitY = 0;
    }

    public void UpdateActCfg(CSFbActCfg cfg)
    {
        IsFBActOpen = cfg.CSFbActCfgCnt != 0;
        FbCfgEntryList = [.. cfg.CSFbActCfgList.OrderBy(static entry => entry.SortID)];
        PortraitSrc = cfg.PortraitResource;
        PortraitX = cfg.PosX;
        PortraitY = cfg.PosY;
        GameEvent.Get<IFBActUI>().RefreshFBActUI();
    }

    public void UpdateActData(CSFbActData data)
    {
        m_tasks = data.TaskList;
        GameEvent.Get<IFBActUI>().RefreshFBActUI();
    }

    public CSFbActTaskEntry? GetTaskDataEntry(uint taskID) => m_tasks.Find(task => task.TaskID == taskID);

    /// <summary>Whether the task's reward is claimed.</summary>
    public bool HasTaskRecved(uint taskID) => GetTaskDataEntry(taskID) is { IsGetAward: 1 };

    public bool CheckCanTaskGetAward(uint taskID, uint needCnt) => GetTaskDataEntry(taskID) is { IsGetAward: not 1 } task && task.TaskCnt >= needCnt;

    /// <summary>Whether the rewards of all tasks are claimed.</summary>
    public bool CheckAllTaskReved() => FbCfgEntryList.TrueForAll(cfg => HasTaskRecved(cfg.TaskID));

    public bool CheckHasCanGetTask() => FbCfgEntryList.Exists(cfg => CheckCanTaskGetAward(cfg.TaskID, cfg.TaskMaxCnt));

    /// <summary>Whether a reward can be claimed, or the player hasn't looked at the open tasks today.</summary>
    public bool CheckFBActRedPoint() => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FB_SHARE)
        && (CheckHasCanGetTask() || (!CheckAllTaskReved() && !ActivitySeen.WasViewedToday(ActivityType.ACTIVITY_TYPE_FB_SHARE)));

    /// <summary>Opens the page where the task is done.</summary>
    public void GoToFBPage(CSFbActConfigEntry entry)
    {
        FBActNetMgr.Instance.ReqFBActStatus(entry.TaskType);
        var kind = entry.TaskType switch
        {
            c_share => "FBShare",
            c_page => "FBJump",
            c_groups => "FBJoinGroups",
            _ => "",
        };
        if (kind.Length > 0 && DZorLib.IsSDKVersion())
            DealMessageUtil.Instance.DealMessageFuc(kind, entry.JmupUrl);
    }
}
