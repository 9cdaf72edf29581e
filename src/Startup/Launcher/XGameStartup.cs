using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// The launcher: from a cold start to the game's scene. It installs what came with the program, asks the update service,
/// fetches what changed and hands over.
/// </summary>
public sealed partial class XGameStartup : Component, StartupUI
{
    private const int c_launching = 1048;
    private const string c_camera = "backgroundCamera";

    /// <summary>The status line.</summary>
    private Label m_title = null!;

    private Label m_labelVersion = null!;
    private Slider m_process = null!;
    private ReleaseConfirmBehaviour m_confirmUI = null!;
    private ReleaseConfirmBehaviourIos m_confirmUIIos = null!;

    /// <summary>The scene that the game begins with.</summary>
    private static string m_startScene
    {
        get
        {
            if (GameSkillEditorMain.IsWanted) return GameSkillEditorMain.SceneName;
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

    /// <summary>Takes away what the launcher has left standing; the game's own windows are there.</summary>
    public static void DestroyStartupGo() => Destroy(Scene.Find(c_camera));

    /// <summary>The camera stays when the scene goes, so that the screen is never without a picture.</summary>
    public static void ShowOnCamera(SceneObject screen)
    {
        var ui = Layers.IndexOf("UI");
        var host = Scene.Find(c_camera) ?? new SceneObject(c_camera);
        host.Keep();
        var camera = host.GetOrAdd<Camera>();
        camera.LayerMask = 1 << ui;
        camera.Depth = -10;
        screen.SetLayerDeep(ui);
        if (screen.Get<Canvas>() is { } canvas) canvas.Camera = camera;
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
        StandInHost.Start();
        OwnServer.Start();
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
        if (!isConfigured) QuitAfter(StartupTextDefine.ID_STARTUP_ASSETVER_INIT_FAILED, Versions.m_error);
        else if (XGameStartParamData.fromGrayUpdate) ShowVersion();
        if (isConfigured) RetryUpdate();
    }

    /// <summary>Channels bring pictures of their own.</summary>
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

        // A download that was cut off would go on telling its figures over all that follows.
        ShowDownInfo(0, 0, false, 0, init: true);
        ShowConfirm(Texts.GetText(textId, error), false, RetryUpdate);
    }

    /// <summary>Begins again from the start; a player who comes for a trial version goes on with that.</summary>
    private void RetryUpdate() => StartRoutine(
        GameCoreConfig.RunWebGLMode ? StartOnTheWeb()
        : XGameStartParamData.fromGrayUpdate && XGameStartParamData.grayVerInfo is { } info ? CrtUpdateFromGrayUpdate(info)
        : GameStartup());

    /// <summary>Every step is counted once a device, and once more each time.</summary>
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
