/*
 * Keeps two positions in step: m_curSelectIdx, the selected chapter, and the carousel's own index,
 * the card in the middle. The carousel reports to OnTurned, which redraws if both agree; otherwise
 * it sends the carousel back, passes the new index to SelectChapter by way of TeamLeaving, or does
 * both. SelectChapter adopts the index and reports the level to the server. InitUI and the chapter
 * event go the other way: they set the index first and then centre its card. Refresh derives the
 * whole foot and the red dots from the index and the team's state.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the underworld trial: a carousel of its bosses, and the team for the selected one. In a team the captain selects.</summary>
public sealed class ExperienceHellUI : FullScreenUI
{
    /// <summary>Height of the foot with a team and without one.</summary>
    private const float c_foot = 550, c_shortFoot = 320;

    private readonly List<ChapterConfig> m_listChapterConfig = LevelCfgMgr.Instance.GetChaptersByType((int)ChapterType.CHAPTER_TYPE_TEAM_BOSS);
    [Child] private ChapterCarousel m_carousel;
    [Child] private RewardRow m_rewards;
    [Child("m_btnFirstPass/m_goRedPoint")] private SceneObject m_goFirstRedDot;
    private SceneObject m_goTeammate, m_goRewardInfo;
    private Transform m_itemMakeTeam, m_tfWays;
    private RectTransform m_goFoot;
    private ZorText m_textLockTips, m_textCostStma;
    private Button m_btnFight, m_btnFirstPass, m_btnRank, m_btnChat, m_btnRule, m_btnUrge, m_btnLeave;
    private int m_curSelectIdx;

    protected override TopDisplayItemType[] Money => [TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA, .. base.Money];

    private static TeamSys Team => TeamSys.Instance;

    /// <summary>Null on the card behind the last chapter.</summary>
    private ChapterConfig? Chapter => m_listChapterConfig.ElementAtOrDefault(m_curSelectIdx);

    /// <summary>
    /// 0 on the card behind the last chapter, which Refresh has to allow for when it compares ids.
    /// </summary>
    private int FirstLevelId => (int)(LevelCfgMgr.Instance.GetLevelBaseCfgByChapterID(Chapter?.ChapterID ?? 0)?.LevelID ?? 0);

    /// <summary>The level to fight; null in a locked chapter.</summary>
    private LevelBaseConfig? Level => GetNextLevel(Chapter);

    public override bool IsFixedUI() => true;

    public void InitUI(uint levelId)
    {
        ShowChapterOf(levelId);
        // Only the leader's choice counts for the server, and a locked chapter offers no level to
        // send.
        if (Team.IsLeading && Level is { } level)
            TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(level.LevelID, levelDiffcult: 1);
    }

    protected override void BindMemberProperty()
    {
        CreateWidgetByType<LevelPageMakeTeamUI>(m_itemMakeTeam).SetSeatCount(ExperiencHellDataMgr.Instance.TeamBossPlayerNum);
        m_btnFight.Clicked.Add(OnClickEnterBtn);
        m_btnFirstPass.Clicked.Add(() => UISys.Mgr.ShowWindowAsync<FirstPassLevelUI>(window => window.Init(FirstLevelId)));
        m_btnRank.Clicked.Add(() =>
        {
            // A locked chapter has no level to fight, so its first level picks the leaderboard. If
            // that has none either, the fallback board opens.
            var board = RankConfigMgr.Instance.ByLevelGetMultiPlayerRankcfg(Level?.LevelID ?? (uint)FirstLevelId);
            GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)(board?.RankID ?? (uint)CSRankIDCommonList.RANKID_TEAM_BOSS_BEGIN_NEW), canChangeType: true);
        });
        m_btnChat.Clicked.Add(static () => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL)));
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HELL_RULES));
        CreateWidget<TeamInviteButton>("m_invitations").Refresh();
        m_btnUrge.Clicked.Add(Team.UrgeCaptain);
        m_btnLeave.Clicked.Add(static () => TeamLeaving.AskToLeave());
        m_carousel.Turned = OnTurned;
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(Refresh, ITeamLogic_Event.OnTeamInfoChange, ITeamLogic_Event.OnFirstPassDataChange);
        // New level data can unlock chapters, so the cards themselves are shown anew, at the same
        // index, instead of only the foot.
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelDataChange, () => m_carousel.ShowChapters(m_listChapterConfig, m_curSelectIdx));
        AddUIEvent<uint, LevelDifficultType, ChapterType>(ILevelUI_Event.OnSelectChapter, (levelId, _, type) =>
        {
            if (type == ChapterType.CHAPTER_TYPE_TEAM_BOSS)
            {
                ShowChapterOf(levelId);
                return;
            }

            // Another mode was chosen, so this screen makes room for it.
            GameEvent.Get<ILevelUI>().OnClosePlayUI();
            Close();
        });
    }

    protected override void OnCreate()
    {
        // Counterpart of LeaveMode in OnDestroy.
        SelectChapterDataMgr.Instance.SetChapterType((int)ChapterType.CHAPTER_TYPE_TEAM_BOSS);
        m_rewards.ShowsCounts = false;
        // Index 0 is also the initial value of m_curSelectIdx, so both positions agree from the
        // start.
        m_carousel.ShowChapters(m_listChapterConfig, index: 0);
    }

    protected override void OnDestroy() => SelectChapterDataMgr.Instance.LeaveMode(ChapterType.CHAPTER_TYPE_TEAM_BOSS);

    /// <summary>
    /// The screen closes only when LeaveMode runs the callback.
    /// </summary>
    protected override void OnClickClose() => TeamLeaving.LeaveMode(Close);

    /// <summary>
    /// Null for a missing chapter is looked up as id 0. Without player data the result is null as
    /// well, which the callers treat as locked.
    /// </summary>
    private static LevelBaseConfig? GetNextLevel(ChapterConfig? chapter) =>
        DataCenterSys.Instance.m_curPlayerData?.LevelData.GetNextLevelCfg(chapter?.ChapterID ?? 0);

    private void ShowChapterOf(uint levelId)
    {
        // A level outside this trial gives -1, which becomes the first chapter.
        m_curSelectIdx = Math.Max(0, m_listChapterConfig.FindIndex(chapter => chapter == TeamLevel.ChapterOf(levelId)));
        // There is no Refresh here: the foot follows when the carousel reports this index to
        // OnTurned.
        m_carousel.CenterCard(m_curSelectIdx);
    }

    private void Refresh()
    {
        var chapter = Chapter;
        var level = Level;
        var first = FirstLevelId;
        var trial = ExperiencHellDataMgr.Instance;
        // The unlock hint is for a lone player. In a team the seats are shown instead, even in a
        // locked chapter.
        m_textLockTips.Text = level is null && !Team.IsInTeam() ? chapter?.UnlockDesc ?? "" : "";
        m_textCostStma.Text = $"x{level?.OpenConsumeTiLi}";
        m_goFoot.SceneObject.SetActive(chapter is not null || Team.IsInTeam());
        // The tall foot has room for the seats, so its condition must match the one for
        // m_itemMakeTeam below.
        m_goFoot.Height = level is not null || Team.IsInTeam() ? c_foot : c_shortFoot;
        m_goRewardInfo.SetActive(chapter is not null);
        if (chapter is not null)
            m_rewards.ShowRewards(LevelRewards.Of(chapter));

        m_tfWays.SceneObject.SetActive(level is not null);
        m_itemMakeTeam.SceneObject.SetActive(level is not null || Team.IsInTeam());
        m_btnFight.SceneObject.SetActive(level is not null && Team.IsLeading);
        m_goTeammate.SetActive(!Team.IsLeading);
        m_carousel.CanDrag = Team.IsLeading;
        // Behind the last chapter first is 0, and every level id would count as lying to the
        // right. The test for a chapter keeps both dots off there.
        m_carousel.ShowRedDots(
            trial.IsFirstPassAwardRed(id => chapter is not null && id < first), trial.IsFirstPassAwardRed(id => id > first && chapter is not null));
        m_goFirstRedDot.SetActive(trial.IsFirstPassAwardRed(id => id == first));
    }

    /// <summary>Handles a turn of the carousel. A locked chapter can only be viewed without a team, and only the captain can turn.</summary>
    private void OnTurned(int index)
    {
        // The carousel has arrived at the selection, for example after CenterCard, so only the
        // foot needs redrawing.
        if (index == m_curSelectIdx)
        {
            Refresh();
            return;
        }

        // Also false for the card behind the last chapter, where there is no chapter to look up.
        var canFight = GetNextLevel(m_listChapterConfig.ElementAtOrDefault(index)) is not null;

        // The carousel turns only once a member has agreed to leave his team.
        if (!Team.IsLeading || (Team.IsInTeam() && !canFight))
            m_carousel.CenterCard(m_curSelectIdx);

        // A captain with a team who turns to a locked chapter is only sent back. A member who
        // turns to an open one is sent back too, but SelectChapter follows if ChooseLevel runs it.
        // A lone player may select a locked chapter to look at it.
        if (canFight || !Team.IsInTeam())
            TeamLeaving.ChooseLevel(() => SelectChapter(index));
    }

    private void SelectChapter(int index)
    {
        // Must be set before CenterCard: OnTurned then finds both positions equal and redraws,
        // instead of taking the movement for a new choice.
        m_curSelectIdx = index;
        if (m_carousel.Index == index)
            Refresh();
        else
            m_carousel.CenterCard(index);

        // A locked chapter or the last card is only looked at, so the server hears nothing.
        if (Level is not { } level)
            return;

        TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(level.LevelID, levelDiffcult: 1);
        if (!Team.IsInTeam())
            TeamLeaving.WithdrawTeamCard(wasInTeam: false);
    }

    private void OnClickEnterBtn()
    {
        // Comes first, so that a click during matching neither sounds nor checks the cost.
        if (PvpSys.Instance.RefuseWhileMatching())
            return;

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClickBattleStart);
        if (Level is not { } level || !Cost.Money(CurrencyType.CURRENCY_STMA, level.OpenConsumeTiLi).Check())
            return;

        // A team or a switched-off warning skips the question. Otherwise the warning window
        // receives the level id and sends the start request when confirmed.
        var isSure = Team.IsInTeam() || ClientSaveData.Instance.GetSaveData<ActorSaveData>().SkipHellTips != 0;
        if (isSure)
            LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, levelDiffclut: 1);
        else
            UISys.Mgr.ShowWindowAsync<ExperienceHellTipsUI>(window => window.InitselectLevelID((int)level.LevelID));
    }
}
