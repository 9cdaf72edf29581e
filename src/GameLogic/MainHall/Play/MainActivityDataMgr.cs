using ResDef;

namespace Q9Game;

/// <summary>The modes besides the story: opens them, and manages their red dots and speech bubbles.</summary>
public sealed class MainActivityDataMgr : DataCenterModule<MainActivityDataMgr>
{
    /// <summary>Battles that start on the world map.</summary>
    private static readonly ChapterType[] s_onTheMap =
    [
        ChapterType.CHAPTER_TYPE_JIANGHU_BIAO,
        ChapterType.CHAPTER_TYPE_JIANGHU_BOSS,
        ChapterType.CHAPTER_TYPE_JIANGHU_ZHENYAO,
        ChapterType.CHAPTER_TYPE_JIANGHU_TASK,
    ];

    private readonly Dictionary<FuncType, PlayMode> m_modes = [];

    /// <summary>Events that refresh the red dots. Several modes may share one.</summary>
    private readonly HashSet<int> m_redEvents = [];

    /// <summary>Modes whose speech bubble was counted since the login.</summary>
    private readonly HashSet<uint> m_countedTips = [];

    /// <summary>Modes whose entry in the play hub has yet to show its speech bubble.</summary>
    private readonly HashSet<uint> m_pendingTips = [];

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    private static bool IsInStoryTeam => TeamSys.Instance.IsInTeam() && SelectChapterDataMgr.Instance.CurChapterType == (int)ChapterType.CHAPTER_TYPE_NORMAL;

    public override void OnRoleLogout()
    {
        m_countedTips.Clear();
        m_pendingTips.Clear();
    }

    /// <summary>Registers a mode. Called once by its controller.</summary>
    /// <param name="redEvents">Events after which the red dot may have changed.</param>
    public void AddMode(FuncType func, PlayMode mode, params int[] redEvents)
    {
        m_modes[func] = mode;
        foreach (var id in redEvents.Where(m_redEvents.Add))
            GameEvent.AddWatcher(id, RefreshMainActivityRed);
    }

    public void RefreshMainActivityRed() => GameEvent.Get<IMainActivityUI>().RefreshMainActivityRed();

    /// <summary>Opens a mode, or tells the player why it is locked.</summary>
    public void OpenMode(FuncType func)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(func, showTips: true) || FindMode(func) is not { } mode)
            return;

        if (mode.StoryTeamRefusal is { } refusal && IsInStoryTeam)
            UISys.Mgr.ShowTipMsg(refusal);
        else
            mode.Open();
    }

    /// <summary>Opens the mode that the team has chosen, even if it is still locked for this player.</summary>
    public void OpenForTeam(FuncType func) => m_modes.GetValueOrDefault(func)?.Open();

    /// <summary>Opens the page and the mode from which a battle was started. Called when the battle is over.</summary>
    public void ReturnToMode(ChapterType type)
    {
        if (type <= ChapterType.CHAPTER_TYPE_NORMAL)
            return;

        if (s_onTheMap.Contains(type))
        {
            GameMainUIController.GoToPage(GameMainButton.BtnJiangHu);
            return;
        }

        GameMainUIController.GoToPage(GameMainButton.BtnPlay, MainActivityConfigMgr.Instance.ChapterTypeGetTableType(type));
        if (type == ChapterType.CHAPTER_TYPE_ROYAL_BATTLE_CHATELAIN)
            type = ChapterType.CHAPTER_TYPE_ROYAL_BATTLE;

        if (type == ChapterType.CHAPTER_TYPE_MINI_GAME_1)
            ChannelMiniGameEntrySys.Instance.LevelBattleMiniGameShow();
        else if (MainActivityConfigMgr.Instance.GetChallengeActivityCfg(type) is { } mode)
            OpenMode((FuncType)mode.ChallengeID);
    }

    public ModeTime GetModeTime(FuncType func) => FindMode(func)?.Time?.Invoke() ?? new(IsOn: true, Seconds: 0);

    /// <summary>Whether the mode has a red dot. Also evaluated while the mode is locked, unless it checks that itself.</summary>
    public bool IsActRed(FuncType challengeAct) =>
        DataCenterSys.Instance.m_curPlayerData is not null && m_modes.GetValueOrDefault(challengeAct)?.IsRed?.Invoke() == true;

    /// <summary>Whether any mode has a red dot.</summary>
    public bool IsAllActRed() => MainActivityConfigMgr.Instance.GetChallengActivityCfgsList().Exists(IsRed);

    /// <summary>Whether any mode on this tab has a red dot.</summary>
    public bool IsAllActRed(ChallengeTableType type) => MainActivityConfigMgr.Instance.GetChallengActivityCfgsList(type).Exists(IsRed);

    /// <summary>Whether the mode's entry has to show its speech bubble now. True only once for each.</summary>
    public bool GetItemShowTip(FuncType funType) => m_pendingTips.Remove((uint)funType);

    /// <summary>Returns the modes whose speech bubble is due, and counts the login for all that could show one.</summary>
    public Queue<ChallengeActivityCfg> GetShowPlayTips()
    {
        var due = MainActivityConfigMgr.Instance.GetChallengActivityCfgsList()
            .FindAll(cfg => cfg.ShpwTips == 1 && CanShowTip((FuncType)cfg.ChallengeID) && CountTip(cfg));
        m_pendingTips.UnionWith(due.Select(static cfg => cfg.ChallengeID));
        return new(due);
    }

    /// <summary>
    /// Counts the day's logins for this mode. Returns true if its speech bubble is due: from the day's second login up to the number in the table.
    /// </summary>
    public bool CountTip(ChallengeActivityCfg cfg)
    {
        if (!m_countedTips.Add(cfg.ChallengeID))
            return false;

        var now = TimeUtil.GetServerSeconds();
        if (TimeUtil.GetSpanDay(Save.LastPopUpPlayTipsTime, now, offsetZeroSecond: 0) > 0)
            Save.PopPlayTipsNumDic.Clear();

        var key = $"{ActorSaveData.PopPlayTips}{cfg.ChallengeID}";
        var count = Save.PopPlayTipsNumDic.GetValueOrDefault(key);
        Save.PopPlayTipsNumDic[key] = count + 1;
        Save.LastPopUpPlayTipsTime = now;
        Save.Save();
        return count > 0 && count < cfg.PopUpNum;
    }

    private bool CanShowTip(FuncType func) => FindMode(func)?.CanShowTip?.Invoke() == true && GetModeTime(func) is { IsOn: true, Seconds: > 0 };

    private bool IsRed(ChallengeActivityCfg cfg) => IsActRed((FuncType)cfg.ChallengeID);

    private PlayMode? FindMode(FuncType func) =>
        DataCenterSys.Instance.m_curPlayerData is not null && FuncOpenMgr.Instance.CheckFuncOpen(func) ? m_modes.GetValueOrDefault(func) : null;
}
