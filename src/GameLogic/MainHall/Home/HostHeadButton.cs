using Engine;

namespace Q9Game;

/// <summary>
/// Places the host app's permission button over the player's avatar. Only a tap on it lets the game read his picture there. It disappears after the first
/// tap.
/// </summary>
public static class HostHeadButton
{
    private const string c_touched = "OnTapUserInfoButton", c_scope = "scope.userInfo", c_language = "zh_CN";

    /// <summary>State of a permission that the player has granted.</summary>
    private const int c_allowed = 1;

    /// <summary>Size of the button in pixels.</summary>
    private const int c_size = 84;

    /// <param name="head">The avatar. Its position is read one frame later, when the layout is done.</param>
    public static void CreateOver(Transform head)
    {
        if (!MiniGameLib.IsMiniGame() || Preferences.Get(c_touched).Length > 0)
            return;

        MiniGameLib.GetAuthorizeSetting(c_scope, state =>
        {
            if (state != c_allowed)
                GameTimerMgr.Instance.CreateOnceFrameTimer("WXCreateUserInfoButton", () => Create(head));
        });
    }

    private static void Create(Transform head)
    {
        if (head.OrNull() is null || UISys.Mgr.Camera.OrNull()?.WorldToScreen(head.Position) is not { } middle)
            return;

        var left = (int)middle.X - c_size / 2;
        var top = (int)(Screen.Height - middle.Y) - c_size / 2;
        MiniGameLib.CreateUserInfoButton(OnTouched, left, top, c_size, c_size, c_language, withCredentials: false);
    }

    private static void OnTouched(bool isAllowed)
    {
        Preferences.Set(c_touched, "1");
        MiniGameLib.HideUserInfoButton();
        if (isAllowed)
            RequestPicture();

        UISys.Mgr.ShowWindowAsync<PersonSettingUI>();
    }

    /// <summary>Requests the picture. If the player uses a photo, that is deleted first.</summary>
    private static void RequestPicture()
    {
        var images = WXHeadImageMgr.Instance;
        if (HeadDataMgr.Instance.GetCurUseHeadParamByType(HeadUIType.Head_IconPage) is { m_isCustom: true } photo)
        {
            images.NeedUploadHead = true;
            HeadNetMgr.Instance.SendDeletePhotoReq(photo.m_id);
        }
        else
        {
            images.RequestHeadImage();
        }
    }
}
