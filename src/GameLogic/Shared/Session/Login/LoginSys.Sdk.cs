using net;

namespace Q9Game;

/// <summary>Quitting the game, the back key, and the callbacks of the channel's SDK.</summary>
public sealed partial class LoginSys
{
    /// <summary>Whether the channel has logged the player out and not in again yet. A late reply of the account service is then ignored.</summary>
    public bool NeedLogout { get; private set; }

    /// <summary>Whether the game handles a phone's back key itself. In other regions the channel's SDK does.</summary>
    private static bool HasOwnBackKey => BaseConfigInfo.LocalAreaType is LocalAreaType.TW or LocalAreaType.KR;

    /// <summary>Quits the game. A logged-in role is logged out first.</summary>
    public void DoQuit()
    {
        if (!GameClient.Instance.IsEntered)
        {
            ZorPlatform.QuitGame();
            return;
        }

        GameClient.Instance.SendRequest<CSActLogoutReq, CSActLogoutRes>(onReply: static _ =>
        {
            GameClient.Instance.Shutdown();
            ZorPlatform.QuitGame();
        });
    }

    /// <param name="showGameExit">Whether the player is asked first.</param>
    public void OnExit(bool showGameExit)
    {
        if (!showGameExit)
        {
            DoQuit();
            return;
        }

        GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new()
        {
            m_titleId = TextDefine.ID_LABEL_COMM_TIP,
            m_contenId = TextDefine.ID_LABEL_LOGIN_EXIT_GAME,
            BtnText = G.R(TextDefine.ID_LABEL_COMM_CONFIRM),
            m_confirmCallback = DoQuit,
        });
    }

    /// <summary>Handles Escape or a phone's back key: closes the top window, or asks whether to quit if there is none.</summary>
    public void BackBtnOnClick()
    {
        if ((ZorPlatform.m_isPcOrEditor || HasOwnBackKey) && UISys.Mgr.GetSeenTopWindow() is { } window)
            window.DismissWithSound();
        else
            AskToLeave();
    }

    /// <summary>Asks whether to leave the battle, or else the game. Some channels' SDKs ask themselves.</summary>
    public void AskToLeave()
    {
        if (HasOwnBackKey && BattleSys.Instance.IsInBattle())
            GameEvent.Get<IBattleUI>().ShowQuitBattleMakeSureUI(G.R(TextDefine.ID_LABEL_BATTLE_LEAVE));
        else if (!HasOwnBackKey && ZorPlatform.m_isSdk)
            DZorLib.ExitGame();
        else
            OnExit(showGameExit: true);
    }

    private void RegisterSdkCallbacks()
    {
        SDKCallback.LoginSuccessAction = OnSDKLoginSuccess;
        SDKCallback.LoginCancelAction = OnSDKLoginCancel;
        SDKCallback.GameLogoutAction = OnGameLogout;
        SDKCallback.ExitAction = OnExit;
        SDKCallback.QiYuNewMessage = OnServiceMessage;
        SDKCallback.BackBtnClickAction = BackBtnOnClick;
        SDKCallback.UpgradeAction = static () => DZorLib.DealMessage(SdkMessage.Upgrade, "");
        SDKCallback.UpgradeSucAction = static () => DZorLib.DealMessage(SdkMessage.Upgraded, "");
        SDKCallback.SaveAppToDesktopSuccessAction = static _ =>
        {
            if (MiniGameLib.IsMiniGame())
                GameEvent.Get<IMiniGameActivityUI>().SaveAppToDesktopSuccess();
        };
    }

    private static void OnServiceMessage(string msg)
    {
        var unread = DJson.Deserialize(msg) is { IsTableType: true } json ? json.GetInt64DataByKey("counts") : 0;
        if (unread > 0)
            GameEvent.Get<IActorLogicEvent>().OnQiYuMessageUpdate((uint)unread);
    }

    private void OnSDKLoginSuccess(string msg)
    {
        NeedLogout = false;
        if (DJson.Deserialize(msg) is { } login)
        {
            DataCenterSys.Instance.AuthMgr.RequestAuth(login);
            return;
        }

        // The message itself isn't reported, because it would let others log in.
        DCrashReport.ReportException("AuthFailed", "the channel's login can't be read", Environment.StackTrace);
    }

    private void OnSDKLoginCancel(string msg)
    {
        GameEvent.Get<ICommUI>().RemoveAsyncWaitRecord(AccountAuthMgr.WaitRecord);
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PLATFORM_AUTH_FAIL, msg);
        StopCheckSvrTimer();
    }

    private void OnGameLogout()
    {
        NeedLogout = true;
        DataCenterSys.Instance.AuthMgr.OnPlatformLogout();
        StopCheckSvrTimer();
    }
}
