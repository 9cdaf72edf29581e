/*
 * Decides which service buttons the profile window shows and carries out their taps. BindServices
 * sets visibility by platform, channel and open activities and attaches the handlers, while
 * RegisterServiceEvents listens for changes that come later. The handlers mainly branch by
 * platform and pass the work on to another window, the mini-game host or the SDK. The state kept
 * here is the red dot of the customer service and the tap counter for the frame rate display.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The buttons of the profile: gift codes, language, customer service, feedback, terms, account.</summary>
public sealed partial class PersonSettingUI
{
    private const int c_tapsForFps = 5;

    /// <summary>Channel whose players have another customer service.</summary>
    private const string c_channelWithoutContact = "Q9_app_and_dy";

    private Button m_btnCopyID, m_btnExchange, m_btnLanguage, m_btnContactUs, m_btnFeedback, m_btnCommunity;
    private Button m_btnLogout, m_btnDelete, m_btnUser, m_btnYinsi, m_btnShowFps;
    /// <summary>
    /// Lit by OnQiYuMessageUpdate and cleared as soon as the player opens the customer service.
    /// </summary>
    private SceneObject m_goQiYuRedPoint;
    private RectTransform m_goGame;
    /// <summary>
    /// Counts up to 5 and stays there, so the sixth tap and each later one open the display.
    /// </summary>
    private int m_showFrameCount;

    private static ActivityDataMgr Activities => ActivityDataMgr.Instance;

    /// <summary>Whether the mini-game host draws a button for the game circle over the window.</summary>
    private static bool HasGameClub => MiniGameLib.IsMiniGame() && !MiniGameLib.IsQQGame() && !MiniGameLib.IsDyGame();

    /// <summary>Whether the player is a reviewer of the QQ app, who doesn't see all buttons.</summary>
    private static bool IsQQReviewer => MiniGameLib.IsQQGame() && DataCenterSys.Instance.DirMgr.LoginWorld is { IsWebGLPingShen: true };

    private static bool CanDeleteAccount => Activities.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_VN_DEL_ACCOUNT);

    private static string Channel => PlatformConfigMgr.Instance.DirChannelName;

    /// <summary>
    /// Visibility is decided at the moment this runs, so the activities and communities must be
    /// known by then. RegisterServiceEvents re-evaluates only the contact button.
    /// </summary>
    private void BindServices()
    {
        SetUpButton(m_btnCopyID, !DPlatform.IsIosPlatform() && !IsQQReviewer, CopyRoleId);
        SetUpButton(m_btnExchange, Activities.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_CHANNEL_GIFT), static () => UISys.Mgr.ShowWindowAsync<ExChangeGiftUI>());
        // The method group fixes the ILanguageUI instance now, not at the tap.
        SetUpButton(m_btnLanguage, LocalizationManager.Instance.IsSupportMultiLanguage(), GameEvent.Get<ILanguageUI>().ShowLanguageUI);
        SetUpButton(m_btnContactUs, CanContactSupport(), ContactSupport);
        SetUpButton(m_btnFeedback, CanSendFeedback(), SendFeedback);
        SetUpButton(m_btnDelete, DPlatform.IsIosPlatform() && CanDeleteAccount, AskToDeleteAccount);
        SetUpButton(m_btnUser, HasTerms(ActivityType.ACTIVITY_TYPE_USER_PROTOCOL_BTN), static () => ShowPrivacy("user"));
        SetUpButton(m_btnYinsi, HasTerms(ActivityType.ACTIVITY_TYPE_USER_PRIVACY_BTN), static () => ShowPrivacy("yinsi"));
        SetUpButton(m_btnCommunity, CommunityNetMgr.Instance.Communities.Count > 0, static () => UISys.Mgr.ShowWindowAsync<CommunityUI>());
        SetUpButton(m_btnLogout, true, LogOut);
        SetUpButton(m_btnShowFps, true, CountTap);
        // The object also marks the place of the host's button: ShowGameClubButton reads its
        // position.
        m_goGame.SceneObject.SetActive(HasGameClub);

        // Outside the QQ app the terms are always offered; inside it each of the two buttons needs
        // its own activity to be open.
        static bool HasTerms(ActivityType type) => !MiniGameLib.IsQQGame() || Activities.IsActivtyOpen(type);
    }

    private void RegisterServiceEvents()
    {
        AddUIEvent<bool>(IHeadSettingUI_Event.ShowGameClubButton, ShowGameClubButton);
        AddUIEvent<string, string>(ILoginUI_Event.ShowUserPrivacyUI, ShowUserPrivacyUI);
        AddUIEvent(ICommUI_Event.OnActivityOpenChg, () => m_btnContactUs.SceneObject.SetActive(CanContactSupport()));
        AddUIEvent<uint>(IActorLogicEvent_Event.OnQiYuMessageUpdate, _ => m_goQiYuRedPoint.SetActive(true));
    }

    /// <summary>
    /// Hidden buttons get their handler too, so the contact button works without further binding
    /// when OnActivityOpenChg shows it later.
    /// </summary>
    private static void SetUpButton(Button button, bool isShown, Action onClick)
    {
        button.SceneObject.SetActive(isShown);
        button.Clicked.Add(onClick);
    }

    private static void CopyRoleId()
    {
        // Without a player a mini-game falls through to the code below, where the pattern doesn't
        // match and the failure tip appears.
        if (MiniGameLib.IsMiniGame() && Player is not null)
        {
            MiniGameNested.Instance.SetClipboardData($"{Player.roleid}", "");
            return;
        }

        var isCopied = Player is { } player && DZorLib.SaveStringToClipboard($"{player.roleid}");
        if (isCopied)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_JOIN_QQ_GROUP_COPY_SUCCESS_TIP);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_JOIN_QQ_GROUP_COPY_FAIL_TIP);
    }

    private static bool CanSendFeedback() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FEEDBACK_BUTTON)
        && Activities.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_FEEDBACK_BUTTON);

    /// <summary>
    /// In mini-games the channel must equal the configured one. Elsewhere the function and the
    /// activity must both be open and the channel must be neither of the two excluded ones, so
    /// "Q9_app_and_dy" gives false even with both open.
    /// </summary>
    private static bool CanContactSupport() => MiniGameLib.IsMiniGame()
        ? Activities.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_WECHAT_CUSTOMERSERVICE) && Channel == BaseConfigInfo.GetService("CustomerServiceChannel")
        : FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WECOM_SERVICE) && Activities.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_WECOM_SERVICE)
            && Channel != c_channelWithoutContact && Channel != BaseConfigInfo.GetService("ChannelWithoutContact");

    /// <summary>
    /// In mini-games the host first has to report its environment version; NavigateToMini is the
    /// callback that receives it and goes on from there.
    /// </summary>
    private void ContactSupport()
    {
        m_goQiYuRedPoint.SetActive(false);
        if (MiniGameLib.IsMiniGame())
            MiniGameNested.Instance.getAccountInfoSync(NavigateToMini);
        else
            DealMessageUtil.Instance.DealMessageFuc("ShowKeFuView");
    }

    /// <summary>Opens the customer service, which is another program of the mini-game host.</summary>
    private static void NavigateToMini(string envVersion)
    {
        if (Player is not { } player)
            return;

        var account = DataCenterSys.Instance.AuthMgr;
        // The same fields travel twice, as parameters of the page address and as the data object.
        // The dictionary keeps its insertion order, so Uin is added to the address first and
        // StatisticsName last.
        var playerInfo = new OrderedDictionary<string, string>
        {
            ["Uin"] = $"{account.CurrUin}", ["ChannelType"] = account.ChannelType, ["WorldId"] = $"{player.WorldID}", ["RoleName"] = player.roleName,
            ["RoleId"] = $"{player.roleid}", ["Level"] = $"{player.Level}", ["TotalRmb"] = $"{player.TotalRmb}", ["FightVal"] = $"{player.FightVal}",
            ["StatisticsName"] = DZorLib.GetStatisticsName(),
        };
        var page = playerInfo.Aggregate(new HttpRequestUrl("pages/index/index"), static (url, field) => url.AddParam(field.Key, field.Value));
        MiniGameNested.Instance.NavigateToMiniProgram(BaseConfigInfo.GetService("CustomerServiceAppId"), page.UrlFullPath, playerInfo, envVersion);
    }

    /// <summary>
    /// In the US area the SDK's channel menu takes the feedback. Elsewhere it needs an SDK build
    /// and a page address; if either is missing, the tap does nothing.
    /// </summary>
    private static void SendFeedback()
    {
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.US)
            DZorLib.DealMessage(SdkMessage.ChannelMenu, "");
        else if (DZorLib.IsSDKVersion() && FBActDataMgr.Instance.PageUrl is { } page)
            DealMessageUtil.Instance.DealMessageFuc("FBJump", page);
    }

    private static void AskToDeleteAccount()
    {
        // Checked again because the button's visibility was decided earlier, and the activity may
        // have closed since.
        if (!CanDeleteAccount)
            return;

        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_LABEL_SETTING_DELETE),
            m_pivotType = TextPivotType.Center,
        };
        // Deletion starts only when the dialog invokes this action, not with the tap on the
        // button.
        question.m_arrBtnAction[1] = DealMessageUtil.Instance.DealMessageDeleteAccount;
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    /// <summary>
    /// Mini-games let the player pick a server first and hand OnLogout to that window; other
    /// platforms log out at once.
    /// </summary>
    private static void LogOut()
    {
        if (MiniGameLib.IsMiniGame())
            UISys.Mgr.ShowWindowAsync<ServerSelectorUI>(static window => window.Init(OnLogout));
        else
            OnLogout();
    }

    /// <summary>
    /// The first matching case wins, so the order matters: a build without the SDK locks the
    /// account even in the US area, and the area is looked at only when there is an SDK to call.
    /// </summary>
    private static void OnLogout()
    {
        var account = DataCenterSys.Instance.AuthMgr;
        if (ZorPlatform.IsMiniGameScreen())
            account.LogoutToSelectServer();
        else if (!ZorPlatform.m_isSdk)
            LockAccount();
        else if (BaseConfigInfo.LocalAreaType == LocalAreaType.US)
            DZorLib.DealMessage(SdkMessage.SwitchAccount, "");
        else
            DZorLib.GameToPlatformLogout();
    }

    /// <summary>Logs out of the account, so that whoever sits down next can't go on as this player.</summary>
    private static void LockAccount()
    {
        ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>().ForgetLogin();
        DataCenterSys.Instance.AuthMgr.OnPlatformLogout();
    }

    /// <summary>
    /// The platform's own view comes first, and LoginSys is asked only if the platform needs none.
    /// If neither needs it, nothing opens.
    /// </summary>
    private static void ShowPrivacy(string openType)
    {
        if (DZorLib.NeedShowUserPrivcy())
            DZorLib.ShowUserPrivcyView(openType);
        else if (LoginSys.Instance.CheckNeedUserPrivacy())
            LoginSys.Instance.LoadUserPrivacy(openType);
    }

    /// <summary>
    /// One open activity of the two is enough, whichever text is to be shown. With both closed the
    /// event is ignored.
    /// </summary>
    private static void ShowUserPrivacyUI(string title, string content)
    {
        if (Activities.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_USER_PROTOCOL_BTN) || Activities.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_USER_PRIVACY_BTN))
            UISys.Mgr.ShowWindowAsync<UserPrivacyUI>(window => window.Init(title, content));
    }

    /// <summary>Opens the frame rate display at the sixth tap on a hidden button.</summary>
    private void CountTap()
    {
        if (m_showFrameCount < c_tapsForFps)
            m_showFrameCount++;
        else
            DebugSys.Instance.OpenFpsPannel();
    }

    /// <summary>
    /// The event can be raised on any platform, so hosts without a game circle are filtered out
    /// here.
    /// </summary>
    private void ShowGameClubButton(bool isShow)
    {
        if (!HasGameClub)
            return;

        if (!isShow)
        {
            MiniGameLib.HideGameClubButton();
            return;
        }

        var place = m_goGame.AnchoredPosition;
        // Turns an offset from the window's centre, with Y upwards, into fractions counted from
        // the top left. In a window of 1000 by 600, the place (250, 150) becomes (0.75, 0.25), and
        // (0, 0) becomes (0.5, 0.5). This holds only while m_goGame is anchored at the centre.
        MiniGameLib.CreateGameClubButton(0.5f + (place.X / transform.Width), 0.5f - (place.Y / transform.Height));
    }
}
