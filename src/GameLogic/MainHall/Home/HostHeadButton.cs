using Engine;

namespace Q9Game;

/// <summary>
/// The mini-game's host only tells who the player is when he touches a button of the host's own. It lies over his head on the
/// home screen until he has touched it once.
/// </summary>
public static class HostHeadButton
{
    private const string c_touched = "OnTapUserInfoButton", c_scope = "scope.userInfo", c_language = "zh_CN";
    private const int c_allowed = 1;

    /// <summary>Pixels.</summary>
    private const int c_size = 84;

    /// <param name="head">Its place counts once the screen stands, a frame after it was made.</param>
    public static void Place(Transform head)
    {
        if (!MiniGameLib.IsMiniGame() || Preferences.Get(c_touched).Length > 0) return;
        MiniGameLib.GetAuthorizeSetting(c_scope, state =>
        {
            if (state != c_allowed) GameTimerMgr.Instance.CreateOnceFrameTimer("WXCreateUserInfoButton", () => Create(head));
        });
    }

    private static void Create(Transform head)
    {
        if (head.OrNull() is null || UISys.Mgr.Camera.OrNull()?.WorldToScreen(head.Position) is not { } middle) return;
        var (left, top) = ((int)middle.X - c_size / 2, (int)(Screen.Height - middle.Y) - c_size / 2);
        MiniGameLib.CreateUserInfoButton(OnTouched, left, top, c_size, c_size, c_language, false);
    }

    private static void OnTouched(bool isAllowed)
    {
        Preferences.Set(c_touched, "1");
        MiniGameLib.HideUserInfoButton();
        if (isAllowed) TakeImage();
        UISys.Mgr.ShowWindowAsync<PersonSettingUI>();
    }

    /// <summary>A photo that the player wears makes room first.</summary>
    private static void TakeImage()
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
