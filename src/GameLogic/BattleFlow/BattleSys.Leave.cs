using BattleCore;
using net;
using ResDef;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Ends battles and returns to the home screen.</summary>
public sealed partial class BattleSys
{
    private GameTimer? m_battleEndTimer;

    /// <summary>The end was requested, and its delay is running.</summary>
    public bool IsEnding => !GameTimer.IsNull(m_battleEndTimer);

    /// <summary>Ends the running battle and requests its result from the server.</summary>
    /// <param name="reason">Tells a mini game whether it was won. The server gets the result of the simulation instead.</param>
    public void StopBattle(BattleEndReason reason)
    {
        if (IsWithoutServer)
            BattleCoreSys.Instance.SaveRecordIfWanted();

        if (IsClientOnly && IsMiniGameBattleLevel())
        {
            var isWon = reason == BattleEndReason.Reason_KillAllMonster;
            m_levelMgr.Status = LevelStatus.StatusWaitExitHome;
            GameEvent.Get<IBattleUI>().CloseAllBattleUI(leaveBattle: false);
            GameEvent.Get<IChannelMiniGameLogic>().OnMiniGameOver(isWon);
            GameEvent.Get<IChannelMiniGameUI>().ShowMiniGameResult(isWon, () => LeaveBattle(jumpMain: true), null, null);
            return;
        }

        if (IsWithoutServer)
        {
            LeaveBattle(jumpMain: true);
            GameEvent.Get<IBattleUI>().CloseReliveUI();
            return;
        }

        if (LevelNetMsgMgr.Instance.FinLevelReq() is { } request)
            m_levelMgr.SetWaitFinLevelReq(request);
        else
            OnFinLevelFailed(result: null);

        RelayMgr.Reset();
    }

    /// <summary>Ends the battle after a delay in which dropped items fly to the player. Only the first call counts.</summary>
    public void StopBattleDelayTime(BattleEndReason reason)
    {
        if (IsEnding)
            return;

        CollectItemMgr.Instance.StartCollectItemEndAnim();
        var seconds = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.BattleEndTime);
        m_battleEndTimer = GameTimerMgr.Instance.CreateOnceTimer(nameof(StopBattleDelayTime), seconds, () =>
        {
            // The player's team may have won meanwhile.
            if (!IsSubmitted)
                StopBattle(reason);
        });
    }

    /// <param name="result">The server's refusal; null when the request couldn't be sent.</param>
    public void OnFinLevelFailed(ProtoResult? result)
    {
        if (!IsInBattle() || IsExitingHome)
            return;

        if (result is not null)
            UISys.Mgr.ShowTipMsg(result);

        BackToHome();
    }

    /// <summary>Leaves the battle for the home screen. Does nothing outside battles.</summary>
    public void BackToHome()
    {
        if (IsInBattle())
            LeaveBattle(jumpMain: true);
    }

    /// <param name="jumpMain">Opens the home screen. False at a logout or when another battle follows.</param>
    public void LeaveBattle(bool jumpMain)
    {
        DLogger.Note("[Battle]LeaveBattle. levelId:{0}", m_curLevelCfg?.LevelID ?? 0);
        var chapter = LevelCfgMgr.Instance.GetChapterCfg(m_curLevelCfg?.ChapterID ?? 0);
        ResetSpeed();
        BattleCoreSys.Instance.DestroyBattle();
        m_levelMgr.LeaveLevel();
        RelayMgr.Reset();
        BattleGms.Clear();
        GameEvent.Get<IBattleUI>().CloseBattleResultUI();
        GameEvent.Get<IBattleUI>().CloseAllBattleUI(leaveBattle: true);
        ClearBattleBaseState();
        BattleCorePreCache.Clear();
        ClearSysMemory();
        if (jumpMain)
            ReturnToMainUI(chapter);

        m_currLevelID = 0;
        CurWorBossLevelTime = 0;
        m_listRunData.Clear();
        m_clearType = RunDataClearType.Leave;
        IsAutoSelec = false;
        IsQuickSelecPanel = false;
        HasTeammate = false;
        DEngineUtil.SetFrameRate(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OutBattleFrameRate));
        GameEvent.Get<IBattleLogic>().OnLeaveBattle();
        StopLoading(); // of the battle, if it hasn't begun yet
        DEventLogReport.UpdateMapId("");
        GameTimerMgr.Instance.DestroyTimer(ref m_battleEndTimer);
    }

    /// <summary>Unloads the assets of the battle and of the windows before it, before the loading screen opens.</summary>
    private static void ClearSysMemory()
    {
        DResources.FreeCacheAndPool();
        DResources.UnloadUnusedAb(unloadNeverExpireAb: true);
        ZorUtil.CollectGC();
        DResources.UnloadUnusedAssets();
        DResources.SetPoolCacheFreeEnable(false); // browsers switch it on for the battle
    }

    /// <summary>Opens the home screen behind the loading screen, after a battle or a mini game that has closed it.</summary>
    /// <param name="chapter">The chapter whose window opens again.</param>
    public static void ReturnToMainUI(ChapterConfig? chapter = null) => GameEvent.Get<ICommUI>().ShowLoadingUI(() =>
    {
        ShowProgress(30, TextDefine.ID_TIPS_LOADING_GO_MAIN);
        GameEvent.Get<ICommUI>().ShowGameMainUI(() =>
        {
            GameEvent.Get<ICommUI>().UpdateLoadingUIProgress(100, 100);
            GuideSys.Instance.GuideOverFirstOpenMainUI();
            if (chapter is not null)
                MainActivityDataMgr.Instance.ReturnToMode((ChapterType)chapter.ChapterType);

            GameEvent.Get<ICommUI>().OnLoadFinish();
        });
    });
}
