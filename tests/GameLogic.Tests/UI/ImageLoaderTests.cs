/*
 * Tests how pictures are fetched, kept on disk and shown, with a small HTTP server in the same
 * process. The constructor points App.SaveFolder at a temporary folder and starts Serve, which
 * answers in the background and counts requests in m_served. Tests ask for pictures through Ask,
 * whose callbacks add names to m_shown. Wait and Until draw frames until the expected state is
 * there, as the loader needs frames to go on.
 */
using System.Net;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fetches pictures from a web server on this machine.</summary>
public class ImageLoaderTests : WindowTest
{
    private readonly HttpListener m_server;
    /// <summary>
    /// The field initializer runs before the constructor's body, so m_folder holds the folder from
    /// before the switch.
    /// </summary>
    private readonly string m_address, m_folder = App.SaveFolder;
    private readonly List<string> m_shown = [];
    private int m_served;

    public ImageLoaderTests()
    {
        App.SaveFolder = Directory.CreateTempSubdirectory().FullName;
        DFileUtil.RegistImp(new FileUtilImp());
        DJson.RegistImp(new JsonImp());
        m_server = LocalWeb.Listen(out var port);
        m_address = $"http://127.0.0.1:{port}/";
        // Runs up to its first wait for a request, so the pictures are encoded before the
        // constructor ends. The task is dropped, and closing the listener ends it.
        _ = Serve();
    }

    public override void Dispose()
    {
        m_server.Close();
        PlatformConfigMgr.LocalServerConfig = null;
        // Must come before the old folder is restored, or that one would be deleted. The server is
        // closed first, so that no more answers come.
        Directory.Delete(App.SaveFolder, true);
        App.SaveFolder = m_folder;
        base.Dispose();
    }

    [Fact]
    public void A_picture_is_fetched_once_and_kept_over_the_next_start()
    {
        Ask("a");
        Ask("a");
        Ask("missing");
        Wait(2);
        // One request serves both callbacks. The missing picture calls nobody and isn't counted by
        // the server.
        Assert.Equal((1, "a a"), (m_served, string.Join(' ', m_shown)));

        ImageLoaderMgr.Instance.ClearData();
        Ask("a");
        Wait(3);
        // ClearData empties only the memory. The picture comes from disk, so the count stays at 1.
        Assert.Equal(1, m_served);

        // What was cut off on its way to the disk is fetched anew.
        ImageLoaderMgr.Instance.ClearData();
        // Single also proves that the failed request left no file behind.
        File.WriteAllText(Assert.Single(Directory.GetFiles(ImageLoaderMgr.LocalImagePath)), "broken");
        Ask("a");
        Wait(4);
        Assert.Equal(2, m_served);
    }

    [Fact]
    public void Only_the_last_request_of_an_image_counts_and_files_of_the_machine_are_no_pictures()
    {
        var shell = Ask("a");
        shell.Dispose();
        Ask("b").condition = _ => false;
        ImageLoaderMgr.Instance.AddImagePath(new Uri(Path.Combine(App.SaveFolder, "own.png")).AbsoluteUri, (_, name) => m_shown.Add(name), true);
        Ask("c");
        Wait(1);
        Assert.Equal(["c"], m_shown);
    }

    /// <summary>
    /// Fixed values, because string.GetHashCode differs from one process to the next in .NET.
    /// Another result would make kept files impossible to find again.
    /// </summary>
    [Theory]
    [InlineData("", 371857150)]
    [InlineData("a", 372029373)]
    public void Files_keep_their_names_on_every_machine(string url, int hash) => Assert.Equal(hash, ImageLoaderMgr.GetStableHash(url));

    [Fact]
    public void Names_and_kinds_are_read_from_paths()
    {
        // Both kinds of slash separate names, and a path without any gives an empty name. The
        // ending is read regardless of case, and without one the kind is image/jpg.
        Assert.Equal(("c.PNG", ""), (ImageLoaderMgr.GetFileNameByPath(@"a/b\c.PNG"), ImageLoaderMgr.GetFileNameByPath("c.png")));
        Assert.Equal(("image/png", "image/jpg"), (ImageLoaderMgr.GetImageMineByPath("c.PNG"), ImageLoaderMgr.GetImageMineByPath("c")));
    }

    [Fact]
    public void Pictures_with_writing_come_in_the_language_of_the_player()
    {
        // The language is set before Init, which loads the list of translated pictures.
        PlatformConfigMgr.LocalServerConfig = _ => $$"""{"Platform":[{"Name":"","DownloadImageUrlPath":"{{m_address}}"}]}""";
        (LocalizationManager.Instance.ImageNeedTranslate, LocalizationManager.Instance.CurrentLanguageSign) = (true, "en");
        ServerImageConfigMgr.Instance.Init();
        Until(() => ServerImageConfigMgr.Instance.IsMultiImage("btn_gray"));

        var image = new SceneObject("image", null, true).Add<Image>();
        UISpriteHelper.Instance.SetSprite(image, "btn_red");
        Until(() => image.Sprite?.Name == "btn_red");
        UISpriteHelper.Instance.SetSprite(image, "btn_gray");
        // The fetched picture has no name, unlike the built-in sprite, and that tells them apart.
        Until(() => image.Sprite?.Name == "");
        Assert.False(ServerImageConfigMgr.Instance.IsNeedUpdate("btn_gray"));

        // It is too late for one that has been replaced.
        UISpriteHelper.Instance.SetSprite(image, "btn_gray");
        UISpriteHelper.Instance.SetSprite(image, "btn_red");
        // Another picture is fetched to let time pass, in which a late btn_gray could overwrite
        // btn_red.
        Ask("a");
        Wait(1);
        Assert.Equal("btn_red", image.Sprite?.Name);
    }

    [Fact]
    public void A_players_photo_is_kept_no_larger_than_it_is_shown()
    {
        PlatformConfigMgr.LocalServerConfig = _ => $$"""{"Platform":[{"Name":"","UploadImageUrlPath":"{{m_address}}upload"}]}""";
        Sprite? photo = null;
        ImageLoaderMgr.Instance.AddImagePath("/0123456789.large.png", (sprite, _) => photo = sprite);
        Until(() => photo is not null);
        // The longer side is limited to 512 and the shape is kept: 2000 x 1000 becomes 512 x 256.
        Assert.Equal((512, 256), (photo!.Texture.Width, photo.Texture.Height));
    }

    private ImageLoaderCallbackShell Ask(string name) => ImageLoaderMgr.Instance.AddImagePath($"{m_address}{name}.png", (_, shown) => m_shown.Add(shown), true);

    /// <summary>
    /// Counts from the start of the test, since m_shown is never emptied.
    /// </summary>
    private void Wait(int count) => Until(() => m_shown.Count >= count);

    private static void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Frame(0);
        return condition();
    }, Patience.Limit));

    private async Task Serve()
    {
        var picture = PictureCodec.EncodePng(2, 2, new Color32[4]);
        // The array must hold width times height pixels, here 2000 * 1000.
        var large = PictureCodec.EncodePng(2000, 1000, new Color32[2_000_000]);
        var translated = """[{"spritename":"btn_gray","filename":"gray_en","md5":"1"}]"""u8.ToArray();
        while (m_server.IsListening)
        {
            var context = await m_server.GetContextAsync();
            var path = context.Request.Url!.AbsolutePath;
            var isMissing = path.Contains("missing");
            // Counted before the answer is sent, so the number is right once a picture is shown.
            m_served += isMissing ? 0 : 1;
            context.Response.StatusCode = isMissing ? 404 : 200;
            var answer = path.EndsWith(".bytes", StringComparison.Ordinal) ? translated : path.Contains("large") ? large : picture;
            context.Response.Close(isMissing ? [] : answer, false);
        }
    }
}
