/*
 * Loads asset bundles over HTTP from a local server, as a web build does. The constructor copies
 * the old version's bundles to a served folder under names with a hash, enters them in a file set
 * and gives that set and the server's address to the file driver. The tests start coroutines on
 * the bundle loader and step the engine until a condition holds. Flags, data path and loaders are
 * static, so the engine is reset before and after each test and Dispose restores the rest.
 */
using System.Collections;
using Engine;
using Q9Game;
using ZorGame;

namespace Startup.Tests;

public sealed class WebBuildTests : IClassFixture<TestContent>, IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Kept because a test points the static data path at the server.
    /// </summary>
    private readonly string m_dataPath = App.DataPath;
    private readonly UpdateServer m_server;
    private readonly WebGLAssetFileSet m_files = new();

    public WebBuildTests(TestContent content)
    {
        EngineLoop.Reset();
        m_server = new UpdateServer(m_folder);
        foreach (var file in Directory.GetFiles(TestContent.BundlesOf(content.Old)))
        {
            var name = Path.GetFileName(file);
            // The set is keyed by the plain file name, while the served copy has the hash in its
            // name: with hash 7, x.bin is served as x_7.bin. Both sevens must agree or the
            // download isn't found. The size of 1 makes a total size equal to a number of bundles.
            m_files.m_allFileSet[name] = new WebGLAssetFileInfo { m_hash = 7, m_contentSize = 1 };
            File.Copy(file, Path.Combine(m_folder, $"{Path.GetFileNameWithoutExtension(name)}_7{Path.GetExtension(name)}"));
        }

        // An empty start list, which a test can overwrite before it starts the game.
        File.WriteAllText(Path.Combine(m_folder, "preload_webgl_7.bytes"), """{"list":[]}""");
        m_files.m_allFileSet["preload_webgl.bytes"] = new WebGLAssetFileInfo { m_hash = 7 };
        GameCoreConfig.RunWebGL = GameCoreConfig.UseAssetBundle = true;
        AssetBundleUtil.m_abHashMd5 = false;
        XGameStartup.m_webViewDriver = new VfsWebGLFsDriver(m_server.Address, m_files);
        AssetBundleFileMgr.Instance.RegCustomCreateVfs(XGameStartup.VfsWebGLCreateAbSystem);
    }

    public void Dispose()
    {
        EngineLoop.Reset();
        GameCoreConfig.RunWebGL = GameCoreConfig.UseAssetBundle = false;
        App.DataPath = m_dataPath;
        m_server.Dispose();
        Directory.Delete(m_folder, true);
    }

    [Fact]
    public void Preloaded_assets_load_synchronously_and_failures_ask_the_player()
    {
        AssetBundleLoader.Instance.StartRoutine(AssetBundleLoader.Instance.Init(false));
        RunUntil(() => AssetBundleLoader.Instance.m_bInited);
        // The loader is ready, but nothing has fetched this bundle yet, so a synchronous load
        // finds nothing.
        Assert.Null(XResource.LoadAsset<DataAsset>("Notes/Same"));

        // Null makes the server answer 404 for this one bundle, while the other still arrives.
        m_server.Change = (path, bytes) => path.Contains("notes_same") ? null : bytes;
        var helper = new WebGLHelperImp();
        helper.BeginPreload();
        helper.AddPreloadAsset("window", AssetBundleLoadFromType.FromResource, "Notes/Same", -1, needLoadObject: false);
        helper.AddPreloadAsset("window", AssetBundleLoadFromType.FromResource, "Notes/Note", -1, needLoadObject: false);
        var asked = new List<WebGLPreloadFailOper>();
        var preload = helper.EndPreload(0, asked.Add)!;
        RunUntil(() => asked.Count > 0);
        // One first request plus the automatic retries. Only after these have failed is the player
        // asked.
        Assert.Equal(1 + GameCoreConfig.WebGLAssetBundleRetryCount, m_server.Asked.Count(a => a.Contains("notes_same")));

        // The server has to work again before the retry is confirmed, or the same failure would
        // repeat.
        m_server.Change = static (_, bytes) => bytes;
        asked[0].ConfirmRetry(true);
        RunUntil(() => preload.fin);
        Assert.Equal(("same", "old"), (XResource.LoadAsset<DataAsset>("Notes/Same")?.Text, XResource.LoadAsset<DataAsset>("Notes/Note")?.Text));

        helper.ClearPreloadAsset("window");
        AssetBundlePool.Instance.UnloadAllUnused(false);
        // With the group cleared and unused bundles unloaded, the asset is as unavailable as at
        // the start.
        Assert.Null(XResource.LoadAsset<DataAsset>("Notes/Same"));
    }

    [Fact]
    public void The_web_start_loads_configuration_texts_and_the_persistent_file_list()
    {
        File.WriteAllText(Path.Combine(m_folder, "preload_webgl_7.bytes"), """{"list":[{"asset":"Notes/Same","use_count":-1}]}""");
        Directory.CreateDirectory(Path.Combine(m_folder, "StreamingAssets"));
        File.WriteAllText(Path.Combine(m_folder, "StreamingAssets", "Config.bytes"), """{"channel":"web","version":"3"}""");
        // The data path is now a web address, and the server maps it to m_folder, where the
        // configuration was just written.
        App.DataPath = m_server.Address;
        ZorLibUtil.SetZorLib(new DesktopLib());
        Run(WebGLPrepare.Instance.StartPrepare());
        Assert.Equal(("", "web", "3.1.1"), (WebGLPrepare.Instance.error, BaseConfigInfo.PlatformName, BaseConfigInfo.Version));

        Run(AssetBundleLoader.Instance.Init(false));
        var cache = ZorWebGLFileCache.Instance;
        Run(cache.StartLoad(["root.bytes", "none.bytes"], ["none.bytes"]));
        Assert.Contains("desktop", cache.FetchFileContent("root.bytes"));
        // Fetching hands the content out once, so a second fetch of the same name gets null.
        Assert.Null(cache.FetchFileContent("root.bytes"));

        AssetFileSetMgr.Instance.InitAssetFileSet(m_files);
        AssetFileSetMgr.Instance.RegPersistAssetBundleList();
        // The packed list of persistent assets has one entry and each bundle counts as size 1, so
        // the total is 1.
        Assert.Equal(1, AssetFileSetMgr.Instance.GetRegPersistAssetBundleTotalSize());
    }

    /// <summary>
    /// Wraps the routine in another that sets a flag after it, which tells RunUntil when the
    /// routine has ended.
    /// </summary>
    private static void Run(IEnumerator routine)
    {
        var isOver = false;
        AssetBundleLoader.Instance.StartRoutine(ToTheEnd());
        RunUntil(() => isOver);

        IEnumerator ToTheEnd()
        {
            yield return routine;
            isOver = true;
        }
    }

    /// <summary>
    /// Each poll advances the engine by one step before it checks, since coroutines move only when
    /// the engine does. The test fails if the condition doesn't hold in time.
    /// </summary>
    private static void RunUntil(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        EngineLoop.Step(0.001f);
        return condition();
    }, Timeouts.Default));
}
