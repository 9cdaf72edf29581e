using ResDef;

namespace Q9Game;

/// <summary>Knows the modes beside the story: how they open, which have something waiting, and which may call for the player.</summary>
public sealed class MainActivityDataMgr : DataCenterModule<MainActivityDataMgr>
{
    private static readonly ChapterType[] s_onTheMap =
    [
        ChapterType.CHAPTER_TYPE_JIANGHU_BIAO,
        ChapterType.CHAPTER_TYPE_JIANGHU_BOSS,
        ChapterType.CHAPTER_TYPE_JIANGHU_ZHENYAO,
        ChapterType.CHAPTER_TYPE_JIANGHU_TASK,
    ];

    private readonly Dictionary<FuncType, PlayMode> m_modes = [];

    /// <summary>Several modes may share one.</summary>
    private readonly HashSet<int> m_redEvents = [];

    /// <summary>Modes whose call has been counted since the login.</summary>
    private readonly HashSet<uint> m_counted = [];

    /// <summary>Modes whose entries still have to show their call.</summary>
    private readonly HashSet<uint> m_owedTips = [];

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    private static bool IsInStoryTeam => TeamSys.Instance.IsInTeam() && SelectChapterDataMgr.Instance.CurChapterType == (int)ChapterType.CHAPTER_TYPE_NORMAL;

    public override void OnRoleLogout()
    {
        m_counted.Clear();
        m_owedTips.Clear();
    }

    /// <summary>A mode's controller calls this once.</summary>
    /// <param name="redEvents">After which its dot may have changed.</param>
    public void AddMode(FuncType func, PlayMode mode, params int[] redEvents)
    {
        m_modes[func] = mode;
        foreach (var id in redEvents.Where(m_redEvents.Add)) GameEvent.Watch(id, RefreshMainActivityRed);
    }

    public void RefreshMainActivityRed() => GameEvent.Get<IMainActivityUI>().RefreshMainActivityRed();

    /// <summary>Tells the player when it is closed.</summary>
    public void OpenMode(FuncType func)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(func, showTips: true) || Find(func) is not { } mode) return;
        if (mode.StoryTeamRefusal is { } refusal && IsInStoryTeam) UISys.Mgr.ShowTipMsg(refusal);
        else mode.Open();
    }

    /// <summary>Whoever is taken along by his team sees the mode, whether or not he may go there alone.</summary>
    public void FollowTo(FuncType func) => m_modes.GetValueOrDefault(func)?.Open();

    /// <summary>After a battle the player stands where he had set out for it.</summary>
    public void ReturnFrom(ChapterType type)
    {
        if (type <= ChapterType.CHAPTER_TYPE_NORMAL) return;
        if (s_onTheMap.Contains(type))
        {
            GameMainUIController.GoToPage(GameMainButton.BtnJiangHu);
            return;
        }

        GameMainUIController.GoToPage(GameMainButton.BtnPlay, MainActivityConfigMgr.Instance.ChapterTypeGetTableType(type));
        if (type == ChapterType.CHAPTER_TYPE_ROYAL_BATTLE_CHATELAIN) type = ChapterType.CHAPTER_TYPE_ROYAL_BATTLE;
        if (type == ChapterType.CHAPTER_TYPE_MINI_GAME_1) ChannelMiniGameEntrySys.Instance.LevelBattleMiniGameShow();
        else if (MainActivityConfigMgr.Instance.GetChallengeActivityCfg(type) is { } mode) OpenMode((FuncType)mode.ChallengeID);
    }

    public ModeTime TimeOf(FuncType func) => Find(func)?.Time?.Invoke() ?? new(true, 0);

    /// <summary>Also while the mode is closed, if it doesn't look at that itself.</summary>
    public bool IsActRed(FuncType challengeAct) =>
        DataCenterSys.Instance.m_curPlayerData is not null && m_modes.GetValueOrDefault(challengeAct)?.IsRed?.Invoke() == true;

    public bool IsAllActRed() => MainActivityConfigMgr.Instance.GetChallengActivityCfgsList().Exists(IsRed);

    public bool IsAllActRed(ChallengeTableType type) => MainActivityConfigMgr.Instance.GetChallengActivityCfgsList(type).Exists(IsRed);

    /// <summary>True once for each call.</summary>
    public bool GetItemShowTip(FuncType funType) => m_owedTips.Remove((uint)funType);

    /// <summary>The modes that are on and call for the player now.</summary>
    public Queue<ChallengeActivityCfg> GetShowPlayTips()
    {
        var due = MainActivityConfigMgr.Instance.GetChallengActivityCfgsList()
            .FindAll(cfg => cfg.ShpwTips == 1 && MayCall((FuncType)cfg.ChallengeID) && CountTip(cfg));
        m_owedTips.UnionWith(due.Select(static cfg => cfg.ChallengeID));
        return new(due);
    }

    /// <summary>
    /// Counts the day's logins for this mode. Returns true if its speech bubble is due: from the day's second login up to the number in the table.
    /// </summary>
    public bool CountTip(ChallengeActivityCfg cfg)
    {
        if (!m_counted.Add(cfg.ChallengeID)) return false;
        var now = TimeUtil.GetServerSeconds();
        if (TimeUtil.GetSpanDay(Save.LastPopUpPlayTipsTime, now, 0) > 0) Save.PopPlayTipsNumDic.Clear();
        var key = $"PopPlayTips{cfg.ChallengeID}";
        var count = Save.PopPlayTipsNumDic.GetValueOrDefault(key);
        (Save.PopPlayTipsNumDic[key], Save.LastPopUpPlayTipsTime) = (count + 1, now);
        Save.Save();
        return count > 0 && count < cfg.PopUpNum;
    }

    private bool MayCall(FuncType func) => Find(func)?.MayCall?.Invoke() == true && TimeOf(func) is { IsOn: true, Seconds: > 0 };

    private bool IsRed(ChallengeActivityCfg cfg) => IsActRed((FuncType)cfg.ChallengeID);

    private PlayMode? Find(FuncType func) =>
        DataCenterSys.Instance.m_curPlayerData is not null && FuncOpenMgr.Instance.CheckFuncOpen(func) ? m_modes.GetValueOrDefault(func) : null;
}
