/*
 * Checks the services around a web build: simulated preloading, log levels, downloaded pictures,
 * and reading plain files outside the game. The services are reached through static entry points
 * such as DWebGLHelper and DPlatform, so each test registers what it needs and Dispose puts the
 * defaults back. Tests of the simulation set their flags and write their start list first, then
 * call Simulate, which registers the services. Anything that takes time is driven by RunUntil,
 * which steps the engine.
 */
using Engine;
using Q9Game;
using ZorGame;

namespace Startup.Tests;

public sealed class WebServicesTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName, m_dataPath = App.DataPath;

    public WebServicesTests()
    {
        EngineLoop.Reset();
        // Write puts the start list into the output folder beside this content folder.
        App.DataPath = Path.Combine(m_folder, "content");
    }

    /// <summary>
    /// Undoes whatever any of the tests may have changed in static state, because the next test
    /// class runs in the same process.
    /// </summary>
    public void Dispose()
    {
        EngineLoop.Reset();
        App.DataPath = m_dataPath;
        GameCoreConfig.RunWebGL = GameCoreConfig.DeveloperTools = false;
        BaseConfigInfo.DownLogoUrl = BaseConfigInfo.LoginBGUrl = BaseConfigInfo.DownLoadingUrl = "";
        BaseConfigInfo.Overrides.Clear();
        BLogger.SetLogHandler(new EngineLogHandler());
        DWebGLHelper.RegistImp(null!);
        MiniGameLib.RegistImp(null!);
        DPlatform.RegistImp(new DesktopPlatform());
        Directory.Delete(m_folder, true);
    }

    [Fact]
    public void Tools_outside_the_game_read_plain_files()
    {
        var files = new FolderSource(Path.Combine(AppContext.BaseDirectory, "content"));
        Assets.Library.AddSource(files);
        BaseLibMgr.InitLibForEditorNotRun();
        Assert.NotNull(DResources.AllocGameObject("Scenes/SceneRelease")?.Transform.Find("Process"));
        DResources.RegistImp(new ResourcesImp());
        // The asset library is shared, so a source left in it would still supply these files to
        // later tests.
        Assets.Library.RemoveSource(files);
    }

    /// <summary>
    /// The rows are a complete list of two assets, a list with one empty name, a list that isn't an
    /// array, and a valid list without developer tools. The second gives 0 and not 1: one bad entry
    /// discards the whole list.
    /// </summary>
    [Theory]
    [InlineData(true, """{"list":[{"asset":"UI/A","use_count":1,"from":0},{"asset":"Town","use_count":1,"from":1}]}""", 2)]
    [InlineData(true, """{"list":[{"asset":"UI/A"},{"asset":""}]}""", 0)]
    [InlineData(true, """{"list":7}""", 0)]
    [InlineData(false, """{"list":[{"asset":"UI/A"}]}""", 0)]
    public void A_simulated_web_build_starts_with_the_complete_preload_list_or_none(bool developer, string list, int count)
    {
        Write(list);
        GameCoreConfig.DeveloperTools = developer;
        Simulate();
        Assert.Equal(count, DWebGLHelper.GetPreloadResourceCount());
    }

    [Fact]
    public void A_web_build_in_the_editor_has_only_preloaded_assets()
    {
        GameCoreConfig.DeveloperTools = true;
        Simulate();
        DPlatform.RegistImp(new Editor());
        GameCoreConfig.UseAssetBundle = false;
        BLogger.SetLevel((uint)BLogLevel.ALL);
        ResourceWebGLHelpSimCaller.Instance.Imp.PreloadStartupWebGLResList(Write("""{"list":[{"asset":"UI/A"}]}"""));
        // UI/A is in the start list and UI/B isn't. Without asset bundles, that alone decides what
        // can be loaded synchronously.
        Assert.True(DResources.IsCanSyncLoad("UI/A"));
        Assert.Throws<InvalidOperationException>(static () => DResources.LoadResourceAsset("UI/B", typeof(Template)));
        // With asset bundles in use the restriction is gone, and UI/B counts as loadable though it
        // was never preloaded.
        GameCoreConfig.UseAssetBundle = true;
        Assert.True(DResources.IsCanSyncLoad("UI/B"));
    }

    [Fact]
    public void A_simulated_preload_takes_time_and_lasts_until_its_groups_are_cleared()
    {
        GameCoreConfig.DeveloperTools = true;
        Simulate();
        DWebGLHelper.BeginPreload();
        // Nothing was added since BeginPreload, so there is no operation to wait for.
        Assert.Null(DWebGLHelper.EndPreload(0, null));

        // Two groups ask for the same asset, which must then outlast the clearing of either one.
        DWebGLHelper.AddPreloadAsset("A", "UI/Bag", -1, needLoadObject: false);
        DWebGLHelper.AddPreloadAsset("B", "UI/Bag", -1, needLoadObject: false);
        var preload = DWebGLHelper.EndPreload(0, null)!;
        // The asset isn't available as soon as the preload is started, only after the engine has
        // run for a while.
        Assert.False(DWebGLHelper.IsCurrInPreload("UI/Bag"));
        RunUntil(() => preload.fin);
        DWebGLHelper.ClearPreloadAsset("A");
        // Group B still holds the asset.
        Assert.True(DWebGLHelper.IsCurrInPreload("UI/Bag"));
        DWebGLHelper.ClearPreloadAsset("B");
        Assert.False(DWebGLHelper.IsCurrInPreload("UI/Bag"));
    }

    [Fact]
    public void A_web_build_logs_fatal_lines_as_errors()
    {
        BLogger.SetLogHandler(new EngineLogHandler());
        BLogger.SetLevel((uint)BLogLevel.ALL);
        GameCoreConfig.RunWebGL = true;
        WebServices.Register();
        var levels = new List<LogLevel>();
        Log.Written += Note;
        // Fatal throws, but its line is written before that, so the list below still gets an entry
        // for it.
        Assert.Throws<InvalidOperationException>(() => BLogger.Fatal("fatal"));
        BLogger.Warning("warning");
        // The event is static and would go on calling this test's handler.
        Log.Written -= Note;
        Assert.Equal([LogLevel.Error, LogLevel.Warning], levels);

        void Note(LogLevel level, string line) => levels.Add(level);
    }

    [Fact]
    public void Configured_pictures_are_downloaded_and_the_last_request_wins()
    {
        using var server = new UpdateServer(m_folder);
        File.WriteAllBytes(Path.Combine(m_folder, "logo.png"), PictureCodec.EncodePng(2, 2, new Color32[4]));
        BaseConfigInfo.DownLogoUrl = server.Address + "/logo.png";
        // No such file is in the served folder, so this request gets a 404.
        BaseConfigInfo.LoginBGUrl = server.Address + "/gone.png";
        BaseConfigInfo.DownLoadingUrl = "";
        MiniGameLib.RegistImp(new Host());
        // Comes after the three addresses are set.
        WebGLImagePrepare.InitUrl();
        var (changed, cancelled, shown) = (NewImage(), NewImage(), NewImage());
        // This picture has an empty address, so the call reports false and the image gets no
        // download.
        Assert.False(UIReleaseTextureHelper.SetReleaseLogo(shown, "loading", false));
        Assert.All([changed, cancelled, shown], image => Assert.True(UIReleaseTextureHelper.SetReleaseLogo(image, "logo", false)));
        // The image now waits for the missing login picture. The logo it asked for first must not
        // appear when it arrives.
        UIReleaseTextureHelper.SetReleaseLogo(changed, "login", false);
        UIReleaseTextureHelper.CancelSetTexture(cancelled);
        // An image stays disabled until its picture is there.
        Assert.False(shown.Enabled);

        RunUntil(() => shown.Enabled);
        // Keeps the engine running 200 ms longer, so that a picture wrongly given to one of the
        // other two images has time to show up.
        var settled = Environment.TickCount64 + 200;
        RunUntil(() => Environment.TickCount64 > settled);
        Assert.NotNull(shown.Sprite);
        Assert.Null(changed.Sprite);
        Assert.Null(cancelled.Sprite);

        UIReleaseTextureHelper.SetReleaseLogo(changed, "logo", false);
        // Holds without another engine step, because the logo has already been downloaded.
        Assert.True(changed.Enabled && changed.Sprite is not null);
    }

    /// <summary>
    /// The override must be in place before the services are registered, as it selects the
    /// simulation.
    /// </summary>
    private static void Simulate()
    {
        BaseConfigInfo.Overrides["preload"] = "simulated";
        WebServices.Register();
    }

    /// <summary>
    /// Returns the path as well, for a test that loads the list itself.
    /// </summary>
    private string Write(string startList)
    {
        var file = Path.Combine(m_folder, "output/ab_webgl/ab/preload_webgl_editor.bytes");
        SafeFile.Write(file, System.Text.Encoding.UTF8.GetBytes(startList));
        return file;
    }

    private static Image NewImage() => new SceneObject("picture", isRect: true).Add<Image>();

    private static void RunUntil(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        EngineLoop.Step(0.01f);
        return condition();
    }, Timeouts.Default));

    private sealed class Host : IMiniGameLib
    {
        public bool IsMiniGame() => true;
    }

    private sealed class Editor : IPlatform
    {
        public bool IsEditorPlatform() => true;

        public bool IsWebGLMode() => true;
    }
}
