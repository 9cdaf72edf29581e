/*
 * Shows the chapter at m_curSelectIdx. The chapter, its first level and the level to fight are
 * looked up from that index on each read, so after a change of the index a Refresh is enough.
 * InitUI, the chapter event and Turn change it. Turn serves the arrows and the swipe: it lets
 * TeamParting decide first, then redraws and reports the new level to the server, whereas the
 * chapter event only redraws. The fight button starts the level directly or, for a lone player,
 * through a warning window.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The trial's bosses, one at a time, and the team that gathers for the one in view. Its captain chooses.</summary>
public sealed class ExperienceHellUI : UIWindow
{
    private const int c_staminaAndMoney = 28;
    private const float c_swipe = 40;

    private readonly List<ChapterConfig> m_listChapterConfig = LevelCfgMgr.Instance.GetChaptersByType((int)ChapterType.CHAPTER_TYPE_TEAM_BOSS);
    [Child] private CurrencyDisplayBlock m_purse;
    [Child] private RewardRow m_rewards;
    [Child("m_btnFirstPass/m_goRedPoint")] private SceneObject m_goFirstRedDot;
    [Child("m_btnLeft/m_goRedDot")] private SceneObject m_goLeftRedDot;
    [Child("m_btnRight/m_goRedDot")] private SceneObject m_goRightRedDot;
    private SceneObject m_goTeammate, m_goLock;
    private Transform m_itemMakeTeam;
    private Image m_imgBoss;
    private ZorText m_textName, m_textDesc, m_textCostStma;
    private Button m_btnBack, m_btnLeft, m_btnRight, m_btnFight, m_btnFirstPass, m_btnRank, m_btnChat, m_btnRule, m_btnUrge, m_btnLeave;
    /// <summary>
    /// Position in m_listChapterConfig. Turn and ShowChapterOf keep it in range, so Chapter is null
    /// only if that list is empty.
    /// </summary>
    private int m_curSelectIdx;
    private float m_dragStart;

    public override bool IsFullScreen => true;

    private static TeamSys Team => TeamSys.Instance;

    private ChapterConfig? Chapter => m_listChapterConfig.ElementAtOrDefault(m_curSelectIdx);

    /// <summary>
    /// 0 if there is no chapter or no level in it. Refresh compares award levels with this id.
    /// </summary>
    private int FirstLevelId => (int)(LevelCfgMgr.Instance.GetLevelBaseCfgByChapterID(Chapter?.ChapterID ?? 0)?.LevelID ?? 0);

    /// <summary>None in a chapter that is closed.</summary>
    private LevelBaseConfig? Level => NextLevelOf(m_curSelectIdx);

    public void InitUI(uint levelId)
    {
        ShowChapterOf(levelId);
        // Only the leader reports a choice, and a closed chapter has no level to report.
        if (Team.IsLeading && Level is { } level) TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(level.LevelID, 1);
    }

    protected override void BindMemberProperty()
    {
        m_purse.SetShowType(c_staminaAndMoney);
        CreateWidgetByType<LevelPageMakeTeamUI>(m_itemMakeTeam).SetSeatCount(ExperiencHellDataMgr.Instance.TeamBossPlayerNum);
        // Close is handed over, not called: the window stays open until LeaveMode runs it.
        m_btnBack.Clicked.Add(() => TeamParting.LeaveMode(Close));
        m_btnLeft.Clicked.Add(() => Turn(-1));
        m_btnRight.Clicked.Add(() => Turn(1));
        m_btnFight.Clicked.Add(OnClickEnterBtn);
        m_btnFirstPass.Clicked.Add(() => UISys.Mgr.ShowWindowAsync<FirstPassLevelUI>(window => window.Init(FirstLevelId)));
        // A level without a leaderboard of its own opens the one named as the fallback.
        m_btnRank.Clicked.Add(() => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI(
            (int)(RankConfigMgr.Instance.ByLevelGetMultiPlayerRankcfg((uint)FirstLevelId)?.RankID ?? (uint)CSRankIDCommonList.RANKID_TEAM_BOSS_BEGIN_NEW), true));
        m_btnChat.Clicked.Add(static () => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL)));
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.LabelId21180091));
        CreateWidget<TeamInviteButton>("m_invitations").Refresh();
        m_btnUrge.Clicked.Add(Team.Urge);
        m_btnLeave.Clicked.Add(static () => TeamParting.AskToLeave());
        var swipe = m_imgBoss.SceneObject.GetOrAdd<UIDragListener>();
        swipe.OnBeginDragAction = pointer => m_dragStart = pointer.Position.X;
        // Dragging 95 to the left gives 95 / 40 = 2.375, cut to 2, whose sign is 1: one chapter
        // forward, however long the swipe. Less than 40 is cut to 0, which Turn ignores.
        swipe.OnEndDragAction = pointer => Turn(Math.Sign((int)((m_dragStart - pointer.Position.X) / c_swipe)));
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(Refresh, ITeamLogic_Event.OnTeamInfoChange, ITeamLogic_Event.OnFirstPassDataChange, IActorLogicEvent_Event.OnMainPlayerLevelDataChange);
        // The selection of a chapter of another type means that this mode is left, so the window
        // closes.
        AddUIEvent<uint, LevelDifficultType, ChapterType>(ILevelUI_Event.OnSelectChapter, (levelId, _, type) =>
        {
            if (type == ChapterType.CHAPTER_TYPE_TEAM_BOSS) ShowChapterOf(levelId);
            else Close();
        });
    }

    protected override void OnCreate() => Refresh();

    protected override void OnDestroy() => SelectChapterDataMgr.Instance.LeaveMode(ChapterType.CHAPTER_TYPE_TEAM_BOSS);

    private LevelBaseConfig? NextLevelOf(int index) => DataCenterSys.Instance.m_curPlayerData?.LevelData.GetNextLevelCfg(m_listChapterConfig.ElementAtOrDefault(index)?.ChapterID ?? 0);

    private void ShowChapterOf(uint levelId)
    {
        // FindIndex gives -1 for a level outside this trial, which becomes the first chapter.
        m_curSelectIdx = Math.Max(0, m_listChapterConfig.FindIndex(chapter => chapter == TeamLevel.ChapterOf(levelId)));
        Refresh();
    }

    private void Refresh()
    {
        if (Chapter is not { } chapter) return;
        var (level, first, trial) = (Level, FirstLevelId, ExperiencHellDataMgr.Instance);
        UICommonCfg.SetSprite(m_imgBoss, MapBlock.PickForPackage(chapter.IconName));
        UISpriteHelper.Instance.SetGray(m_imgBoss, level is null);
        (m_textName.Text, m_textDesc.Text) = (chapter.Name, level is null ? $"<color=#b33a2b>{chapter.UnlockDesc}</color>" : chapter.Desc);
        // In a closed chapter level is null and the text is just "x".
        m_textCostStma.Text = $"x{level?.OpenConsumeTiLi}";
        m_rewards.ShowRewards(LevelRewards.Of(chapter));
        m_goLock.SetActive(level is null);
        // A team keeps its seats in view even if the chapter is closed to this player.
        m_itemMakeTeam.SceneObject.SetActive(level is not null || Team.IsInTeam());
        m_btnFight.SceneObject.SetActive(level is not null && Team.IsLeading);
        m_goTeammate.SetActive(!Team.IsLeading);
        m_btnLeft.SceneObject.SetActive(m_curSelectIdx > 0);
        m_btnRight.SceneObject.SetActive(m_curSelectIdx < m_listChapterConfig.Count - 1);
        m_goFirstRedDot.SetActive(trial.IsFirstPassAwardRed(id => id == first));
        // The arrows' dots compare level ids, not list positions, so they point the right way only
        // as long as ids rise along the chapter list.
        m_goLeftRedDot.SetActive(trial.IsFirstPassAwardRed(id => id < first));
        m_goRightRedDot.SetActive(trial.IsFirstPassAwardRed(id => id > first));
    }

    /// <summary>A closed chapter can be looked at, but not chosen.</summary>
    private void Turn(int step)
    {
        var index = m_curSelectIdx + step;
        if (step == 0 || index < 0 || index >= m_listChapterConfig.Count) return;
        // Go runs only when ChooseLevel calls it. Until then the index and the view stay
        // unchanged, and the target is kept in the captured variable.
        TeamParting.ChooseLevel(Go);

        void Go()
        {
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundSlideChapter);
            m_curSelectIdx = index;
            Refresh();
            // A closed chapter is now in view, but the server is not told.
            if (Level is not { } level) return;
            TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(level.LevelID, 1);
            if (!Team.IsInTeam()) TeamParting.TakeCardBack(isTeam: false);
        }
    }

    private void OnClickEnterBtn()
    {
        // The checks come before the sound, so a refused click does not sound like a start.
        if (PvpSys.Instance.RefuseWhileMatching()) return;
        if (Level is not { } level || !Cost.Money(CurrencyType.CURRENCY_STMA, level.OpenConsumeTiLi).Check()) return;
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClickBattleStart);
        // In a team, or once the warning has been switched off, the fight starts at once.
        // Otherwise the warning window gets the level and sends the request itself.
        if (Team.IsInTeam() || ClientSaveData.Instance.GetSaveData<ActorSaveData>().SkipHellTips != 0) LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, 1);
        else UISys.Mgr.ShowWindowAsync<ExperienceHellTipsUI>(window => window.InitselectLevelID((int)level.LevelID));
    }
}
