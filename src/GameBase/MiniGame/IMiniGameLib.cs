namespace Q9Game;

/// <summary>
/// Functions of the host app in which the game runs as a mini-game. A host only implements those that it has; the defaults behave as
/// without a host.
/// </summary>
public interface IMiniGameLib
{
    bool IsMiniGame() => false;

    /// <summary>Returns the build's configuration, which is used instead of the configuration file.</summary>
    string GetConfigText() => "";

    void Vibrate()
    {
    }

    string GetWXVersion() => "";

    string GetDeviceModel() => "";

    string GetDeviceName() => "";

    string GetDeviceOS() => "";

    /// <summary>"ios", "android", "windows" or "mac".</summary>
    string GetPlatform() => "";

    string GetOpenID() => "";

    string GetSDKVersion() => "";

    /// <param name="audioGID">Id of the sound, chosen by the caller.</param>
    void CreateAudio(string src, uint audioGID, bool loop, float volume, Action canplayCB, Action playCB, Action pauseCB, Action endedCB, Action errorCB)
    {
    }

    bool GetIsPlayingByGID(uint gid) => false;

    void PlayAudioByGID(uint gid)
    {
    }

    bool HasAudio(uint gid) => false;

    void StopAllAudio()
    {
    }

    void StopAudioByGID(uint gid)
    {
    }

    void SetAudioVolumeByGID(uint gid, float volume)
    {
    }

    void DestroyAudioByGID(uint gid)
    {
    }

    void CreateVideo(string name, string src, float x1, float y1, float x2, float y2, bool loop, bool autoplay, bool controls, bool showProgress,
        bool showProgressInControlMode, bool showCenterPlayBtn, bool enableProgressGesture)
    {
    }

    void DestroyVideo(string name)
    {
    }

    void SetStorageSync(string key, string data)
    {
    }

    void SetIntStorageSync(string key, int data)
    {
    }

    void SetFloatStorageSync(string key, float data)
    {
    }

    void RemoveStorageSync(string key)
    {
    }

    string GetStorageSync(string key) => "";

    int GetIntStorageSync(string key) => 0;

    float GetFloatStorageSync(string key) => 0;

    void ClearStorageSync()
    {
    }

    /// <summary>Returns the area of the host's own buttons.</summary>
    void GetWXMenuButtonBoundingClientRect(out int width, out int height, out int left, out int right, out int top, out int bottom) =>
        width = height = left = right = top = bottom = 0;

    void RealtimeLog(string msg)
    {
    }

    void RealtimeWarn(string msg)
    {
    }

    void RealtimeError(string msg)
    {
    }

    void ShareToWXList(string title, string imageUrl, string imageUrlId, string query, bool toCurrentGroup)
    {
    }

    int GetAxisHorizontal() => 0;

    int GetAxisVertical() => 0;

    /// <summary>Asks the player for a permission.</summary>
    /// <param name="cb">Called with 0: undecided, 1: granted, 2: denied; the same for the next two methods.</param>
    void Authorize(string scope, Action<int> cb)
    {
    }

    void GetPrivacySetting(Action<int> cb)
    {
    }

    void GetAuthorizeSetting(string scope, Action<int> cb)
    {
    }

    void RequirePrivacyAuthorize(Action<bool> cb)
    {
    }

    /// <summary>Opens the host's page of permissions.</summary>
    /// <param name="cb">Called with whether it was opened.</param>
    void OpenSetting(Action<bool> cb, bool withSubscriptions)
    {
    }

    /// <param name="cb">Called with the player's name and the URL of his picture.</param>
    void GetUserInfo(Action<string, string> cb)
    {
    }

    void CreateUserInfoButton(Action<bool> onTapCallBack, int left, int top, int width, int height, string lang, bool withCredentials)
    {
    }

    void ShowUserInfoButton()
    {
    }

    void HideUserInfoButton()
    {
    }

    void OpenPage(string openLink)
    {
    }

    /// <param name="cb">Called with the encrypted data, its initialization vector and its signature.</param>
    void GetGameClubData(IReadOnlyDictionary<int, string> typeKeyDic, Action<string, string, string> cb)
    {
    }

    void ShareImageToGameCenter(string url, string loadingTip, string errTip, string shareTitle, string shareContent)
    {
    }

    void ShareCanvasToGameCenter(
        int x, int y, int width, int height, int destWidth, int destHeight,
        string shareErrTip, string deriveErrTip, string shareTitle, string shareContent)
    {
    }

    /// <param name="ratioX">Position as a fraction of the screen's size.</param>
    void CreateGameClubButton(float ratioX, float ratioY)
    {
    }

    void HideGameClubButton()
    {
    }

    /// <summary>Asks the player whether the game may send him messages.</summary>
    /// <param name="cb">Called with an error, and the player's answer for each template.</param>
    void RequestSubscribeMessage(string[] tmplIds, Action<string, IReadOnlyDictionary<string, string>> cb)
    {
    }

    void GetSubscribeSetting(Action<bool> cb)
    {
    }

    /// <summary>Adds a touch handler. The host only shows permission dialogs during a touch.</summary>
    void OnTouchSubscribe(Action<long> cb)
    {
    }

    void OffTouchSubscribe(Action<long> cb)
    {
    }

    void SetKeepScreenOn(bool isOn)
    {
    }

    void SetClipboardData(string data, string tip)
    {
    }

    bool IsQQGame() => false;

    void QQOpenGuildProfile(string id)
    {
    }

    void ExitAppGame()
    {
    }

    void NavigateToMiniProgram(string appId, string path, IReadOnlyDictionary<string, string> extraData, string envVersion)
    {
    }

    /// <param name="cb">Called with the stage of the running version, such as "develop".</param>
    void getAccountInfoSync(Action<string> cb)
    {
    }

    bool IsDyGame() => false;

    void OpenCustomerService()
    {
    }

    /// <summary>Starts to film the screen.</summary>
    /// <param name="cb">Called with an error code and two texts, which the game doesn't read; the same for the next method.</param>
    void DYStartRecord(Action<int, string, string> cb)
    {
    }

    void DYStopRecord(Action<int, string, string> cb)
    {
    }

    /// <param name="cb">Called with an error, which is empty if the film was shared, and details.</param>
    void DYShareRecordVideo(Action<string, IReadOnlyDictionary<string, object>> cb)
    {
    }

    /// <summary>Returns the length of the last film in milliseconds.</summary>
    int GetRecordDuration() => 0;

    void DYKeyboardComplete(Action<string> cb)
    {
    }

    /// <param name="cb">Called with whether the text contains forbidden words.</param>
    void SensitiveWordCheck(string str, Action<bool> cb)
    {
    }
}
