/*
 * Gives one reused head widget a series of players and checks the name of the shown sprite after
 * each change, so that no earlier player's picture stays or comes back late. The constructor moves
 * the save folder to a temporary one, writes a photo into the image cache there and opens a window
 * with the widget. The test then calls SetValue again and again on that widget, and Dispose
 * removes the folder and restores the settings.
 */
using Engine;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Player;

public class PlayerHeadItemTests : PlayerTest
{
    private const string c_photo = "/abcdef01.png";

    /// <summary>
    /// Field initializers run before the constructor's body, so this holds the folder that was set
    /// before the test replaced it.
    /// </summary>
    private readonly string m_folder = App.SaveFolder;
    private PlayerHeadItem m_item = null!;

    public PlayerHeadItemTests()
    {
        App.SaveFolder = Directory.CreateTempSubdirectory().FullName;
        DFileUtil.RegistImp(new FileUtilImp());
        PlatformConfigMgr.LocalServerConfig = static _ => """{"Platform":[{"Name":"","UploadImageUrlPath":"http://localhost:1/upload"}]}""";

        // The photo is in the local cache.
        var picture = PictureCodec.EncodePng(2, 2, new Color32[4]);
        var name = ImageLoaderMgr.GetStableHash(PlatformConfigMgr.Instance.ConvertImagePath(c_photo[1..]));
        SafeFile.Write(Path.Combine(ImageLoaderMgr.LocalImagePath, $"{name}"), picture);
        Mgr.ShowWindowAsync<MessageBoxUI>(window => m_item = window.CreateWidgetByType<PlayerHeadItem>(window.transform));
    }

    /// <summary>
    /// Null if the icon is missing, disabled or without a sprite. A photo's sprite has an empty
    /// name, which the test can therefore tell from no icon.
    /// </summary>
    private string? Shown => m_item.FindChildComponent<Image>("IconMask/m_imgIcon") is { Enabled: true } icon ? icon.Sprite?.Name : null;

    [Fact]
    public void A_reused_head_icon_never_shows_the_previous_player()
    {
        m_item.SetValue(PlayerHeadInfo.Of(1003, 0, 0, ""));
        Until(() => Shown is not null);
        Assert.Equal("head_05", Shown);

        // A photo that can't be loaded is replaced by the head icon of the body type.
        m_item.SetValue(PlayerHeadInfo.Of(0, 0, 0, "/fedcba01.png"), RoleBodyType.ROLE_BODY_MALE);
        Assert.Equal("head_01", Shown);

        // A photo that arrives when another player is shown.
        m_item.SetValue(PlayerHeadInfo.Of(0, 0, 0, c_photo), RoleBodyType.ROLE_BODY_MALE);
        m_item.SetValue(PlayerHeadInfo.Of(1001, 2, 0, ""));
        // The test requests the same photo itself. Once this callback has run, the photo has been
        // delivered, so the check below can't pass merely because it came too early.
        var isServed = false;
        ImageLoaderMgr.Instance.AddImagePath(c_photo, (_, _) => isServed = true);
        Until(() => isServed);
        Assert.Equal("head_02", Shown);

        m_item.SetValue(PlayerHeadInfo.Of(0, 0, 0, c_photo), RoleBodyType.ROLE_BODY_MALE);
        Assert.Equal("", Shown);

        // Records of teammates lack the photo's address.
        m_item.SetValue(new CSRoleBaseShowData { BodyType = (byte)RoleBodyType.ROLE_BODY_MALE }, false);
        Assert.Equal("head_01", Shown);

        m_item.SetValue(PlayerHeadInfo.Of(77, 0, 0, ""));
        Assert.Null(Shown);
    }

    public override void Dispose()
    {
        PlatformConfigMgr.LocalServerConfig = null;
        // App.SaveFolder still names the temporary folder here. If it were restored first, the
        // real one would be deleted.
        Directory.Delete(App.SaveFolder, true);
        App.SaveFolder = m_folder;
        base.Dispose();
    }

    /// <summary>
    /// Runs frames in which no time passes until the condition holds, and fails the test at the
    /// timeout.
    /// </summary>
    private static void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Frame(0);
        return condition();
    }, Timeouts.Default));
}
