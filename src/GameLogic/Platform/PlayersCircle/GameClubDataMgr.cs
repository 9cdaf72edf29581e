using net;

namespace Q9Game;

/// <summary>The tasks in the game's club, a community page of the mini-game host.</summary>
public sealed partial class GameClubDataMgr : BaseLogicSys<GameClubDataMgr>
{
    private readonly Dictionary<uint, CSWXGameCircleTaskCfg> m_wxGameClubTaskCfgDic = [];
    private readonly Dictionary<uint, CSWXGameCircleTaskData> m_wxGameClubTaskDataDic = [];

    /// <summary>Parameters of the request for club data, by task type.</summary>
    private readonly Dictionary<int, string> m_typeKeyDic = [];

    private CSWXGameCircleLinkCfg[] m_wxGameClubLinkCfgLst = [];

    public override void OnRoleLogout()
    {
        m_wxGameClubTaskCfgDic.Clear();
        m_wxGameClubTaskDataDic.Clear();
        m_typeKeyDic.Clear();
        m_wxGameClubLinkCfgLst = [];
    }

    /// <summary>Adds or replaces the tasks that the message contains; others are kept.</summary>
    public void NotifyWXGameClubCfg(CSNotifyWXGameCircleCfg cfg)
    {
        foreach (var task in cfg.TaskList)
            m_wxGameClubTaskCfgDic[task.TaskID] = task;

        m_wxGameClubLinkCfgLst = [.. cfg.JumpList];
        m_typeKeyDic.Clear();
        foreach (var type in cfg.TaskTypeList)
            m_typeKeyDic[type.TaskType] = type.ParamType >= 1 ? $"{type.ParamType}" : "";
    }

    public void NotifyWXGameClubData(CSNotifyWXGameCircleData data)
    {
        foreach (var task in data.TaskList)
            m_wxGameClubTaskDataDic[task.TaskID] = task;

        GameEvent.Get<IGameClubUI>().UpdateGameClubData();
    }

    public CSWXGameCircleTaskData? GetGameClubTaskDataById(uint taskId) => m_wxGameClubTaskDataDic.GetValueOrDefault(taskId);

    public string GetGameClubJumpLink(int jumpID) =>
        Array.Find(m_wxGameClubLinkCfgLst, link => link.JumpID == jumpID && link.ChannelName == BaseConfigInfo.PlatformName)?.JumpLink ?? "";

    /// <summary>Whether the reward can be claimed.</summary>
    public bool IsComplete(CSWXGameCircleTaskCfg cfg) => GetGameClubTaskDataById(cfg.TaskID) is { IsRecvAward: 0 } task && task.Progress >= cfg.Progress;

    /// <summary>
    /// Returns the tasks in display order: those without data from the server, then claimable, unfinished and claimed ones. A claimed one-time task is
    /// left out.
    /// </summary>
    public List<CSWXGameCircleTaskCfg> GetGameClubTaskCfgSortLst() =>
    [
        .. m_wxGameClubTaskCfgDic.Values.Where(cfg => cfg.IsLife == 0 || !IsClaimed(cfg)).OrderBy(cfg => GetGameClubTaskDataById(cfg.TaskID) is not null)
            .ThenBy(IsClaimed).ThenByDescending(IsComplete).ThenBy(static cfg => cfg.TaskID),
    ];

    public bool CheckHaveRedPoint() => m_wxGameClubTaskCfgDic.Values.Any(IsComplete);

    private bool IsClaimed(CSWXGameCircleTaskCfg cfg) => GetGameClubTaskDataById(cfg.TaskID) is { IsRecvAward: not 0 };
}
