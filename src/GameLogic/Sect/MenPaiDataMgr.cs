/*
 * Keeps what the server last pushed about the player's sect and answers questions about it. Init
 * registers the push handlers. A sect push replaces the parts whose flags are set and then raises
 * their events, so listeners read the new state through the getters. A timer started at login
 * covers what no push reports, such as a training or task whose time runs out, and logout clears
 * the role's data. Most checks return 0, false or null without data, so they can be called before
 * the first push.
 */
using net;
using ProtoBase;
using ResDef;

namespace Q9Game;

/// <summary>The player's sect data, as the server pushed it.</summary>
public sealed partial class MenPaiDataMgr : DataCenterModule<MenPaiDataMgr>, ILoginData
{
    /// <summary>Level of the office that the player holds or last held in each sect, by the id of the sect.</summary>
    private readonly Dictionary<uint, uint> m_svrMenPaiZhiWuDataDic = [];

    /// <summary>All sects that the player has ever been in.</summary>
    private readonly HashSet<uint> m_historyMenPaiList = [];

    /// <summary>Sects that the player has been in since the login.</summary>
    private readonly HashSet<uint> m_oldMenPaiIDList = [];

    private readonly List<CSMenPaiQiYuEntry> m_qiyuEntries = [];
    /// <summary>
    /// Null until a push brings this part, and again after logout. Readers must allow for that, as
    /// the getters below do with a default.
    /// </summary>
    private CSMenPaiBaseData? m_svrMenpaiBaseData;
    private CSMenPaiDonateData? m_svrMenpaiDonateData;
    private CSMenPaiXiuLianData? m_svrMenpaiXiuLianData;
    private CSMenPaiFengluData? m_svrMenpaiFengluData;
    private CSMenPaiTaskData? m_svrMenpaiTaskData;
    private uint m_svrGongXian;
    private GameTimer? m_gameTimer;
    /// <summary>
    /// Red dot states at the last push or timer tick. OnTimer compares against them so that it
    /// raises an event only on a change.
    /// </summary>
    private bool m_lastXiuLianRed, m_lastTaskRed;

    private static MenPaiCfgMgr Cfg => MenPaiCfgMgr.Instance;

    private static IMenPaiLogic Event => GameEvent.Get<IMenPaiLogic>();

    /// <summary>
    /// Registers handlers that stay in place across roles, which is why OnRoleLogout clears data
    /// and leaves the listeners alone.
    /// </summary>
    public override void Init()
    {
        GameClient.Instance.Listen<CSNotifyMenPaiData>(OnNotifyMenPaiData);
        GameClient.Instance.Listen<CSNotifyMenPaiQiYu>(OnNotifyMenPaiQiyu);
        GameClient.Instance.Listen<CSNotifyMenPaiGongXian>(push =>
        {
            // The old balance is saved before the overwrite because the currency event reports
            // both values. The events come after the assignment, so listeners that call
            // GetCurMenPaiGongXian get the new one.
            var old = m_svrGongXian;
            m_svrGongXian = push.GongXian;
            Event.OnMenPaiGongXianChange();
            GameEvent.Get<IActorLogicEvent>().OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_MENPAI_GONGXIAN, old, m_svrGongXian);
        });
        // Hands over the getter and not a number, so a lookup by currency type reads the balance
        // of that moment.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_MENPAI_GONGXIAN, GetCurMenPaiGongXian);
    }

    public void OnLoginData()
    {
        // Ends a loop left from an earlier login before starting another, so that only one runs.
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, "MenpaiDataMgr", 1, OnTimer);
    }

    /// <summary>
    /// Drops the role's state so that the next role doesn't see it. A new field that holds data of
    /// the role must be reset here too.
    /// </summary>
    public override void OnRoleLogout()
    {
        m_svrMenpaiBaseData = null;
        m_svrMenpaiDonateData = null;
        m_svrMenpaiXiuLianData = null;
        m_svrMenpaiFengluData = null;
        m_svrMenpaiTaskData = null;
        m_svrGongXian = 0;
        m_todayTalkCnt = 0;
        m_todayQingAnCnt = 0;
        m_isHasShowedRed = false;
        m_svrMenpaiNpcDataList.Clear();
        m_npcTalkTimes.Clear();
        m_oldMenPaiIDList.Clear();
        m_historyMenPaiList.Clear();
        m_svrMenPaiZhiWuDataDic.Clear();
        m_qiyuEntries.Clear();
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
    }

    /// <summary>
    /// 0 means no sect, and also that no base data has come yet.
    /// </summary>
    public uint GetCurMenPaiId() => m_svrMenpaiBaseData?.MenPaiID ?? 0;

    public bool IsInMenPai() => GetCurMenPaiId() != 0;

    /// <summary>
    /// Falls back to 1 without base data, so the level alone doesn't prove membership. Check
    /// IsInMenPai first where that matters, as GetCurOfficeCfg does.
    /// </summary>
    public uint GetCurMenPaiOfficeLv() => m_svrMenpaiBaseData?.OfficeLevel ?? 1;

    public MenPaiBaseConfig? GetCurMenPaiCfg() => Cfg.GetMenPaiBaseCfg(GetCurMenPaiId());

    public MenPaiOfficeConfig? GetCurOfficeCfg() => IsInMenPai() ? Cfg.GetOfficeCfg(GetCurMenPaiId(), GetCurMenPaiOfficeLv()) : null;

    public string GetCurMenPaiName() => GetCurMenPaiCfg()?.Name ?? "";

    public uint GetCurMenPaiGongXian() => m_svrGongXian;

    public CSMenPaiXiuLianData? GetXiuLianData() => m_svrMenpaiXiuLianData;

    /// <summary>
    /// A start time of 0 marks that no training is running.
    /// </summary>
    public bool IsInXiuLian() => m_svrMenpaiXiuLianData is { StartXiuLianTime: not 0 };

    public bool IsXiuLianComplete()
    {
        if (!IsInXiuLian())
            return false;

        // Widened to long because start plus duration could overflow a uint. The comparison is
        // strict: a start at 1000 with a duration of 600 is complete from 1601, not at 1600.
        return (long)m_svrMenpaiXiuLianData!.StartXiuLianTime + Cfg.MenPaiParamCfg.XiuLianTime < TimeUtil.GetServerSeconds();
    }

    public long GetXiuLianLeftCnt()
    {
        if (GetCurOfficeCfg() is not { } office || m_svrMenpaiXiuLianData is not { } training)
            return 0;

        // Computed in long and cut off at 0, so a lower office with a smaller allowance can't give
        // a negative count: 3 allowed and 5 used gives 0.
        return Math.Max(0, (long)office.DailyXiuLianCnt - training.TodayXiuLianCnt);
    }

    public bool CheckXiuLianCnt() => GetXiuLianLeftCnt() > 0;

    /// <summary>
    /// True only when the data has arrived and shows nothing collected today. Missing data counts
    /// as not collectable.
    /// </summary>
    public bool CanGetFenglu() => m_svrMenpaiFengluData is { TodayFenglu: 0 };

    public uint GetDoingTaskId() => m_svrMenpaiTaskData?.TaskID ?? 0;

    /// <summary>
    /// The test for 0 is needed because GetDoingTaskId returns 0 when no task runs, and 0 would
    /// then match itself.
    /// </summary>
    public bool IsDoingTask(uint taskId) => taskId != 0 && taskId == GetDoingTaskId();

    /// <summary>
    /// The data can't be null behind the check, since IsDoingTask holds only for an id other than
    /// 0, which comes from that data.
    /// </summary>
    public uint GetTaskStartTime(uint taskId) => IsDoingTask(taskId) ? m_svrMenpaiTaskData!.StartTaskTime : 0;

    /// <summary>
    /// Uses the same strict comparison as the training. An id without a configured task, as when
    /// none is running, gives false.
    /// </summary>
    public bool IsTaskComplete()
    {
        if (Cfg.GetMenPaiTaskCfg(GetDoingTaskId()) is not { } task)
            return false;

        return (long)GetTaskStartTime(task.TaskID) + task.TaskTime < TimeUtil.GetServerSeconds();
    }

    /// <returns>-1 for no limit.</returns>
    public int GetDonateLeftCnt(uint donateType)
    {
        var limit = Cfg.GetDonateLimitCnt(donateType);
        // The -1 must leave before the sum below, or a bonus would turn "no limit" into a small
        // number.
        if (limit == -1)
            return limit;

        // No data, or no entry for this type, means that nothing was given today.
        var given = m_svrMenpaiDonateData?.MenPaiDonateList.Find(entry => entry.DonateType == donateType)?.TodayDonateCnt ?? 0;
        var bonus = PrivilegeDataMgr.Instance.GetPrivilegeUIntVal(PrivilegeType.PRIVILEGE_MENPAI_DONATE, out _);
        // With a limit of 5, a bonus of 2 and 4 given, 3 are left. With 8 given the sum is -1,
        // which is raised to 0 and so can't be taken for "no limit".
        return (int)Math.Max(0, limit + bonus - given);
    }

    /// <summary>Level of the office that the player holds or last held in a sect; 0 if he never joined it.</summary>
    public uint GetMenPaiOffice(uint menPaiId)
    {
        if (m_svrMenPaiZhiWuDataDic.TryGetValue(menPaiId, out var level))
            return level;

        // A sect known only from the history has no recorded level, so its first office row stands
        // in. This relies on the rows starting with the lowest office. A sect without rows gives
        // 0.
        return m_historyMenPaiList.Contains(menPaiId) && Cfg.GetOfficeCfgs(menPaiId) is [var lowest, ..] ? lowest.OfficeLevel : 0;
    }

    /// <summary>
    /// Decides by the name of the office and not by the history, so it relies on level 0 having an
    /// empty name.
    /// </summary>
    public bool HasJoinInMenPai(uint menPaiId) => Cfg.GetOfficeName(menPaiId, GetMenPaiOffice(menPaiId)).Length > 0;

    /// <summary>Whether the player is asked before he joins: he has been in the sect since the login.</summary>
    public bool CheckShowAddTip(uint menPaiId) => m_oldMenPaiIDList.Contains(menPaiId);

    /// <summary>
    /// The chapter must lie below the current one: an UnlockChapter of 3 needs a current chapter of
    /// 4. A sect without configuration compares as null, which gives false.
    /// </summary>
    public bool CheckMenPaiUnlock(uint menPaiId) => Cfg.GetMenPaiBaseCfg(menPaiId)?.UnlockChapter <
        ActorHelper.GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL);

    public bool IsWuXueAllActive(uint menPaiId)
    {
        var arts = Cfg.GetAllMenPaiWuXueCfgs(menPaiId);
        // The count is tested because All is true for an empty list, and a sect without arts would
        // pass as fully learned.
        return arts.Count > 0 && arts.All(static art => PlayerWuXueData.Own.CheckIsActive(art.WuXueID));
    }

    /// <summary>
    /// Sums up the contributions in the rows of all offices above the player's. A row's price is that of the next office, so the next step isn't among them.
    /// </summary>
    public long GetNeedGongXianTopOffer(uint menPaiId) =>
        Cfg.GetOfficeCfgs(menPaiId).Where(office => office.OfficeLevel > GetMenPaiOffice(menPaiId)).Sum(static office => (long)office.NeedGongXian);

    /// <summary>
    /// Sects to recommend to a player who has learned all arts of his own: unlocked, with arts left to learn, and with a highest office that
    /// his contribution pays for. Sects that he never joined come first.
    /// </summary>
    public List<MenPaiBaseConfig> GetCommentMenPaiConfigList()
    {
        if (GetCurMenPaiCfg() is not { } own || !IsWuXueAllActive(own.MenPaiID))
            return [];

        // False sorts before true, which puts the sects never joined first. The id then keeps the
        // order stable.
        return [.. Cfg.OpenMenPais.Where(IsWorthwhile).OrderBy(other => (HasJoinInMenPai(other.MenPaiID), other.MenPaiID))];

        // The player's own sect drops out by itself, because the guard above requires all its arts
        // to be active. The balance must cover the own sect's leaving price, before any privilege,
        // plus the offices: 100 + 500 needs at least 600.
        bool IsWorthwhile(MenPaiBaseConfig other) => CheckMenPaiUnlock(other.MenPaiID)
            && !IsWuXueAllActive(other.MenPaiID)
            && m_svrGongXian >= own.NeedGongXian + GetNeedGongXianTopOffer(other.MenPaiID);
    }

    /// <summary>Whether the player hasn't opened the recommended sects today.</summary>
    public bool CheckRecommendMenPaiRedShow()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return false;

        var saved = ClientSaveData.Instance.GetSaveData<MenPaiRecommendRedSaveData>();
        // The save holds one role and one time. If another role opened the window last, this role
        // counts as not having opened it.
        return saved.m_lastOpenRecommendUiRoleId != (long)player.roleid || TimeUtil.IsNewSvrLocalDay(saved.m_lastOpenRecommendUiTime);
    }

    public void OnOpenRecommendMenPaiUI()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        var saved = ClientSaveData.Instance.GetSaveData<MenPaiRecommendRedSaveData>();
        saved.m_lastOpenRecommendUiTime = TimeUtil.GetSvrLocalSec();
        saved.m_lastOpenRecommendUiRoleId = (long)player.roleid;
        saved.Save();
        // Raised after the save, so that listeners who check the dot again find the new time.
        Event.OnMenPaiRedChange(MenPaiRedType.TYPE_MAIN);
    }

    public List<CSMenPaiQiYuEntry> GetUnFinishEncouterList() => m_qiyuEntries.FindAll(IsWaiting);

    public bool CheckMenPaiEncouterEntrence() => m_qiyuEntries.Exists(IsWaiting);

    /// <summary>
    /// An expiry of 0 means that the entry doesn't expire. Expired entries stay in the list and are
    /// filtered at each read, so the answer changes with time and without a push.
    /// </summary>
    private static bool IsWaiting(CSMenPaiQiYuEntry entry) => entry.ExpiredTime == 0 || entry.ExpiredTime > TimeUtil.GetServerSeconds();

    /// <summary>
    /// Brings a pushed list into the kept one. A total push replaces everything; otherwise an entry
    /// with a known id takes the old one's place and a new id is appended. Kept ids 1, 2 and pushed
    /// 2, 3 give 1, the new 2, and 3. If an id is pushed twice, the later entry wins.
    /// </summary>
    private static void MergeEntries<T>(List<T> kept, bool isTotal, IEnumerable<T> pushed, Func<T, uint> id) where T : class, BProtoBaseStruct, new()
    {
        if (isTotal)
            kept.Clear();

        foreach (var entry in pushed.Select(static entry => ProtoUtil.Copy(entry)!))
        {
            var at = kept.FindIndex(old => id(old) == id(entry));
            if (at < 0)
                kept.Add(entry);
            else
                kept[at] = entry;
        }
    }

    /// <summary>Updates the red dots of tasks and training when their time is up, which the server doesn't announce.</summary>
    private void OnTimer()
    {
        // Outside a sect CheckTaskRedPoint is true, because no task is running, so the dots would
        // be wrong without this exit.
        if (!IsInMenPai())
            return;

        var hadTask = m_lastTaskRed;
        var hadXiuLian = m_lastXiuLianRed;
        m_lastTaskRed = MenPaiSys.Instance.CheckTaskRedPoint();
        // This also picks up changes in money, since the training dot depends on whether the
        // player can pay.
        m_lastXiuLianRed = MenPaiSys.Instance.CheckXiuLianRedPoint();
        if (m_lastTaskRed != hadTask)
            Event.OnMenPaiRedChange(MenPaiRedType.TYPE_TASK);

        if (m_lastXiuLianRed != hadXiuLian)
            Event.OnMenPaiRedChange(MenPaiRedType.TYPE_XIU_LIAN);
    }

    /// <summary>
    /// Applies a sect push. Parts without their flag keep their old value. Base data goes first
    /// because the later checks ask for the current sect and office.
    /// </summary>
    private void OnNotifyMenPaiData(CSNotifyMenPaiData push)
    {
        if (push.HaveBaseData == 1)
        {
            Store(out m_svrMenpaiBaseData, push.MenPaiBaseData, Event.OnMenPaiBaseDataChange, MenPaiRedType.TYPE_GONG_FA);
            // Without a player the rest of the push belongs to nobody.
            if (DataCenterSys.Instance.m_curPlayerData is not { } player)
                return;

            if (IsInMenPai())
                ClientSaveData.Instance.GetSaveData<GongfaSaveData>().SaveJoinedRole(player.roleid);
        }

        if (push.HaveDonateData == 1)
            Store(out m_svrMenpaiDonateData, push.MenPaiDonateData, Event.OnMenPaiDonateDataChange, MenPaiRedType.TYPE_DONATE);

        if (push.HaveXiuLianData == 1)
            Store(out m_svrMenpaiXiuLianData, push.MenPaiXiuLianData, Event.OnMenPaiXiuLianDataChange, MenPaiRedType.TYPE_XIU_LIAN);

        if (push.HaveFengLuData == 1)
            Store(out m_svrMenpaiFengluData, push.MenPaiFengluData, Event.OnMenPaiFengluDataChange, MenPaiRedType.TYPE_FENG_LU);

        if (push.HaveTaskData == 1)
            Store(out m_svrMenpaiTaskData, push.MenPaiTaskData, Event.OnMenPaiTaskDataChange, MenPaiRedType.TYPE_TASK);

        // Taken after the parts are stored, so that the next timer tick doesn't announce again
        // what this push has just announced.
        m_lastTaskRed = MenPaiSys.Instance.CheckTaskRedPoint();
        m_lastXiuLianRed = MenPaiSys.Instance.CheckXiuLianRedPoint();
        if (push.HaveNpcData == 1)
            UpdateNpcs(push.MenPaiNpcData);

        if (push.HaveMenPaiOfficeRecordData == 1)
        {
            // The records come as a full set, so levels missing from the push must go.
            m_svrMenPaiZhiWuDataDic.Clear();
            var offices = push.MenPaiOfficeRecordData;
            foreach (var office in offices.OffRecordList)
                m_svrMenPaiZhiWuDataDic[office.MenPaiID] = office.OfficeLevel;

            Event.OnMenPaiOfficeRecordDataChange();
        }

        // Runs at each push, so the set gathers the sects one after another as the player moves.
        // While he is in none it adds 0.
        m_oldMenPaiIDList.Add(GetCurMenPaiId());
        m_historyMenPaiList.UnionWith(push.HistoryMenPaiList.Select(static id => (uint)id));
        Event.OnMenPaiDataChange();

        static void Store<T>(out T? field, T pushed, Action raiseEvent, MenPaiRedType red) where T : class, BProtoBaseStruct, new()
        {
            // The out parameter is the field itself, so the new value is already visible when the
            // events below run. Raising them earlier would show listeners the old data.
            field = ProtoUtil.Copy(pushed);
            raiseEvent();
            Event.OnMenPaiRedChange(red);
        }
    }

    private void OnNotifyMenPaiQiyu(CSNotifyMenPaiQiYu push)
    {
        MergeEntries(m_qiyuEntries, push.IsTotal != 0, push.QiYuList, static entry => entry.QiYuID);
        GameEvent.Get<IMenPaiUI>().OnMenPaiEncouterChanged();
    }
}
