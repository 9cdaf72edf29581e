/*
 * Static access to the app that hosts the game as a mini-game. Nearly all methods forward their
 * arguments unchanged to Host, which is the installed implementation or, without one, an object
 * with the interface's defaults. Callers therefore need no null checks, but they get empty, zero
 * or false results, and their callbacks are not called. Apart from forwarding, the class keeps the
 * listeners for the player's return and copies invitation parameters from a link to
 * MiniGameShareInfo.
 */
namespace Q9Game;

/// <inheritdoc cref="IMiniGameLib"/>
public sealed class MiniGameLib : BaseClsTemplate<IMiniGameLib>
{
    /// <summary>
    /// Typed as the interface because default interface methods can't be called through the class
    /// that inherits them.
    /// </summary>
    private static readonly IMiniGameLib s_none = new NoHost();

    /// <summary>Called when the player returns to the mini-game.</summary>
    private static Action? m_miniGameOnshow;

    /// <summary>
    /// Compares exactly, including case. Without a host the platform is empty, so this and
    /// IsAndroidPlatform are both false; one being false doesn't imply the other.
    /// </summary>
    public static bool IsIosPlatform => GetPlatform() == "ios";

    public static bool IsAndroidPlatform => GetPlatform() == "android";

    /// <summary>
    /// Evaluated at each call, so an implementation installed later is used from the next call on.
    /// </summary>
    private static IMiniGameLib Host => m_imp ?? s_none;

    /// <summary>
    /// Adding the same callback twice makes it run twice per return.
    /// </summary>
    public static void AddListenerWXOnShow(Action cb) => m_miniGameOnshow += cb;

    /// <summary>
    /// Needs a delegate equal to the added one, so keep a lambda in a variable to be able to remove
    /// it. Removing an unknown callback does nothing.
    /// </summary>
    public static void RemoveListenerWXOnShow(Action cb) => m_miniGameOnshow -= cb;

    /// <summary>
    /// Runs the listeners in the order in which they were added; an exception in one keeps the
    /// later ones from running. Does nothing if there are none.
    /// </summary>
    public static void MiniOnShowCallBack() => m_miniGameOnshow?.Invoke();

    /// <summary>Stores who invited the player, from the parameters of the link that opened the game.</summary>
    public static void OnShowShareResult(IReadOnlyDictionary<string, string>? queryDic)
    {
        // Without parameters the values of an earlier invitation stay.
        if (queryDic is null)
            return;

        Read("inviter_svrid", ref MiniGameShareInfo.m_inviter_svrid);
        Read("inviter_roleid", ref MiniGameShareInfo.m_inviter_roleid);
        Read("type", ref MiniGameShareInfo.m_inviter_type);
        Read("inviter_chapterId", ref MiniGameShareInfo.m_inviter_chapterId);

        // A missing key keeps the field's current value, while a key with an empty value
        // overwrites it. A link with only "type" thus changes the inviter's type and leaves the
        // other three fields as they were.
        void Read(string key, ref string field) => field = queryDic.GetValueOrDefault(key, field);
    }

    /// <param name="bottom">Lower edge of the host's own buttons.</param>
    public static void GetWXMenuButtonBoundingClientRect(out int bottom) =>
        Host.GetWXMenuButtonBoundingClientRect(out _, out _, out _, out _, out _, out bottom);

    /// <summary>
    /// False without a host. LocalStorage uses this to choose between the host's storage and
    /// Preferences.
    /// </summary>
    public static bool IsMiniGame() => Host.IsMiniGame();

    public static string GetConfigText() => Host.GetConfigText();

    public static void Vibrate() => Host.Vibrate();

    public static string GetWXVersion() => Host.GetWXVersion();

    public static string GetDeviceModel() => Host.GetDeviceModel();

    public static string GetDeviceName() => Host.GetDeviceName();

    public static string GetDeviceOS() => Host.GetDeviceOS();

    public static string GetPlatform() => Host.GetPlatform();

    public static string GetOpenID() => Host.GetOpenID();

    public static string GetSDKVersion() => Host.GetSDKVersion();

    /// <summary>
    /// The caller chooses audioGID and passes the same id to the other audio methods. Without a
    /// host no sound is created and none of the five callbacks runs, so don't wait for canplayCB
    /// there.
    /// </summary>
    public static void CreateAudio(
        string src, uint audioGID, bool loop, float volume, Action canplayCB, Action playCB, Action pauseCB, Action endedCB, Action errorCB) =>
        Host.CreateAudio(src, audioGID, loop, volume, canplayCB, playCB, pauseCB, endedCB, errorCB);

    public static bool GetIsPlayingByGID(uint gid) => Host.GetIsPlayingByGID(gid);

    public static void PlayAudioByGID(uint gid) => Host.PlayAudioByGID(gid);

    /// <summary>
    /// False without a host, even after CreateAudio.
    /// </summary>
    public static bool HasAudio(uint gid) => Host.HasAudio(gid);

    public static void StopAllAudio() => Host.StopAllAudio();

    public static void StopAudioByGID(uint gid) => Host.StopAudioByGID(gid);

    public static void SetAudioVolumeByGID(uint gid, float volume) => Host.SetAudioVolumeByGID(gid, volume);

    public static void DestroyAudioByGID(uint gid) => Host.DestroyAudioByGID(gid);

    public static void CreateVideo(
        string name, string src, float x1, float y1, float x2, float y2, bool loop, bool autoplay, bool controls,
        bool showProgress, bool showProgressInControlMode, bool showCenterPlayBtn, bool enableProgressGesture) =>
        Host.CreateVideo(
            name, src, x1, y1, x2, y2, loop, autoplay, controls,
            showProgress, showProgressInControlMode, showCenterPlayBtn, enableProgressGesture);

    public static void DestroyVideo(string name) => Host.DestroyVideo(name);

    /// <summary>
    /// Without a host the data is dropped, so check IsMiniGame first, as LocalStorage does.
    /// </summary>
    public static void SetStorageSync(string key, string data) => Host.SetStorageSync(key, data);

    public static void SetIntStorageSync(string key, int data) => Host.SetIntStorageSync(key, data);

    public static void SetFloatStorageSync(string key, float data) => Host.SetFloatStorageSync(key, data);

    public static void RemoveStorageSync(string key) => Host.RemoveStorageSync(key);

    /// <summary>
    /// LocalStorage.GetOrCreate takes an empty result as a missing value and then creates and
    /// stores a new one.
    /// </summary>
    public static string GetStorageSync(string key) => Host.GetStorageSync(key);

    /// <summary>
    /// The default is 0, so without a host the result can't be told from a stored 0; the same holds
    /// for floats.
    /// </summary>
    public static int GetIntStorageSync(string key) => Host.GetIntStorageSync(key);

    public static float GetFloatStorageSync(string key) => Host.GetFloatStorageSync(key);

    public static void ClearStorageSync() => Host.ClearStorageSync();

    /// <summary>
    /// Messages are dropped without a host, so this and the next two methods don't replace a normal
    /// log.
    /// </summary>
    public static void RealtimeLog(string msg) => Host.RealtimeLog(msg);

    public static void RealtimeWarn(string msg) => Host.RealtimeWarn(msg);

    public static void RealtimeError(string msg) => Host.RealtimeError(msg);

    public static void ShareToWXList(string title, string imageUrl, string imageUrlId, string query, bool toCurrentGroup) =>
        Host.ShareToWXList(title, imageUrl, imageUrlId, query, toCurrentGroup);

    /// <summary>
    /// Both axes are 0 without a host, which is the same as no input.
    /// </summary>
    public static int GetAxisHorizontal() => Host.GetAxisHorizontal();

    public static int GetAxisVertical() => Host.GetAxisVertical();

    /// <summary>
    /// Without a host the callback doesn't run, not even with a denial. The same holds for the
    /// other permission queries below, so code that must go on in any case can't depend on the
    /// answer.
    /// </summary>
    public static void Authorize(string scope, Action<int> cb) => Host.Authorize(scope, cb);

    public static void GetPrivacySetting(Action<int> cb) => Host.GetPrivacySetting(cb);

    public static void GetAuthorizeSetting(string scope, Action<int> cb) => Host.GetAuthorizeSetting(scope, cb);

    public static void RequirePrivacyAuthorize(Action<bool> cb) => Host.RequirePrivacyAuthorize(cb);

    public static void OpenSetting(Action<bool> cb, bool withSubscriptions) => Host.OpenSetting(cb, withSubscriptions);

    public static void GetUserInfo(Action<string, string> cb) => Host.GetUserInfo(cb);

    public static void CreateUserInfoButton(Action<bool> onTapCallBack, int left, int top, int width, int height, string lang, bool withCredentials) =>
        Host.CreateUserInfoButton(onTapCallBack, left, top, width, height, lang, withCredentials);

    public static void ShowUserInfoButton() => Host.ShowUserInfoButton();

    public static void HideUserInfoButton() => Host.HideUserInfoButton();

    public static void OpenPage(string openLink) => Host.OpenPage(openLink);

    public static void GetGameClubData(IReadOnlyDictionary<int, string> typeKeyDic, Action<string, string, string> cb) => Host.GetGameClubData(typeKeyDic, cb);

    public static void ShareImageToGameCenter(string url, string loadingTip, string errTip, string shareTitle, string shareContent) =>
        Host.ShareImageToGameCenter(url, loadingTip, errTip, shareTitle, shareContent);

    public static void ShareCanvasToGameCenter(
        int x, int y, int width, int height, int destWidth, int destHeight,
        string shareErrTip, string deriveErrTip, string shareTitle, string shareContent) =>
        Host.ShareCanvasToGameCenter(x, y, width, height, destWidth, destHeight, shareErrTip, deriveErrTip, shareTitle, shareContent);

    public static void CreateGameClubButton(float ratioX, float ratioY) => Host.CreateGameClubButton(ratioX, ratioY);

    public static void HideGameClubButton() => Host.HideGameClubButton();

    public static void RequestSubscribeMessage(string[] tmplIds, Action<string, IReadOnlyDictionary<string, string>> cb) =>
        Host.RequestSubscribeMessage(tmplIds, cb);

    public static void GetSubscribeSetting(Action<bool> cb) => Host.GetSubscribeSetting(cb);

    /// <summary>
    /// Passed on to the host; unlike the listeners for the player's return, the handlers are not
    /// stored in this class.
    /// </summary>
    public static void OnTouchSubscribe(Action<long> cb) => Host.OnTouchSubscribe(cb);

    public static void OffTouchSubscribe(Action<long> cb) => Host.OffTouchSubscribe(cb);

    public static void SetKeepScreenOn(bool isOn) => Host.SetKeepScreenOn(isOn);

    public static void SetClipboardData(string data, string tip) => Host.SetClipboardData(data, tip);

    public static bool IsQQGame() => Host.IsQQGame();

    public static void QQOpenGuildProfile(string id) => Host.QQOpenGuildProfile(id);

    /// <summary>
    /// Does nothing without a host, so the code after the call must be able to continue.
    /// </summary>
    public static void ExitAppGame() => Host.ExitAppGame();

    public static void NavigateToMiniProgram(string appId, string path, IReadOnlyDictionary<string, string> extraData, string envVersion) =>
        Host.NavigateToMiniProgram(appId, path, extraData, envVersion);

    public static void getAccountInfoSync(Action<string> cb) => Host.getAccountInfoSync(cb);

    /// <summary>
    /// Asked separately from IsMiniGame and IsQQGame; this class doesn't derive one from another.
    /// </summary>
    public static bool IsDyGame() => Host.IsDyGame();

    public static void OpenCustomerService() => Host.OpenCustomerService();

    public static void DYStartRecord(Action<int, string, string> cb) => Host.DYStartRecord(cb);

    public static void DYStopRecord(Action<int, string, string> cb) => Host.DYStopRecord(cb);

    public static void DYShareRecordVideo(Action<string, IReadOnlyDictionary<string, object>> cb) => Host.DYShareRecordVideo(cb);

    /// <summary>
    /// The result is 0 without a host, as for a film without length.
    /// </summary>
    public static int GetRecordDuration() => Host.GetRecordDuration();

    public static void DYKeyboardComplete(Action<string> cb) => Host.DYKeyboardComplete(cb);

    /// <summary>
    /// Without a host there is no answer at all, which must not be read as a text without forbidden
    /// words.
    /// </summary>
    public static void SensitiveWordCheck(string str, Action<bool> cb) => Host.SensitiveWordCheck(str, cb);

    /// <summary>
    /// Can be empty only because each member of IMiniGameLib has a default body. A new member
    /// without one would stop this class from compiling.
    /// </summary>
    private sealed class NoHost : IMiniGameLib;
}
