/*
 * Keeps what the server last said about the carnival and answers the home button, the window, its
 * page and its rows from it. Nothing is requested here: the network code calls the update methods,
 * then raises the event on which the views read again. Configuration pushes replace their whole
 * array, while progress, gift purchases and chest claims are merged by key unless the push is
 * marked as a full list. The pushes arrive separately, so a lookup without an entry yields null,
 * zero or false instead of failing.
 */
using net;

namespace Q9Game;

/// <summary>The carnival: seven days of tasks and gifts, and chests for the number of completed tasks.</summary>
public sealed class SevenDayHappyDataMgr : BaseLogicSys<SevenDayHappyDataMgr>
{
    private readonly Dictionary<(uint Task, uint SubTask), CSCarnivalTaskDataEntry> m_taskDataDic = [];
    private readonly Dictionary<uint, uint> m_giftBuyCntDic = [];
    private readonly Dictionary<uint, bool> m_taskCntAwardStateDic = [];
    private CSCarnivalTaskCfgEntry[] m_tasks = [];
    private CSCarnivalSubTaskCfgEntry[] m_subTasks = [];
    private uint m_startTime;

    public CSCarnivalTaskCntAwardEntry[] TaskCntAwards { get; private set; } = [];

    /// <summary>Sprites by day. No window shows them.</summary>
    public Dictionary<int, string> DayIcons { get; } = [];

    public int TaskCompleteCnt { get; private set; }

    public uint CurDay { get; private set; }

    public uint EndTime { get; private set; }

    /// <summary>
    /// Lights up for a waiting task or gift, or for a reached chest that is not claimed: with 12
    /// completed tasks, an unclaimed chest for 10 counts and one for 15 does not.
    /// </summary>
    public bool ShowRed => m_tasks.Any(CheckTaskHasRed)
        || TaskCntAwards.Any(chest => TaskCompleteCnt >= chest.TaskCnt && !TaskCntAwardIsTaked((uint)chest.TaskCnt));

    public static bool IsGift(CSCarnivalSubTaskCfgEntry subTask) => subTask.GiftBootyList.AwardItemCnt > 0;

    /// <summary>
    /// The instance is shared, so whatever stayed here would be shown to the next role that logs
    /// in.
    /// </summary>
    public override void OnRoleLogout()
    {
        ClearState();
        DayIcons.Clear();
        m_tasks = [];
        m_subTasks = [];
        TaskCntAwards = [];
        TaskCompleteCnt = 0;
        CurDay = 0;
        m_startTime = 0;
        EndTime = 0;
    }

    public void UpdateTaskData(CSNotifyCarnivalTaskData push)
    {
        TaskCompleteCnt = push.TaskProgressCnt;
        CurDay = push.ActDayIdx;
        m_startTime = push.ActOpenTime;
        EndTime = push.ActEndTime;
        // A full list stands for the whole state, so old entries must go before the loops below
        // fill in the new ones. Otherwise entries that the push does not mention keep their
        // values.
        if (push.FullList == 1)
            ClearState();

        foreach (var task in push.TaskList.CopyAll())
            m_taskDataDic[(task.TaskID, task.TaskSubID)] = task;

        foreach (var gift in push.GiftRecord)
            m_giftBuyCntDic[gift.GiftID] = gift.BuyCnt;

        foreach (var chest in push.AwardRecord)
            m_taskCntAwardStateDic[chest.TaskCnt] = chest.HaveDrawn != 0;

        // Comes last, so that listeners already read the new times, counts and claims.
        GameEvent.Get<IWelfareUI>().CheckSevenDayEntrance();
    }

    public void UpdateSubTaskCfg(CSNotifyCarnivalSubTaskCfg push) => m_subTasks = push.CfgList.CopyAll();

    public void UpdateTaskCfg(CSNotifyCarnivalTaskCfg push) => m_tasks = push.CfgList.CopyAll();

    public void UpdateTaskAwardCfg(CSNotifyCarnivalTaskCntAwardCfg push) => TaskCntAwards = push.CfgList.CopyAll();

    public void UpdateIconCfg(CSNotifyCarnivalIconCfg push)
    {
        foreach (var icon in push.CfgList)
            DayIcons[icon.Day] = icon.IconName;
    }

    public IEnumerable<CSCarnivalTaskCfgEntry> GetTasksOfDay(int day) => m_tasks.Where(task => task.Days == day).OrderBy(static task => task.TaskID);

    public IEnumerable<CSCarnivalSubTaskCfgEntry> GetSubTasks(int taskID) => m_subTasks.Where(sub => sub.TaskID == taskID).OrderBy(static sub => sub.TaskSubID);

    public CSCarnivalTaskDataEntry? GetTaskDataEntry(uint taskID, uint subTaskID) => m_taskDataDic.GetValueOrDefault((taskID, subTaskID));

    public uint GetGiftBuyNum(uint giftID) => m_giftBuyCntDic.GetValueOrDefault(giftID);

    /// <summary>Whether the chest for this number of tasks is claimed.</summary>
    public bool TaskCntAwardIsTaked(uint cnt) => m_taskCntAwardStateDic.GetValueOrDefault(cnt);

    /// <summary>
    /// Days still ahead give no dot, even if they hold a free gift. On an open day a gift waits
    /// while it costs nothing and its limit is not used up, a task while it is completed but not
    /// claimed.
    /// </summary>
    public bool CheckTaskHasRed(CSCarnivalTaskCfgEntry task) => task.Days <= CurDay && GetSubTasks(task.TaskID).Any(IsWaiting);

    public bool CheckDayTaskRed(int day) => GetTasksOfDay(day).Any(CheckTaskHasRed);

    /// <summary>
    /// Both ends are exclusive. Before the first push both times are 0, so the second comparison
    /// fails and the carnival counts as closed.
    /// </summary>
    public bool CheckActivityIsOpen() => m_startTime < TimeUtil.GetServerSeconds() && TimeUtil.GetServerSeconds() < EndTime;

    /// <summary>Whether a reward or a free gift can be claimed.</summary>
    private bool IsWaiting(CSCarnivalSubTaskCfgEntry sub) => IsGift(sub)
        ? sub.SalePrice == 0 && GetGiftBuyNum(sub.GiftID) < sub.LimitCnt
        : GetTaskDataEntry(sub.TaskID, sub.TaskSubID) is { HaveDrawn: 0, CompleteTime: not 0 };

    /// <summary>
    /// Leaves the counters and times alone, because the update of the task data calls this after it
    /// has set them.
    /// </summary>
    private void ClearState()
    {
        m_taskDataDic.Clear();
        m_giftBuyCntDic.Clear();
        m_taskCntAwardStateDic.Clear();
    }
}
