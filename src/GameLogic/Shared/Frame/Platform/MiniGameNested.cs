namespace Q9Game;

/// <summary>Forwards calls to the mini-game host.</summary>
public sealed class MiniGameNested : Singleton<MiniGameNested>
{
    public bool IsInstantGame() => DPlatform.IsInstantGame();

    public void AddListenerWXOnShow(Action cb) => MiniGameLib.AddListenerWXOnShow(cb);

    public void RemoveListenerWXOnShow(Action cb) => MiniGameLib.RemoveListenerWXOnShow(cb);

    /// <summary>Plays a video above the game.</summary>
    /// <param name="name">File name without its extension.</param>
    /// <param name="x1">Left edge of the video as a share of the screen's width; <paramref name="x2"/> is the right one.</param>
    /// <param name="y1">Upper edge as a share of the screen's height; <paramref name="y2"/> is the lower one.</param>
    public void CreateVideo(string name, float x1, float y1, float x2, float y2, bool loop, bool autoplay, bool controls, bool showProgress,
        bool showProgressInControlMode, bool showCenterPlayBtn, bool enableProgressGesture)
    {
        if (name.Length == 0 || BaseConfigInfo.VideoUrl.Length == 0)
            return;

        MiniGameLib.CreateVideo(name, $"{BaseConfigInfo.VideoUrl}{name}.mp4", x1, y1, x2, y2, loop, autoplay, controls, showProgress,
            showProgressInControlMode, showCenterPlayBtn, enableProgressGesture);
    }

    public void DestroyVideo(string name)
    {
        if (name.Length > 0)
            MiniGameLib.DestroyVideo(name);
    }

    /// <summary>Checks a text with the host's word filter.</summary>
    /// <param name="cb">Receives a replacement of asterisks with the same length. Only called if the text isn't allowed.</param>
    public void SensitiveWordCheck(string str, Action<string> cb) => MiniGameLib.SensitiveWordCheck(str, isBad =>
    {
        if (isBad)
            cb(new('*', str.Length));
    });

    public void SetKeepScreenOn(bool isOn) => MiniGameLib.SetKeepScreenOn(isOn);

    public void SetClipboardData(string data, string tip) => MiniGameLib.SetClipboardData(data, tip);

    public bool IsQQGame() => MiniGameLib.IsQQGame();

    public void QQOpenGuildProfile(string id) => MiniGameLib.QQOpenGuildProfile(id);

    public void ExitAppGame() => MiniGameLib.ExitAppGame();

    public void NavigateToMiniProgram(string appId, string path, IReadOnlyDictionary<string, string> extraData, string envVersion) =>
        MiniGameLib.NavigateToMiniProgram(appId, path, extraData, envVersion);

    public void getAccountInfoSync(Action<string> cb) => MiniGameLib.getAccountInfoSync(cb);

    public void Authorize(string scope, Action<int> cb) => MiniGameLib.Authorize(scope, cb);

    public void GetPrivacySetting(Action<int> cb) => MiniGameLib.GetPrivacySetting(cb);

    public void GetAuthorizeSetting(string scope, Action<int> cb) => MiniGameLib.GetAuthorizeSetting(scope, cb);

    public void RequirePrivacyAuthorize(Action<bool> cb) => MiniGameLib.RequirePrivacyAuthorize(cb);

    public void OpenSetting(Action<bool> cb, bool withSubscriptions) => MiniGameLib.OpenSetting(cb, withSubscriptions);

    public void OpenPage(string openLink) => MiniGameLib.OpenPage(openLink);

    public void GetGameClubData(IReadOnlyDictionary<int, string> typeKeyDic, Action<string, string, string> cb) => MiniGameLib.GetGameClubData(typeKeyDic, cb);

    public string GetSDKVersion() => MiniGameLib.GetSDKVersion();

    public bool IsDyGame() => MiniGameLib.IsDyGame();

    public void OpenCustomerService() => MiniGameLib.OpenCustomerService();

    public void DYStartRecord(Action<int, string, string> cb) => MiniGameLib.DYStartRecord(cb);

    public void DYStopRecord(Action<int, string, string> cb) => MiniGameLib.DYStopRecord(cb);

    public void DYShareRecordVideo(Action<string, IReadOnlyDictionary<string, object>> cb) => MiniGameLib.DYShareRecordVideo(cb);

    public int GetRecordDuration() => MiniGameLib.GetRecordDuration();
}
