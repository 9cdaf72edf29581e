/*
 * Checks how pictures are fetched, cached, cancelled, translated and scaled. The constructor moves
 * the save folder to a new temporary directory, registers the file and JSON helpers and starts
 * Serve, which answers requests until Dispose closes the listener. Tests wait with Until, which
 * runs frames until a condition holds. Callbacks add the shown names to m_shown, while m_served
 * tells downloads from cache hits.
 */
using System.Net;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Tests downloading pictures, with a local web server.</summary>
public class ImageLoaderTests : WindowTest
{
    private readonly HttpListener m_server;
    /// <summary>
    /// m_folder is set before the constructor's body replaces the save folder, so it keeps the one
    /// that Dispose restores.
    /// </summary>
    private readonly string m_address, m_folder = App.SaveFolder;
    private readonly List<string> m_shown = [];
    /// <summary>
    /// Counts answers with status 200 only; a missing picture doesn't add to it.
    /// </summary>
    private int m_served;

    public ImageLoaderTests()
    {
        App.SaveFolder = Directory.CreateTempSubdirectory().FullName;
        DFileUtil.RegistImp(new FileUtilImp());
        DJson.RegistImp(new JsonImp());
        m_server = LocalWeb.Listen(out var port);
        m_address = $"http://127.0.0.1:{port}/";
        // Runs up to its first wait here, so the pictures are encoded before a test sends a
        // request. The task isn't awaited, as it lasts as long as the listener.
        _ = Serve();
    }

    public override void Dispose()
    {
        m_server.Close();
        PlatformConfigMgr.LocalServerConfig = null;
        // Must come before the folder is restored, or the previous save folder would be deleted.
        Directory.Delete(App.SaveFolder, true);
        App.SaveFolder = m_folder;
        base.Dispose();
    }

    [Fact]
    public void Downloaded_pictures_are_cached_across_restarts()
    {
        RequestPicture("a");
        RequestPicture("a");
        RequestPicture("missing");
        WaitForPictures(2);
        // Two requests for the same picture share one download, yet both callbacks run.
        Assert.Equal((1, "a a"), (m_served, string.Join(' ', m_shown)));

        // Acts as the restart: the file on disk remains, so the next request leaves m_served at 1.
        ImageLoaderMgr.Instance.ClearData();
        RequestPicture("a");
        WaitForPictures(3);
        Assert.Equal(1, m_served);

        // A damaged cache file is downloaded again.
        ImageLoaderMgr.Instance.ClearData();
        File.WriteAllText(Assert.Single(Directory.GetFiles(ImageLoaderMgr.LocalImagePath)), "broken");
        RequestPicture("a");
        WaitForPictures(4);
        Assert.Equal(2, m_served);
    }

    [Fact]
    public void Cancelled_requests_and_local_files_show_no_picture()
    {
        var shell = RequestPicture("a");
        shell.Dispose();
        RequestPicture("b").condition = _ => false;
        ImageLoaderMgr.Instance.AddImagePath(new Uri(Path.Combine(App.SaveFolder, "own.png")).AbsoluteUri, (_, name) => m_shown.Add(name), true);
        // Requested last, so that its arrival is the moment to check that none of the earlier ones
        // was shown.
        RequestPicture("c");
        WaitForPictures(1);
        Assert.Equal(["c"], m_shown);
    }

    /// <summary>
    /// Pins exact values, because string.GetHashCode differs between processes and a cached file
    /// must be found again after a restart.
    /// </summary>
    [Theory]
    [InlineData("", 371857150)]
    [InlineData("a", 372029373)]
    public void Cache_file_names_are_the_same_on_every_machine(string url, int hash) => Assert.Equal(hash, ImageLoaderMgr.GetStableHash(url));

    [Fact]
    public void File_names_and_image_types_are_read_from_paths()
    {
        // A path without a folder gives an empty name. The case of the extension doesn't matter
        // for the type, and a path without one counts as image/jpg.
        Assert.Equal(("c.PNG", ""), (ImageLoaderMgr.GetFileNameByPath(@"a/b\c.PNG"), ImageLoaderMgr.GetFileNameByPath("c.png")));
        Assert.Equal(("image/png", "image/jpg"), (ImageLoaderMgr.GetImageMineByPath("c.PNG"), ImageLoaderMgr.GetImageMineByPath("c")));
    }

    [Fact]
    public void Pictures_with_text_are_loaded_in_the_players_language()
    {
        PlatformConfigMgr.LocalServerConfig = _ => $$"""{"Platform":[{"Name":"","DownloadImageUrlPath":"{{m_address}}"}]}""";
        (LocalizationManager.Instance.ImageNeedTranslate, LocalizationManager.Instance.CurrentLanguageSign) = (true, "en");
        ServerImageConfigMgr.Instance.Init();
        // Waits for the list that Serve sends for paths ending in .bytes. It names only btn_gray,
        // so btn_red keeps its own sprite.
        Until(() => ServerImageConfigMgr.Instance.IsMultiImage("btn_gray"));

        var image = new SceneObject("image", isRect: true).Add<Image>();
        UISpriteHelper.Instance.SetSprite(image, "btn_red");
        Until(() => image.Sprite?.Name == "btn_red");
        UISpriteHelper.Instance.SetSprite(image, "btn_gray");
        // The downloaded sprite has an empty name, which tells it from the game's own btn_gray.
        Until(() => image.Sprite?.Name == "");
        Assert.False(ServerImageConfigMgr.Instance.IsNeedUpdate("btn_gray"));

        // The sprite arrives after another one was set.
        UISpriteHelper.Instance.SetSprite(image, "btn_gray");
        UISpriteHelper.Instance.SetSprite(image, "btn_red");
        // Lets frames pass until a later request is done, so that a late btn_gray would have
        // replaced btn_red by then.
        RequestPicture("a");
        WaitForPictures(1);
        Assert.Equal("btn_red", image.Sprite?.Name);
    }

    [Fact]
    public void Large_photos_are_scaled_down_to_their_displayed_size()
    {
        PlatformConfigMgr.LocalServerConfig = _ => $$"""{"Platform":[{"Name":"","UploadImageUrlPath":"{{m_address}}upload"}]}""";
        Sprite? photo = null;
        ImageLoaderMgr.Instance.AddImagePath("/0123456789.large.png", (sprite, _) => photo = sprite);
        Until(() => photo is not null);
        // The longer side shrinks from 2000 to 512, and 1000 × 0.256 = 256 keeps the proportions.
        Assert.Equal((512, 256), (photo!.Texture.Width, photo.Texture.Height));
    }

    private ImageLoaderCallbackShell RequestPicture(string name) =>
        ImageLoaderMgr.Instance.AddImagePath($"{m_address}{name}.png", (_, shown) => m_shown.Add(shown), true);

    private void WaitForPictures(int count) => Until(() => m_shown.Count >= count);

    /// <summary>
    /// Runs a frame before each look at the condition, and fails the test when the time limit is
    /// reached.
    /// </summary>
    private static void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Frame(0);
        return condition();
    }, Timeouts.Default));

    private async Task Serve()
    {
        var picture = PictureCodec.EncodePng(2, 2, new Color32[4]);
        var large = PictureCodec.EncodePng(2000, 1000, new Color32[2_000_000]);
        var translated = """[{"spritename":"btn_gray","filename":"gray_en","md5":"1"}]"""u8.ToArray();
        while (m_server.IsListening)
        {
            var context = await m_server.GetContextAsync();
            var path = context.Request.Url!.AbsolutePath;
            var isMissing = path.Contains("missing");
            // Counted before the answer is sent, so a test that has seen a picture finds it
            // included.
            m_served += isMissing ? 0 : 1;
            context.Response.StatusCode = isMissing ? 404 : 200;
            var answer = path.EndsWith(".bytes", StringComparison.Ordinal) ? translated : path.Contains("large") ? large : picture;
            context.Response.Close(isMissing ? [] : answer, false);
        }
    }
}
