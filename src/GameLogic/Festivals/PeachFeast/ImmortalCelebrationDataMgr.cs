/*
 * Keeps the server's settings and progress for the Peach Feast and derives from them what its
 * pages and red dots show. ImmortalCelebrationNetMgr passes the pushes in. A settings push is
 * stored silently, while a progress push replaces the former message, updates the shared opening
 * and end times, and then raises an event on which the pages redraw. The queries compute their
 * answers from the stored state on each call, so they need no cache to be kept in step.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The Peach Feast: seven login days, tasks in stages, archery, and packs.</summary>
public sealed class ImmortalCelebrationDataMgr : DataCenterModule<ImmortalCelebrationDataMgr>
{
    /// <summary>
    /// The messages start empty rather than null, so the queries work before the first push.
    /// </summary>
    private CSNotifyXianJieActSignData m_signData = new();
    private CSNotifyXianJieActTaskData m_taskData = new();
    private CSNotifyXianJieActArcheryData m_archeryData = new();
    private CSNotifyXianJieActGiftData m_giftData = new();
    private CSXianJieActTaskCfgEntry[] m_tasks = [];
    private CSXianJieActArcheryCfgEntry[] m_rings = [];

    /// <summary>
    /// Shared by all four parts: each progress push overwrites both times, and the latest one wins.
    /// </summary>
    public uint ActOpenTime { get; private set; }

    public uint ActEndTime { get; private set; }

    public uint ActSignCurrentDay => m_signData.Day;

    public CSXianJieActSignCfgEntry[] SignDays { get; private set; } = [];

    public Cost LateSignPrice { get; private set; }

    /// <summary>
    /// The tasks of the reached stages: those without data from the server, then claimable, open and claimed ones. A task of several stages is listed
    /// once, for the first stage whose reward isn't claimed.
    /// </summary>
    public IEnumerable<CSXianJieActTaskCfgEntry> DisplayTaskCfgList => m_tasks
        .Where(task => task.Stage <= m_taskData.Stage)
        .OrderBy(task => (task.TaskID, IsTaken(task)))
        .DistinctBy(static task => task.TaskID)
        .OrderBy(task => GetTaskEntry(task.Stage, task.TaskID) is not null)
        .ThenBy(IsTaken)
        .ThenByDescending(IsDone);

    /// <summary>
    /// Stays at its default until the archery settings arrive, which CheckHaveShotArrow treats as
    /// having no arrow.
    /// </summary>
    public Cost ShotPrice { get; private set; }

    public CSXianJieActScoreRewardCfgEntry[] ScoreBoxes { get; private set; } = [];

    public uint TotalScore => m_archeryData.Score;

    /// <summary>Score of the last shot.</summary>
    public uint Score { get; private set; }

    /// <summary>
    /// Takes the first ring as the lowest and the last as the highest without sorting, so the
    /// settings must list scores in ascending order. ShotArrowPage plays no shot outside this
    /// range.
    /// </summary>
    public uint ArcheryMinScore => m_rings.FirstOrDefault()?.Score ?? 0;

    public uint ArcheryMaxScore => m_rings.LastOrDefault()?.Score ?? 0;

    /// <summary>Reward of the last shot.</summary>
    public CSBootyAwardList? ArcheryAwardList { get; private set; }

    public CSXianJieActGiftCfgEntry[] Gifts { get; private set; } = [];

    private static IImmortalCelebrationUI Event => GameEvent.Get<IImmortalCelebrationUI>();

    /// <summary>
    /// Resets the state by hand so that the next role doesn't see that of the last one. A new field
    /// must be added here, too. No event is raised.
    /// </summary>
    public override void OnRoleLogout()
    {
        m_signData = new();
        m_taskData = new();
        m_archeryData = new();
        m_giftData = new();
        m_tasks = [];
        m_rings = [];
        SignDays = [];
        ScoreBoxes = [];
        Gifts = [];
        ActOpenTime = 0;
        ActEndTime = 0;
        LateSignPrice = default;
        ShotPrice = default;
        ArcheryAwardList = null;
        Score = 0;
    }

    /// <summary>
    /// The opening second counts and the end second doesn't. Before any progress push both times
    /// are 0, so the feast counts as closed.
    /// </summary>
    public bool IsImmortalCelebrationOpen() => ActOpenTime <= TimeUtil.GetServerSeconds() && TimeUtil.GetServerSeconds() < ActEndTime;

    public void UpdateImmortalCelebrationSignCfg(CSNotifyXianJieActSignCfg push)
    {
        // Entries are copied because the message is reused after the handler returns.
        SignDays = push.ConfigList.CopyAll();
        LateSignPrice = PriceOf(push.ReSignMoneyType, push.ReSignMoneyCount);
    }

    public void UpdateImmortalCelebrationSignData(CSNotifyXianJieActSignData push)
    {
        // The message is kept without copying, which works only because the handler is registered
        // with ListenWithCopy.
        m_signData = push;
        ActOpenTime = push.ActOpenTime;
        ActEndTime = push.ActEndTime;
        Event.OnImmortalCelebrationSignDataChanged();
    }

    public bool IsSignAwarded(uint day) => m_signData.DataList.Any(sign => sign.Days == day && sign.HaveDrawn == 1);

    /// <summary>
    /// Covers missed days as well as today: on day 3, unclaimed days 1 to 3 qualify and day 4
    /// doesn't. The red dot therefore also stays on for days that must be paid for.
    /// </summary>
    public bool CanSign(uint day) => day <= ActSignCurrentDay && !IsSignAwarded(day);

    public bool CheckSevenSignRedPoint() => SignDays.Any(day => CanSign(day.Days));

    public void UpdateImmortalCelebrationTaskCfg(CSNotifyXianJieActTaskCfg push) => m_tasks = push.CfgList.CopyAll();

    public void UpdateImmortalCelebrationTaskData(CSNotifyXianJieActTaskData push)
    {
        m_taskData = push;
        ActOpenTime = push.ActOpenTime;
        ActEndTime = push.ActEndTime;
        Event.OnImmortalCelebrationTaskDataChanged();
    }

    public CSXianJieActTaskDataEntry? GetTaskEntry(uint stage, uint taskId) =>
        m_taskData.DataList.FirstOrDefault(task => task.Stage == stage && task.TaskID == taskId);

    /// <summary>
    /// A task without an entry has null progress, and that comparison is false. With a maximum of
    /// 5, progress 4 is open and 5 is done.
    /// </summary>
    public bool IsDone(CSXianJieActTaskCfgEntry task) => GetTaskEntry(task.Stage, task.TaskID)?.Progress >= task.MaxProgress;

    /// <summary>
    /// DisplayTaskCfgList sorts by this to pick a stage. If stage 1 of a task is claimed and stage
    /// 2 isn't, false sorts before true, so stage 2 comes first and DistinctBy keeps it.
    /// </summary>
    public bool IsTaken(CSXianJieActTaskCfgEntry task) => GetTaskEntry(task.Stage, task.TaskID)?.HaveDrawn == 1;

    /// <summary>
    /// Looks only at listed tasks, so a finished stage hidden behind an earlier unclaimed one
    /// doesn't light the dot.
    /// </summary>
    public bool CheckTaskRedPoint() => DisplayTaskCfgList.Any(task => IsDone(task) && !IsTaken(task));

    public void NotifyShotArrowCfg(CSNotifyXianJieActArcheryCfg push)
    {
        m_rings = push.CfgList.CopyAll();
        ScoreBoxes = push.RewardCfgList.CopyAll();
        ShotPrice = PriceOf(push.ArcheryType, push.ArcheryCount);
    }

    public void NotifyShotArrowData(CSNotifyXianJieActArcheryData push)
    {
        m_archeryData = push;
        ActOpenTime = push.ActOpenTime;
        ActEndTime = push.ActEndTime;
        Event.OnImmortalCelebrationArcheryDataChanged();
    }

    public void UpdateArcheryOneShot(CSBootyAwardList list, uint score)
    {
        // Reward and score are set before the event, because the page reads both when it starts
        // the animation. The total score changes only with the next progress push.
        ArcheryAwardList = ProtoUtil.Copy(list);
        Score = score;
        Event.StartShotArrowAnimation();
    }

    /// <summary>Whether the box for this total score is claimed.</summary>
    public bool IsReceived(uint score) => m_archeryData.DataList.Any(box => box.ScoreCnt == score && box.HaveDrawn == 1);

    /// <summary>Whether the player has an arrow.</summary>
    public bool CheckHaveShotArrow() => ShotPrice != default && ShotPrice.Have > 0;

    /// <summary>
    /// With a total of 30, unclaimed boxes at 10 and 30 light the dot, but one at 50 doesn't.
    /// </summary>
    public bool CheckShotArrowRedPoint() => CheckHaveShotArrow() || ScoreBoxes.Any(box => box.ScoreCnt <= TotalScore && !IsReceived(box.ScoreCnt));

    public void UpdateGiftCfg(CSNotifyXianJieActGiftCfg push) => Gifts = push.CfgList.CopyAll();

    public void UpdateGiftData(CSNotifyXianJieActGiftData push)
    {
        m_giftData = push;
        ActOpenTime = push.ActOpenTime;
        ActEndTime = push.ActEndTime;
        Event.OnImmortalCelebrationGiftDataChanged();
    }

    /// <summary>
    /// Subtracts as long, so a count above the limit gives a negative number instead of wrapping
    /// around. A gift without an entry counts as not bought yet.
    /// </summary>
    public long GetGiftsLeft(CSXianJieActGiftCfgEntry gift) =>
        (long)gift.LimitCnt - (m_giftData.DataList.FirstOrDefault(bought => bought.GiftRank == gift.GiftRank)?.BuyCnt ?? 0);

    /// <summary>Whether the first free gift can be taken. Others have no red dot.</summary>
    public bool CheckGiftRedPoint() => Array.Find(Gifts, static gift => gift.SalePrice == 0) is { } free && GetGiftsLeft(free) > 0;

    /// <summary>The price in a currency if the id is that of one, else in an item.</summary>
    private static Cost PriceOf(uint currencyOrItem, uint count) =>
        Enum.IsDefined((CurrencyType)currencyOrItem) ? Cost.Money(currencyOrItem, count) : Cost.Item(currencyOrItem, count);
}
