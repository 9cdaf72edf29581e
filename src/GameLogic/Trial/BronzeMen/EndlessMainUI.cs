/*
 * Draws the main window from EndlessDataMgr and the stored leaderboard, and starts runs and
 * sweeps. OnCreate shows what is already known and then requests the top places, whose arrival
 * redraws the podium. New challenge data and purchases redraw the rest through RefreshInfo. The
 * fight button passes several checks before StartRun tells the server where to begin and starts
 * the level.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the endless challenge: the three best players, the rewards of the waves, and the buttons for a run or a sweep.</summary>
public sealed class EndlessMainUI : FullScreenUI
{
    private const CSRankIDCommonList c_board = CSRankIDCommonList.RANKID_PLAYER_WUJING;
    /// <summary>Where a run begins, as the server numbers it: at the saved wave, or at one that suits the hero's power.</summary>
    private const byte c_fromRecord = 1, c_byPower = 2;

    /// <summary>Number of rewards that the list first shows before the next one: the player may still have to claim them.</summary>
    private const int c_shownBeforeNext = 3;

    /// <summary>
    /// Holds only the waves that have a reward, so an index in this list is not a wave number.
    /// </summary>
    private readonly List<TongRenBaseConfig> m_rewardWaves = TongRenZhenCfgMgr.Instance.GetAllBaseCfg().FindAll(static row => row.WaveBootyID != 0);
    [Child] private EndlessTopThreeItem m_first, m_second, m_third;
    [Child] private RewardRow m_rewards;
    [Child] private UILoopListViewWidget<EndlessStageReward> m_stages;
    [Child("m_btnSweep/m_goRedPoint")] private SceneObject m_goSweepRed;
    private ZorText m_textMyTop, m_textMyTodayTop, m_textLeftCnt, m_textSweepLock;
    private Button m_btnRank, m_btnAward, m_btnRule, m_btnFight, m_btnBuyFightCnt, m_btnSweep;

    protected override TopDisplayItemType[] Money => [TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA, .. base.Money];

    private static EndlessDataMgr Endless => EndlessDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnRank.Clicked.Add(static () => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)c_board, canChangeType: true));
        m_btnAward.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<EndlessAwardUI>());
        m_btnRule.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowXiangYangRuleUI());
        m_btnFight.Clicked.Add(OnClickFightBtn);
        m_btnBuyFightCnt.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<EndlessBuyCountUI>());
        m_btnSweep.Clicked.Add(OnClickSweepBtn);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IXiangYangUI_Event.OnNotifyWuJingData, RefreshInfo);
        AddUIEvent(IBattleUI_Event.RefreshBuyEndlessCount, RefreshInfo);
        // The event also reports other leaderboards, which must not redraw the podium.
        AddUIEvent<uint>(IPlayerRankUI_Event.OnPlayerRankChangedByType, type =>
        {
            if (type == (uint)c_board)
                RefreshTopThree();
        });
    }

    protected override void OnCreate()
    {
        m_rewards.ShowsCounts = false;
        if (LevelCfgMgr.Instance.GetChapterCfg(LevelCfgMgr.Instance.XYChapterID) is { } chapter)
            m_rewards.ShowRewards(LevelRewards.Of(chapter));

        ShowTopThree();
        RefreshInfo();
        // Needs the rows that RefreshInfo has just set. With rewards at waves 10, 20, 30 and so on
        // and a best wave of 50, the index found is 4, and the list moves to row 1, which leaves
        // three earlier rewards in view.
        m_stages.LoopRectView.MoveTo(m_rewardWaves.FindIndex(static row => row.WaveID >= Endless.Data.HistoryBestWave) - c_shownBeforeNext);
        // Until the client has entered, no request is sent, and the podium keeps the stored data.
        if (GameClient.Instance.IsEntered)
            PlayerRankNetMgr.Instance.PlayerRankReq(c_board, RankPodium.Places);
    }

    /// <summary>Ignores the reply while the window of rewards is open: that requests a shorter list, for the player's own rank.</summary>
    private void RefreshTopThree()
    {
        if (!UISys.Mgr.CheckWindowValid<EndlessAwardUI>())
            ShowTopThree();
    }

    private void ShowTopThree()
    {
        // The list may hold fewer than three players: a missing place gives null, which the item
        // shows as vacant.
        var best = PlayerRankDataMgr.Instance.GetCurTypeRankList(c_board);
        m_first.Init(best.ElementAtOrDefault(0), 1);
        m_second.Init(best.ElementAtOrDefault(1), 2);
        m_third.Init(best.ElementAtOrDefault(2), 3);
    }

    private void RefreshInfo()
    {
        m_textMyTop.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_HISTORY, Endless.Data.HistoryBestWave);
        m_textMyTodayTop.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_TODAY, Endless.Data.DailyBestWave);
        m_textLeftCnt.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_RESIDUE, Endless.TriesLeft);
        m_textSweepLock.Text = Endless.EndLessSweepUnlock() ? "" : G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_OPEN, EndlessDataMgr.GetUnlockSweepCount());
        // Gray only signals the lock. OnClickSweepBtn tests it again and answers with the wave
        // that is needed.
        UISpriteHelper.Instance.SetGray(m_btnSweep.SceneObject, !Endless.EndLessSweepUnlock());
        m_goSweepRed.SetActive(Endless.EndLessSweepIsRed());
        // Each row also gets the next wave with a reward, to measure the progress between the two;
        // the last row gets null.
        m_stages.SetItems(m_rewardWaves.Count, (item, index) => item.RefreshUI(m_rewardWaves[index], m_rewardWaves.ElementAtOrDefault(index + 1)));
    }

    private static void OnClickFightBtn()
    {
        if (PvpSys.Instance.RefuseWhileMatching())
            return;

        // Without a try, the purchase window takes the place of the run. Buying doesn't start one:
        // the player has to tap the button again.
        if (Endless.TriesLeft < 1)
        {
            UISys.Mgr.ShowWindowAsync<EndlessBuyCountUI>();
            return;
        }

        var record = Endless.Data.RecordWave;
        // Missing player data counts as a power of 0.
        var jump = Endless.GetCurCanJumpWave((uint)(DataCenterSys.Instance.m_curPlayerData?.FightVal ?? 0));
        // The player is asked only if there is a saved wave and the hero's power allows a later
        // one. Saved wave 30 and jump wave 45 lead to the question; 30 and 30, or no saved wave,
        // start from the record at once.
        if (record == 0 || record >= jump)
        {
            StartRun(c_fromRecord);
            return;
        }

        var question = new ButtonTipTitleConfirmUIParam { m_title = G.R(TextDefine.ID_LABEL_COMM_TIP) };
        question.m_content = G.R(TextDefine.ID_LABEL_ENDLESS_JUMP_AHEAD);
        // Both answers start a run and differ only in where it begins.
        question.SetButtonInfo(0, G.R(TextDefine.ID_BTN_ENDLESS_RESUME), null, static () => StartRun(c_fromRecord));
        question.SetButtonInfo(1, G.R(TextDefine.ID_BTN_ENDLESS_JUMP_AHEAD), null, static () => StartRun(c_byPower));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    private static void StartRun(byte how)
    {
        // Without a level for the chapter, nothing is sent.
        if (EndlessDataMgr.Level is not { } level)
            return;

        // The level start is handed over as a callback, so that the choice of the first wave goes
        // ahead of it. In the other order, the run would start before the server knows the choice.
        LevelNetMsgMgr.Instance.WuJingSetBeginWaveTypeReq(how, () => LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, levelDiffclut: 1));
    }

    private static void OnClickSweepBtn()
    {
        // Tests only the lock; the window that opens deals with a lack of tries itself.
        if (Endless.EndLessSweepUnlock())
            UISys.Mgr.ShowWindowAsync<EndlessSweepHintUI>();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ENDLESS_SWEEP_FROM_WAVE, EndlessDataMgr.GetUnlockSweepCount());
    }
}
