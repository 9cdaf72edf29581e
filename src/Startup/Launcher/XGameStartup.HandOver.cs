/*
 * Takes the launch from installed files to the running game. StartEnterGameScene hands over to
 * DelayLoadScene, which registers a file system for the platform, opens the bundle loader,
 * registers the bundles to keep and then loads the start scene. Each of these steps needs the one
 * before. If the loader, the list or the scene fails, the files are marked for reinstallation at
 * the next start and the launch stops with a message.
 */
using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The last step of the launch: sets up the bundles and loads the game's scene.</summary>
public sealed partial class XGameStartup
{
    /// <summary>
    /// Lists the bundles that stay loaded; the launch stops if it can't be read.
    /// </summary>
    private const string c_persistList = "Config/AbConfig/need_persist_assetbundle";

    /// <summary>Progress when the loading of the scene begins.</summary>
    private const float c_basePercent = 0.3f;

    /// <summary>File system of a web build's bundles; set once the server has sent their list.</summary>
    public static VfsWebGLFsDriver? m_webViewDriver { private get; set; }

    /// <summary>File system for desktops: downloaded bundles, then those of the program.</summary>
    public static VfsSystem VfsWindowsCreateAbSystem()
    {
        var system = new VfsSystem();
        // The folder is read when the system is created, so InitAbStartup must have set it before.
        system.AddVfsDriver(new VfsLocalFsDriver(AssetBundleUtil.m_externAssetBundleDir));
        system.AddVfsDriver(new VfsLocalFsDriver(App.DataPath + "/../ab_enc/ab/"));
        return system;
    }

    public static VfsSystem VfsWebGLCreateAbSystem()
    {
        var system = new VfsSystem();
        // Throws if bundles are asked for before the server's list has arrived and set the driver.
        system.AddVfsDriver(m_webViewDriver ?? throw new InvalidOperationException("no server of bundles is set"));
        return system;
    }

    private static void InitAbStartup()
    {
        AssetBundleConfig.InitConfig(true, GameCoreConfig.RunWebGLMode);
        // Downloaded bundles lie here; VfsWindowsCreateAbSystem reads the same field.
        AssetBundleUtil.m_externAssetBundleDir = DataDir + "/StreamingAssets/ab/";
        AssetBundleUtil.m_abHashMd5 = false;
        AssetBundleUtil.m_fileProtocol = "file://";
        AssetBundleUtil.EncodeKeyText = BaseConfigInfo.BundleKey;
    }

    private static void InitCustomAbVfs()
    {
        // Only registers the function that creates the file system, so this has to happen before
        // the loader's Init. Web mode is asked first and therefore wins over the platform.
        var files = AssetBundleFileMgr.Instance;
        if (GameCoreConfig.RunWebGLMode)
            files.RegCustomCreateVfs(VfsWebGLCreateAbSystem);
        else if (DPlatform.IsAndroidPlatform())
            files.RegCustomCreateVfs(VfsAndroidCreateAbSystem);
        else if (DPlatform.IsIosPlatform())
            files.RegCustomCreateVfs(VfsIphoneCreateAbSystem);
        else
            files.RegCustomCreateVfs(VfsWindowsCreateAbSystem);
    }

    private void StartEnterGameScene()
    {
        ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_GAME_ETNERING));
        ShowProgressBar(false);
        DealMessageFuc("EndLoadAssets");
        ReleaseUtil.OnGameEnter();

        // Runs on the loader, because the launcher is destroyed with its scene before the last events are reported.
        AssetBundleLoader.Instance.StartRoutine(DelayLoadScene());
    }

    private IEnumerator DelayLoadScene()
    {
        // Leaves a frame for the text set by StartEnterGameScene to appear.
        yield return null;
        var totalWatch = new BTickWatcher();
        ReportTwice("event_start_enter_game");
        InitCustomAbVfs();
        yield return AssetBundleLoader.Instance.Init(true);
        // Init reports failure only through this flag.
        if (!AssetBundleLoader.Instance.m_bInited)
        {
            EventLogReport.Instance.ReportEvent("event_fail_enter_game", "AssetBundleLoader.Init failed");
            AssetBundlePrepare.ReinstallOnNextStart();
            ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_FILES_UNREADABLE));
            yield break;
        }

        if (GameCoreConfig.RunWebGLMode)
            yield return AssetBundleLoader.Instance.PreloadStartupWebGLResList(ShowPreload, 0);

        var stepWatch = new BTickWatcher();
        DataAsset? persistent = null;
        // The cast makes a missing file and one of another type look the same: both leave null and
        // end the launch below.
        yield return XResource.LoadAsync(c_persistList, typeof(DataAsset), asset => persistent = asset as DataAsset);
        if (persistent is null)
        {
            AssetBundlePrepare.ReinstallOnNextStart();
            ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_PERSIST_LIST_MISSING));
            yield break;
        }

        // Done before the scene loads, so that the listed bundles are already registered when it
        // opens them.
        LoadAbCacheConfig(persistent.Bytes);
        ReportTwice("event_preload_config", stepWatch);

        // Sent a second time, because only now the files are open.
        DealMessageFuc("EndLoadAssets");
        stepWatch.Refresh();
        yield return EngineSceneLoader.LoadSceneAsync(m_startScene, ShowSceneProgress, null);
        ReportTwice("event_load_scene0", stepWatch);
        // LoadSceneAsync simply ends on failure, for a bundle as for a missing scene, so the
        // result must be read from the loader.
        if (!SceneAssetLoader.Instance.haveError)
        {
            ReportTwice("event_end_enter_game", totalWatch);
            yield break;
        }

        AssetBundlePrepare.ReinstallOnNextStart();
        QuitAfter(StartupTextDefine.ID_STARTUP_ENTER_GAME_FAILED, SceneAssetLoader.Instance.lastError);
    }

    private void ShowSceneProgress(float part)
    {
        // The routine runs on the loader and can outlast the launcher, whose label is then gone.
        if (m_title == null)
            return;

        // Maps the scene's part onto the rest of the bar and cuts off decimals: 0 gives 30, 0.75
        // gives 82 (from 82.5) and 1 gives 100.
        var percent = (int)((c_basePercent + ((1 - c_basePercent) * part)) * 100);
        ShowText($"{Texts.GetText(StartupTextDefine.ID_STARTUP_GAME_ETNERING)}{percent}%");
        SetProgress((uint)percent, 100);
    }

    /// <summary>Keeps the listed bundles from ever being unloaded.</summary>
    private static void LoadAbCacheConfig(byte[] data) =>
        AssetBundlePool.Instance.RegPersistAssetBundlePath([.. AssetBundleUtil.ReadTextStringList(data).Select(AssetBundleUtil.GetPathHash)]);

    private static void DealMessageFuc(string eventStr)
    {
        var message = new DJsonData();
        // The event travels as JSON, such as {"CustomDataType":"EndLoadAssets"}.
        message.AddDictData("CustomDataType", eventStr);
        DZorLib.DealMessage(SdkMessage.CustomData, DJson.Serialize(message) ?? "");
    }
}
