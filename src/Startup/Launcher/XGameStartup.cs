using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// The launcher. It installs the files that came with the program, checks for updates, downloads changed files and loads the
/// game's scene.
/// </summary>
public sealed partial class XGameStartup : Component, StartupUI
{
    /// <summary>Id of the first status text.</summary>
    private const int c_launching = 1048;
    private const string c_camera = "backgroundCamera";

    /// <summary>The status line.</summary>
    private Label m_title = null!;

    private Label m_labelVersion = null!;
    private Slider m_process = null!;
    private ReleaseConfirmBehaviour m_confirmUI = null!;
    private ReleaseConfirmBehaviourIos m_confirmUIIos = null!;

    /// <summary>The first scene after the launcher.</summary>
    private static string m_startScene
    {
        get
        {
            if (GameSkillEditorMain.IsWanted)
                return GameSkillEditorMain.SceneName;

            return LevelEditorInit.IsWanted ? LevelEditorInit.SceneName : "SceneMain";
        }
    }

    private static StartupTextConfigMgr Texts => StartupTextConfigMgr.Instance;

    private static AssetVersionMgr Versions => AssetVersionMgr.Instance;

    private static string DataDir => ReleaseUtil.GetDataDir();

    public void ShowConfirm(string detail, bool showCancel = true, Action? confirmAction = null, Action? cancelAction = null) =>
        m_confirmUI.ShowConfirm(detail, showCancel, confirmAction, cancelAction);

    public void ShowConfirmIos(string detail, Action? confirmAction = null, Action? helpAction = null) =>
        m_confirmUIIos.ShowConfirm(detail, confirmAction, helpAction);

    /// <summary>Destroys the launcher's camera. Called when the game's own windows are shown.</summary>
    public static void DestroyStartupGo() => Destroy(Scene.Find(c_camera));

    /// <summary>Shows the screen on a camera that outlives the scene, so that the window isn't empty between two scenes.</summary>
    public static void ShowOnCamera(SceneObject screen)
    {
        var ui = Layers.IndexOf("UI");
        var host = Scene.Find(c_camera) ?? new SceneObject(c_camera);
        host.KeepAcrossScenes();
        var camera = host.GetOrAdd<Camera>();
        camera.LayerMask = 1 << ui;

        // Behind the cameras of the game.
        camera.Depth = -10;
        screen.SetLayerDeep(ui);
        if (screen.Get<Canvas>() is { } canvas)
            canvas.Camera = camera;
    }

    protected override void Awake()
    {
        m_title = this.Part<Label>("Title");
        m_labelVersion = this.Part<Label>("LabelVersion");
        m_process = this.Part<Slider>("Process");
        m_confirmUI = this.Part<RectTransform>("ConfirmUI").SceneObject.Add<ReleaseConfirmBehaviour>();
        m_confirmUIIos = this.Part<RectTransform>("ConfirmUIIos").SceneObject.Add<ReleaseConfirmBehaviourIos>();
    }

    protected override void Start() => InitStart();

    protected override void OnDestroy() => InstallLock.Release();

    private void InitStart()
    {
        ZorSdkListener.Init();
        ZorNativeMgr.Init();
        BaseLibMgr.InitLib();
        ShowOnCamera(SceneObject);
        ShowProgressBar(false);
        GameCoreConfig.UseAssetBundle = true;
        var isConfigured = Versions.Init();
        SimulatedMiniGameHost.Start();
        LocalPracticeServer.Start();
        LocalizationUtils.Instance.Init();
        ShowText(Texts.GetText(c_launching));
        InitAbStartup();
        ReportTwice("event_startup");
        if (DataDir.Length == 0)
        {
            EventLogReport.Instance.ReportEvent("event_fail_startup", "find sdcard failed");
            ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_FIND_SDCARD_FAILD));
            return;
        }

        ShowPictures();
        if (!isConfigured)
        {
            QuitAfter(StartupTextDefine.ID_STARTUP_ASSETVER_INIT_FAILED, Versions.m_error);
            return;
        }

        if (XGameStartParamData.fromGrayUpdate)
            ShowVersion();

        RetryUpdate();
    }

    /// <summary>Shows the logo and the background, which a channel can replace.</summary>
    private void ShowPictures()
    {
        UIReleaseTextureHelper.SetReleaseLogo(this.Part<Image>("Logo"), UIReleaseTextureHelper.LOGO_TEXTURE_NAME, true);
        UIReleaseTextureHelper.SetReleaseLogo(this.Part<Image>("Background1"), UIReleaseTextureHelper.START_TEXTURE_NAME, false);
    }

    private void ShowVersion() => m_labelVersion.Text = Texts.GetText(StartupTextDefine.ID_STARTUP_VERSION_INFO, Versions.assetVersion);

    private void QuitAfter(int textId, string error) => ShowConfirm(Texts.GetText(textId, error), false, DPlatform.QuitGame);

    private void RetryAfter(int textId, string error)
    {
        InstallLock.Release();

        // Otherwise the figures of an interrupted download would keep replacing the status text.
        ShowDownInfo(0, 0, false, 0, init: true);
        ShowConfirm(Texts.GetText(textId, error), false, RetryUpdate);
    }

    /// <summary>Starts the launch, or the update to the trial version that the player has chosen.</summary>
    private void RetryUpdate() => StartRoutine(
        GameCoreConfig.RunWebGLMode ? StartOnTheWeb()
        : XGameStartParamData.fromGrayUpdate && XGameStartParamData.grayVerInfo is { } info ? CrtUpdateFromGrayUpdate(info)
        : GameStartup());

    /// <summary>Reports an event once per device, and with the suffix "_01" every time.</summary>
    private static void ReportTwice(string eventName, BTickWatcher? watch = null)
    {
        if (watch is null)
        {
            EventLogReport.Instance.ReportEvent(eventName);
            EventLogReport.Instance.ReportEvent(eventName + "_01", isFirstReport: false);
            return;
        }

        EventLogReport.Instance.ReportEvent(eventName, watch.ElapseTime());
        EventLogReport.Instance.ReportEvent(eventName + "_01", watch.ElapseTime(), isFirstReport: false);
    }
}
