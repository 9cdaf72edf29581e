using net;
using ResDef;

namespace Q9Game;

/// <summary>Whether a new player must still play the channel's mini-game before the main game.</summary>
public enum MiniGameStatus
{
    /// <summary>The server hasn't sent the player's progress yet.</summary>
    wait,
    run,
    end,
}

/// <summary>Starts a stage of the channel's mini-games when the server allows it, and reports its result.</summary>
public sealed class ChannelMiniGameEntrySys : BaseLogicSys<ChannelMiniGameEntrySys>
{
    private MiniGameStage? m_stage;
    private bool m_isGuideGame, m_isRepeatWanted, m_isBattleWon;

    /// <summary>A stage was passed, but the server hasn't sent the new progress yet.</summary>
    private bool m_awaitsProgress;

    public bool IsInMiniGame { get; private set; }

    /// <summary>Whether the player reviews the game for the app that it runs in. Such a reviewer sees only the mini-game until he has passed it.</summary>
    public bool IsAudited => DataCenterSys.Instance.DirMgr.LoginWorld is { IsWebGLPingShen: true } && IsMiniGameStatus() != MiniGameStatus.end;

    private static ChannelMiniGameEntryDataMgr Data => ChannelMiniGameEntryDataMgr.Instance;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    private static bool HasGuide => !MiniGameAuthDefine.IsFromAd && Data.Channel is { IsMiniGameGuideOn: 1 } && Player is { IsMinGameActOn: true };

    /// <summary>Registers the listeners for the end of each kind of mini-game.</summary>
    public void ListenToGameEnds()
    {
        GameEvent.AddListener<bool, bool>(IJieMiUI_Event.JiMiGameOver, OnWindowGameOver);
        GameEvent.AddListener<bool, bool>(IJieMiUI_Event.TowerGameOver, OnWindowGameOver);
        GameEvent.AddListener<bool>(IChannelMiniGameLogic_Event.OnMiniGameOver, isWon => m_isBattleWon = isWon);
        GameEvent.AddListener(IChannelMiniGameUI_Event.RefreshMiniGameUIData, () => m_awaitsProgress = false);
        GameEvent.AddListener(IBattleLogic_Event.OnLeaveBattle, () =>
        {
            if (m_stage?.Type == (uint)ChannelMiniGameType.CM_GAME_TYPE_ZD)
                OnGameEnd(m_isBattleWon);
        });
    }

    public override void OnRoleLogout()
    {
        m_stage = null;
        IsInMiniGame = false;
        m_isGuideGame = false;
        m_isRepeatWanted = false;
        m_awaitsProgress = false;
    }

    public bool IsJumpStage() => m_stage is { CanJump: true };

    /// <summary>Returns whether a new player must still play the mini-game. If he has passed it, each call reports that to the channel.</summary>
    public MiniGameStatus IsMiniGameStatus()
    {
        if (Data.Channel is null || Player is { IsMinGameActOn: false })
            return MiniGameStatus.end;

        if (!Data.HasProgress || m_awaitsProgress)
            return MiniGameStatus.wait;

        return HasGuide && !Data.CheckIsCurPassMaxStage() && Player!.Level <= ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MiniGameMinRoleLevel)
            ? MiniGameStatus.run
            : MiniGameStatus.end;
    }

    public void ShowMiniGameUI()
    {
        if (Data.Channel is { IsOpenGameSet: 1 } channel)
            GameEvent.Get<IChannelMiniGameUI>().ShowMiniGameListUI(channel.GameSetType);
        else
            GameEvent.Get<IChannelMiniGameUI>().ShowChannelMiniGameMainUI();
    }

    /// <summary>Opens the mini-game's windows again after its battle.</summary>
    public void LevelBattleMiniGameShow()
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_COMM_MINI_GAME_BTN)
            || !ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_CREATE_ROLE_MINI_GAME))
        {
            return;
        }

        if (Data.ChosenType != 0)
            ShowMiniGameUI();

        GameEvent.Get<IChannelMiniGameUI>().ShowChannelMiniGameMainUI();
    }

    /// <summary>Starts the first stage for a new player. Returns false if he begins with the story instead.</summary>
    public bool GoToGuideGame()
    {
        if (!HasGuide || Data.GetStages(1) is not [var first, ..])
            return false;

        m_isGuideGame = true;
        EnterStage(new(Data.CurType, Chapter: 1, Stage: 1, first.Entrance.param, CanJump: false));
        return true;
    }

    public void EnterCurMiniGameLevel(CSMiniGameStageCfg stage) =>
        EnterStage(new(stage.MiniGameType, stage.ChapterID, stage.Stage, stage.Entrance.param, stage.CanJump == 1));

    /// <summary>Starts the last stage again. If its game is still running, it starts once the result was reported.</summary>
    public void RepeatEnterCurMiniGameLevel()
    {
        if (IsInMiniGame)
            m_isRepeatWanted = true;
        else if (m_stage is not null)
            EnterStage(m_stage);
    }

    public void OnGameEnd(bool isSuccess)
    {
        if (!IsInMiniGame)
            return;

        if (m_isGuideGame)
            GuideSys.Instance.PassGuide();

        var isRepeated = m_isRepeatWanted;
        IsInMiniGame = false;
        m_isGuideGame = false;
        m_isRepeatWanted = false;
        m_awaitsProgress = isSuccess;
        ChannelMiniGameNetMgr.Instance.FinMiniGameStageReq(m_stage!, isSuccess, () => m_awaitsProgress = false);
        if (isRepeated)
            EnterStage(m_stage!);
    }

    private static Action? GetLauncher(MiniGameStage stage) => (ChannelMiniGameType)stage.Type switch
    {
        ChannelMiniGameType.CM_GAME_TYPE_ZD => () => BattleSys.Instance.StartBattleClient((uint)stage.Param),
        ChannelMiniGameType.CM_GAME_TYPE_SGJM => () => GameEvent.Get<IJieMiUI>().ShowJieMiUI((uint)stage.Param),
        ChannelMiniGameType.CM_GAME_TYPE_TL => () => GameEvent.Get<IJieMiUI>().ShowTowerUI((uint)stage.Param),
        _ => null,
    };

    private void EnterStage(MiniGameStage stage)
    {
        if (IsInMiniGame)
            return;

        ChannelMiniGameNetMgr.Instance.StartMiniGameStageReq(stage, () =>
        {
            if (IsInMiniGame)
                return;

            if (GetLauncher(stage) is not { } launch)
            {
                ContinueWithoutGame();
                return;
            }

            m_stage = stage;
            IsInMiniGame = true;
            m_isBattleWon = false;
            launch();
            // A new player's game starts behind the login's loading screen, which nothing else would close.
            if (m_isGuideGame && !BattleSys.Instance.IsInBattle())
                GameEvent.Get<ICommUI>().OnLoadFinish();
        }, ContinueWithoutGame);
    }

    /// <summary>Goes on when a game can't start. A new player begins the story instead, because the login's loading screen waits for a first battle.</summary>
    private void ContinueWithoutGame()
    {
        if (m_isGuideGame)
        {
            m_isGuideGame = false;
            GuideSys.Instance.GotoGuideChapter();
        }
        else if (!UISys.Mgr.CheckWindowValid<GameMainUI>())
        {
            // A new player has repeated his game, and it can't start: its window is closed, and the home screen was never opened.
            BattleSys.ReturnToMainUI();
        }
    }

    private void OnWindowGameOver(bool isSuccess, bool isRepeat)
    {
        if (!IsInMiniGame)
            return;

        OnGameEnd(isSuccess);
        // A new player who repeats his game hasn't seen the home screen yet, and doesn't see it in between.
        var isNewPlayerRepeating = isRepeat && !UISys.Mgr.CheckWindowValid<GameMainUI>();
        if (!isNewPlayerRepeating)
            OpenHomeScreen();
    }

    /// <summary>Opens the home screen. If it is open already, the loading screen just appears and closes.</summary>
    private static void OpenHomeScreen()
    {
        if (!UISys.Mgr.CheckWindowValid<GameMainUI>())
        {
            BattleSys.ReturnToMainUI();
            return;
        }

        GameEvent.Get<ICommUI>().ShowLoadingUI(static () =>
        {
            GameEvent.Get<ICommUI>().UpdateLoadingUITips(G.R(TextDefine.ID_TIPS_LOADING_GO_MAIN));
            GameEvent.Get<ICommUI>().UpdateLoadingUIProgress(100, 100);
            GameEvent.Get<ICommUI>().OnLoadFinish();
        });
    }
}
