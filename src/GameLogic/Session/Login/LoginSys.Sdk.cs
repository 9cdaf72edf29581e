using net;

namespace Q9Game;

public sealed partial class LoginSys
{
    /// <summary>The player is on his way out: a late answer of the account service doesn't count.</summary>
    public bool NeedLogout { get; private set; }

    /// <summary>Leaves the game; a player who is in it first leaves his role.</summary>
    public void DoQuit()
    {
        if (!GameClient.Instance.IsEntered)
        {
            ZorPlatform.QuitGame();
            return;
        }

        GameClient.Instance.Ask<CSActLogoutReq, CSActLogoutRes>(onReply: static _ =>
        {
            GameClient.Instance.Shutdown();
            ZorPlatform.QuitGame();
        });
    }

    /// <param name="showGameExit">Asks the player first.</param>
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

    /// <summary>Closes the window on top; without one it asks whether to leave.</summary>
    public void BackBtnOnClick()
    {
        if (CheckCloseCurTopUIWindow()) return;
        if (ZorPlatform.m_isSdk) DZorLib.ExitGame();
        else OnExit(true);
    }

    private static bool CheckCloseCurTopUIWindow()
    {
        if (!ZorPlatform.m_isPcOrEditor && BaseConfigInfo.LocalAreaType is not (LocalAreaType.TW or LocalAreaType.KR)) return false;
        if (UISys.Mgr.GetCurTopWindow() is not { } window || window.IsFixedUI()) return false;
        window.Close();
        return true;
    }

    private void ListenToSdk()
    {
        SDKCallback.LoginSuccessAction = OnSDKLoginSuccess;
        SDKCallback.LoginCancelAction = OnSDKLoginCancel;
        SDKCallback.GameLogoutAction = OnGameLogout;
        SDKCallback.ExitAction = OnExit;
        SDKCallback.BackBtnClickAction = BackBtnOnClick;
        SDKCallback.UpgradeAction = static () => DZorLib.DealMessage(SdkMessage.Upgrade, "");
        SDKCallback.UpgradeSucAction = static () => DZorLib.DealMessage(SdkMessage.Upgraded, "");
    }

    private void OnSDKLoginSuccess(string msg)
    {
        NeedLogout = false;
        if (DJson.Deserialize(msg) is { } login)
        {
            DataCenterSys.Instance.AuthMgr.RequestAuth(login);
            return;
        }

        // Without the message itself, which would let others log in.
        DCrashReport.ReportException("AuthFailed", "the channel's login can't be read", Environment.StackTrace);
    }

    private void OnSDKLoginCancel(string msg)
    {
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
