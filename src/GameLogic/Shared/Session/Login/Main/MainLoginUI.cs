/*
 * Sets up the title screen and keeps it in step with the login's events. BindMemberProperty
 * connects the buttons and settles the state of the agreement, and OnCreate fills in the texts and
 * starts the timer for the automatic login. When the directory has loaded, the server button
 * appears and a mini-game may start by itself. A failed or ended authentication brings the account
 * form back in builds without the SDK. The steps behind the start button check m_agreedUserPrivcy
 * and cancel m_autoLoginTimer, which are both set here.
 */
using Engine;

namespace Q9Game;

/// <summary>The title screen, with the account, the server and the start button.</summary>
public sealed partial class MainLoginUI : UIWindow
{
    /// <summary>Background music of the title screen.</summary>
    public const int c_music = 1;

    /// <summary>Effect that animates the background.</summary>
    private const uint c_background = 1301;

    /// <summary>Seconds from the opening to the automatic login.</summary>
    private const float c_autoLoginDelay = 0.2f;

    private Image m_imgBg, m_imgLogo, m_imgSrvState;
    private Button m_btnStart, m_btnSelectSrv, m_btnYonghu, m_btnYinsi, m_btnSwitchAccount, m_btnNotify;
    private ZorText m_textSrvName, m_textSrvState, m_textAccount, m_textVersion, m_textBottom;
    private Transform m_tfLoadingEffBg;
    private Toggle m_toggleUserPrivacy;
    [Child("m_rectContainer/userPrivcy")] private SceneObject m_goPrivacy;
    [Child("m_itemSwitchActFrame")] private AccountLoginWidget m_accountLogin;
    private GameTimer? m_autoLoginTimer;
    /// <summary>
    /// What OnClickStartBtn checks. It follows the toggle through OnToggleUserPrivacyChange.
    /// </summary>
    private bool m_agreedUserPrivcy;

    public override bool AvoidsNotch => true;

    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool IsFixedUI() => true;

    /// <summary>
    /// Leaves one layer at a time: an open account form is closed first, and only without one is
    /// the player asked about leaving.
    /// </summary>
    public override void Dismiss()
    {
        if (m_accountLogin.Visible)
            m_accountLogin.Show(false);
        else
            LoginSys.Instance.AskToLeave();
    }

    public void ShowAuthUI() => m_accountLogin.Open();

    protected override void BindMemberProperty()
    {
        // The lambda is needed because a method with an optional parameter doesn't convert to a
        // delegate without parameters. It keeps fromAuto at false.
        m_btnStart.Clicked.Add(() => OnClickStartBtn());
        m_btnSelectSrv.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<ServerSelectorUI>());
        m_btnSwitchAccount.Clicked.Add(SwitchAccount);
        m_btnNotify.Clicked.Add(LoginSys.Instance.LoadNotify);
        m_btnYonghu.Clicked.Add(static () => ShowPrivacy("user"));
        m_btnYinsi.Clicked.Add(static () => ShowPrivacy("yinsi"));
        m_toggleUserPrivacy.Changed.Add(OnToggleUserPrivacyChange);

        m_accountLogin.Show(false);
        // There is nothing to select yet. OnDirLoadSuccess shows the button.
        m_btnSelectSrv.SceneObject.SetActive(false);
        m_btnSwitchAccount.SceneObject.SetActive(DZorLib.SupportSwitchAccount());
        BindRegion();
        m_goPrivacy.SetActive(NeedsAgreement);
        // If no agreement is needed, it counts as given, because the player can't see the toggle
        // and would be stuck at the start button. Otherwise the stored answer applies.
        m_agreedUserPrivcy = !NeedsAgreement || LoginSys.Instance.IsAgreeUserPrivacy();
        m_toggleUserPrivacy.IsOn = m_agreedUserPrivcy;
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(ILoginUI_Event.OnLoadDirSuccess, OnDirLoadSuccess);
        AddUIEvent(ILoginUI_Event.OnCurrDirChanged, RefreshSrvInfo);
        AddUIEvent<string>(ILoginUI_Event.ShowNotifyUI, ShowNotifyUI);
        AddUIEvent(ILoginUI_Event.OnAuthFailed, OnAuthFailed);
        AddUIEvent(ILoginUI_Event.OnAuthLogout, OnAuthLogout);
        AddUIEvent<string, string>(ILoginUI_Event.ShowUserPrivacyUI, ShowUserPrivacyUI);
        AddUIEvent<bool>(ILoginUI_Event.SetAgreeUserPrivacy, agree => m_toggleUserPrivacy.IsOn = agree);
        // Consent counts as a press of the start button, so the player needn't press it again.
        AddUIEvent(ICommUI_Event.ConsentAgreement, () => OnClickStartBtn());
    }

    protected override void OnCreate()
    {
        DLogger.Note("the login screen is up");
        if (MiniGameNested.Instance.IsDyGame())
            MiniGameNested.Instance.SetKeepScreenOn(true);

        RefreshSrvInfo();
        m_textVersion.Text = BaseConfigInfo.Version;
        m_textBottom.Text = Annotation;
        UIReleaseTextureHelper.SetReleaseLogo(m_imgLogo, "logo", makePixelPerfect: true);

        // The animated background is only for the default picture.
        if (!UIReleaseTextureHelper.SetReleaseLogo(m_imgBg, "login", makePixelPerfect: false))
            CreateUIEffect(c_background, m_tfLoadingEffBg);

        m_autoLoginTimer = GameTimerMgr.Instance.CreateOnceTimer("auto login", c_autoLoginDelay, () => DoLogin(fromAuto: true));
    }

    protected override void OnVisible() => AudioSys.GameMgr.PlayBgmAsSet(c_music);

    protected override void OnDestroy()
    {
        // A timer still pending would otherwise call DoLogin on the destroyed window.
        GameTimerMgr.Instance.DestroyTimer(ref m_autoLoginTimer);
        DWebView.CloseWebView();
        UIReleaseTextureHelper.CancelSetTexture(m_imgLogo);
        UIReleaseTextureHelper.CancelSetTexture(m_imgBg);
    }

    /// <summary>
    /// Looked up anew at each use, so it follows a changed selection or directory. It is null if no
    /// known server has the selected number.
    /// </summary>
    private static WorldInfo? SelectedWorld => DataCenterSys.Instance.DirMgr.GetWorldInfo(DataCenterSys.Instance.DirMgr.SelectWorldId);

    private static bool NeedsAgreement => DZorLib.NeedShowUserPrivcy() || LoginSys.Instance.CheckNeedUserPrivacy();

    /// <summary>
    /// The SDK's own page goes first if it has one. The openType is "user" or "yinsi" and is passed
    /// on unchanged.
    /// </summary>
    private static void ShowPrivacy(string openType)
    {
        if (DZorLib.NeedShowUserPrivcy())
            DZorLib.ShowUserPrivcyView(openType);
        else
            LoginSys.Instance.LoadUserPrivacy(openType);
    }

    private void RefreshSrvInfo()
    {
        RefreshRegion();
        // Without a selected server the texts and the icon stay as they were; only the region's
        // links are refreshed.
        if (SelectedWorld is not { } world)
            return;

        m_textSrvName.Text = world.name;
        m_textSrvState.Text = world.StateText;
        UICommonCfg.SetSprite(m_imgSrvState, world.StateIconName);
    }

    private void OnDirLoadSuccess()
    {
        RefreshSrvInfo();
        m_textAccount.Text = ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>().m_uuid;
        m_btnSelectSrv.SceneObject.SetActive(true);
        // Comes last because it may start the login at once, which needs the directory and the
        // selected server.
        StartInHost();
    }

    private void OnToggleUserPrivacyChange(bool isOn)
    {
        // The flag and the stored answer follow the toggle both ways, so turning it off withdraws
        // the agreement. Only turning it on is reported.
        m_agreedUserPrivcy = isOn;
        if (isOn)
            DEventLogReport.ClickUser();

        LoginSys.Instance.SetAgreeUserPrivacy(isOn);
    }

    private void ShowNotifyUI(string response)
    {
        // While the account form is open, the announcements are dropped and not kept for later, so
        // they don't cover the player's typing.
        if (!m_accountLogin.Visible)
            UISys.Mgr.ShowWindowAsync<LoginNotifyUI>(window => window.Init(response));
    }

    private void ShowUserPrivacyUI(string title, string content)
    {
        // Gives way to the account form and to open announcements. The text is dropped here too,
        // and a new request is needed to show it.
        if (m_accountLogin.Visible || UISys.Mgr.CheckWindowValid<LoginNotifyUI>())
            return;

        UISys.Mgr.ShowWindowAsync<UserPrivacyUI>(window => window.Init(title, content));
    }

    private void OnAuthFailed()
    {
        // With the SDK the form is of no use, because Authenticate leaves the login to the SDK.
        if (!ZorPlatform.m_isSdk)
            ShowAuthUI();
    }

    /// <summary>
    /// The server button stays hidden until the directory loads again. Open announcements keep the
    /// form from appearing over them; a later press of the start button goes through Authenticate
    /// instead.
    /// </summary>
    private void OnAuthLogout()
    {
        m_btnSelectSrv.SceneObject.SetActive(false);
        if (!UISys.Mgr.CheckWindowValid<LoginNotifyUI>())
            OnAuthFailed();
    }
}
