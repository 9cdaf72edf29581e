/*
 * Takes the player from the title screen into the game. Clicks, the consent event and the start in
 * a mini-game go through OnClickStartBtn, which requires the accepted terms, while the timer calls
 * DoLogin directly. DoLogin starts the first missing step and returns without waiting for its
 * result, so the login goes on only when DoLogin is called again. StartInHost gives mini-games
 * their automatic try once the server directory has loaded.
 */
using Engine;

namespace Q9Game;

/// <summary>The start button: checks the account, the terms, the server and the version, one after the other.</summary>
public sealed partial class MainLoginUI
{
    /// <summary>Performs the next steps of the login. If something is missing, it asks the player for it and stops.</summary>
    /// <param name="fromAuto">True if the login wasn't started by the player.</param>
    public void DoLogin(bool fromAuto)
    {
        // A click may come before the timer fires. Without this, the timer would run the same
        // steps a second time.
        GameTimerMgr.Instance.DestroyTimer(ref m_autoLoginTimer);
        var center = DataCenterSys.Instance;
        if (!center.AuthMgr.IsAuthSuccess)
        {
            // This doesn't look at fromAuto, so the automatic run may already open the SDK's login
            // or the account form.
            Authenticate();
            return;
        }

        if (GlobalRegionSys.Instance.IsNeedLoadGlobal() && !GlobalRegionSys.Instance.IsLoadGlobalSuc())
        {
            GlobalRegionSys.Instance.LoadGlobalRegion();
            return;
        }

        // Without a selected server the login ends here without a message. Otherwise the question
        // about the version comes before the server's state, and asking it ends this run.
        if (SelectedWorld is not { } world || AskForOtherVersion(world))
            return;

        // A stopped server gives its reason before anything is said about new players. Only the
        // last branch looks at fromAuto, so an automatic run can bring up either message, but it
        // enters the game only if CanAutoLogin is set.
        if (!world.IsRunning)
            LoginSys.Instance.RequestServerStopReason(world.world_id);
        else if (IsClosedToNewPlayers(world))
            OfferNewestServer(world);
        else if (center.DirMgr.CanAutoLogin || !fromAuto)
            center.StartLoginGame();
    }

    /// <summary>
    /// The limit is in Unix seconds, and 0 means that there is none. With a limit of 1000, a player
    /// without login info on this server can still enter at second 1000 but not at 1001. One who
    /// has login info there can enter at any time.
    /// </summary>
    private static bool IsClosedToNewPlayers(WorldInfo world) => world.uin_open_time != 0
        && DataCenterSys.Instance.DirMgr.GetAccoundSvrLoginInfo(world.world_id) is null
        && DateTimeOffset.UtcNow.ToUnixTimeSeconds() > world.uin_open_time;

    /// <summary>Asks the player whether he would rather enter the newest server.</summary>
    private static void OfferNewestServer(WorldInfo world)
    {
        var directory = DataCenterSys.Instance.DirMgr;
        var question = new ButtonTipTitleConfirmUIParam { m_title = G.R(TextDefine.ID_LABEL_LOGIN_OLD_SVR_CONFIRM_TITLE), m_content = world.enter_svr_notice };
        // Confirming only changes the selection and doesn't call DoLogin, and if there is no
        // newest server the selection stays. The second button has no callback, so it leaves the
        // old server selected.
        question.SetButtonInfo(0, G.R(TextDefine.ID_LABEL_LOGIN_OLD_SVR_CONFIRM_TRUE_BTN), null, () =>
        {
            if (directory.GetLastOpenWorldInfo() is { } newest)
                directory.SelectWorldId = newest.world_id;
        });
        question.SetButtonInfo(1, G.R(TextDefine.ID_LABEL_LOGIN_OLD_SVR_CONFIRM_FALSE_BTN), null, null);
        question.m_arrBtnIcon[0] = UICommonCfg.GetConfirmUIBtnIcon(ConfirmUIBtnIconType.Confirm);
        question.m_arrBtnIcon[1] = UICommonCfg.GetConfirmUIBtnIcon(ConfirmUIBtnIconType.Cancle);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    /// <summary>Asks the player to install another version of the game, if the server runs one.</summary>
    /// <returns>False if this version can enter the server.</returns>
    private static bool AskForOtherVersion(WorldInfo world)
    {
        var directory = DataCenterSys.Instance.DirMgr;
        // If there is a result here, it decides alone: UPDATE_NONE lets the player in without a
        // look at IsForbidEnterOtherWorld. Only null leads on to the check for going back to the
        // other version.
        if (directory.CheckNeedGrayUpdate(world.world_id) is { } trial)
        {
            if (trial.m_updateType == AssetUpdateType.UPDATE_NONE)
                return false;

            ShowUpdateConfirm(trial, upVersion: true);
            return true;
        }

        if (!directory.IsForbidEnterOtherWorld())
            return false;

        ShowUpdateConfirm(directory.GetCurrGrayDownVerInfo(), upVersion: false);
        return true;
    }

    private static void ShowUpdateConfirm(AssetVerInfo verInfo, bool upVersion)
    {
        // For other kinds of update there is nothing to confirm, so the player only sees the error
        // text. AskForOtherVersion returns true all the same, and the login stops.
        if (verInfo.m_updateType is not (AssetUpdateType.UPDATE_ASSET or AssetUpdateType.UPDATE_PROGRAME))
        {
            UISys.Mgr.ShowTipMsg(verInfo.m_err);
            return;
        }

        GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new()
        {
            m_titleId = TextDefine.ID_LABEL_COMM_TIP,
            m_contenId = upVersion ? TextDefine.ID_TIPS_GRAY_UPDATE_CONTENT : TextDefine.ID_TIPS_GRAY_UPDATE_OLD_CONTENT,
            BtnText = G.R(TextDefine.ID_LABEL_COMM_CONFIRM),
            m_confirmCallback = () => GoToUpdate(verInfo, upVersion),
        });
    }

    /// <summary>Restarts the game with the launcher, which downloads the version.</summary>
    private static void GoToUpdate(AssetVerInfo verInfo, bool upVersion)
    {
        // These static values outlive the change of scene and tell the next start which version to
        // use, so they must be set before Scene.Load.
        XGameStartParamData.fromGrayUpdate = true;
        XGameStartParamData.grayVerInfo = verInfo;
        // A small package keeps its own record of the version. Going up writes the record and
        // going down removes it, because otherwise the version just left would still be recorded.
        if (DPlatform.IsSmallPkg() && upVersion)
            DSmallPackage.RecordSmallPkgGrayInfo(verInfo.m_version, verInfo.m_assetUrl);
        else if (DPlatform.IsSmallPkg())
            DSmallPackage.RemoveSmallPkgGrayInfo();

        DLogger.Note("start gray {0} version: {1}", upVersion ? "up" : "down", verInfo.m_assetUrl);
        Scene.Load("SceneRelease");
        UISys.Mgr.CloseAllWindow(isLogout: true);
    }

    private void Authenticate()
    {
        if (MiniGameLib.IsMiniGame())
            GameEvent.Get<ICommUI>().ShowAsyncWaitUITip(AccountAuthMgr.WaitRecord, G.R(TextDefine.ID_LABEL_LOGIN_LOGINING_TIPS));

        // The SDK has its own login, so the saved account and the form are left out.
        if (DZorLib.IsSDKVersion())
        {
            DZorLib.Login();
            DEventLogReport.StartLoginSdk();
            return;
        }

        var account = DataCenterSys.Instance.AuthMgr;
        var saved = ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();
        // The account form sets NeedsForm when the player logs in with it. From then on the saved
        // password isn't sent from here, and the form opens instead.
        if (saved.IsComplete && !account.NeedsForm)
            account.RequestAuth(saved.m_uuid, saved.m_pwd);
        else
            ShowAuthUI();
    }

    /// <summary>Starts a mini-game: accepts the terms automatically where the host allows it, and logs in automatically the first time.</summary>
    private void StartInHost()
    {
        var center = DataCenterSys.Instance;
        if (!MiniGameLib.IsMiniGame() || !ZorPlatform.m_isSdk || center.DirMgr.IsWhiteFlag)
            return;

        var needsConsent = MiniGameLib.IsQQGame() && !m_agreedUserPrivcy;
        // The consent window takes over here and leaves the toggle alone. In the other case,
        // setting the toggle lets its Changed handler update m_agreedUserPrivcy, which
        // OnClickStartBtn checks below.
        if (needsConsent)
            GameEvent.Get<ICommUI>().ShowConsentAgreementUI();
        else if (!MiniGameLib.IsDyGame() && SelectedWorld is not { IsWebGLPingShen: true })
            m_toggleUserPrivacy.IsOn = true;

        if (!center.IsNeedAutoLogin)
            return;

        // Cleared before the try, so that another load of the directory doesn't log in again. The
        // try is used up even if the terms aren't accepted yet; the consent event then starts the
        // login.
        center.IsNeedAutoLogin = false;
        OnClickStartBtn(fromAuto: true);
    }

    private void OnClickStartBtn(bool fromAuto = false)
    {
        if (!m_agreedUserPrivcy)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_AGREE_USER_AND_PRIVACY_AGREEMENT);
            return;
        }

        DEventLogReport.ClickEnterGame();
        DoLogin(fromAuto);
    }
}
