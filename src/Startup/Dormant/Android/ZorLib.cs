/*
 * Answers the game's questions about the phone by calling Java objects, and adds to the account
 * and payment calls of SDKLib. Most calls go along a chain: the activity gives the library object,
 * and that gives the device manager. If a link is missing, the null runs through to the end of the
 * expression, where a default replaces it. Functions wrapped in Attempt also turn exceptions into
 * their default, some with a warning in the log; in the others a Java exception reaches the
 * caller.
 */
using System.Globalization;
using System.Text;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Device information and system functions of an Android phone. Java objects are looked up at first use and cached; missing
/// ones are looked up again at the next use.
/// </summary>
public class ZorLib(IAndroidInterop interop) : SDKLib(interop)
{
    public const string YSDK_CHANNEL_NAME = "13403701", OPPO_CHANNEL_NAME = "oppo";

    private const string c_empty = "empty", c_warning = "Warning: ", c_call = "call zorlib {0} failed: ";

    /// <summary>
    /// SDKLib has a private field m_javaObject too. That one holds the class of the platform
    /// interface, this one the object from GetZorLib.
    /// </summary>
    private IAndroidObject? m_activity, m_javaObject, m_zorLibCfgObject, m_zorSDKUtilObjJO, m_zorVibrateObject;
    /// <summary>
    /// Null means not asked yet. Unlike the Java objects, a negative answer is kept as well, even
    /// if it came from a failed call.
    /// </summary>
    private bool? m_hasNotch, m_haveNativeGallery, m_haveVoiceSdk;

    /// <summary>The activity that shows the game.</summary>
    public IAndroidObject? Activity => m_activity ??= Interop.FindClass(AndroidJavaClassDefine.PLAYER)?.GetStatic<IAndroidObject>("currentActivity");

    private IAndroidObject? Lib => m_javaObject ??= Activity?.Call<IAndroidObject>("GetZorLib");

    /// <summary>The phone's object with device information. It is looked up each time, because the phone may replace it.</summary>
    private IAndroidObject? DeviceMgr => Lib?.Call<IAndroidObject>("GetDeviceMgr");

    private IAndroidObject? Config => m_zorLibCfgObject ??= Interop.FindClass(AndroidJavaClassDefine.ZOR_LIB_CONFIG);

    /// <summary>
    /// An exception during this lookup counts as a missing class, whereas one from Config's lookup
    /// is passed on.
    /// </summary>
    private IAndroidObject? SdkUtils => m_zorSDKUtilObjJO ??= Attempt(() => Interop.FindClass(AndroidJavaClassDefine.SDK_UTILS), null);

    private IAndroidObject? Vibrator => m_zorVibrateObject ??= Attempt(() => Interop.FindClass(AndroidJavaClassDefine.VIBRATOR_MGR), null);

    public long GetStorageFreeSpaceSize() => DeviceMgr?.Call<long>("GetStorageFreeSpaceSize") ?? 0;

    public string GetDataDir() => Lib?.Call<string>("GetDataDir") ?? "";

    public int GetBattaryLevel() => Lib?.Call<int>("GetBatteryLevel") ?? 0;

    public bool IsSDKVersion() => Lib?.Call<bool>("IsSDKVersion") ?? false;

    public int GetChannelId() => Attempt(() => Lib?.Call<int>("GetChannelId") ?? 0, 0, Call("GetChannelId"));

    public int GetPackageID() => Lib?.Call<int>("GetPackageID") ?? 0;

    public string GetArchName() => Attempt(() => Lib?.Call<string>("GetArchName"), null) ?? "";

    public string getIPAddress() => Attempt(() => Lib?.Call<string>("getIPAddress"), null, Call("getIPAddress")) ?? "";

    public bool ManualDownload(string url) => Lib?.Call<bool>("ManualDownload", url) ?? false;

    public string? GetDownloadStateData(string url) => Lib?.Call<string>("GetDownloadStateData", url);

    public bool SaveStringToClipboard(string str) => Attempt(() =>
    {
        Lib?.Call("SaveStringToClipboard", str);
        // The Java method reports nothing, so true only means that the library was there and threw
        // no exception.
        return Lib is not null;
    }, false);

    /// <summary>Adds a picture that the game has written to the phone's gallery.</summary>
    public void AddMedia(string path, string mime) => Lib?.Call("addMedia", path, mime);

    public void RestartApp()
    {
        const int delay = 1000;
        // Java must get the request before DoQuit ends the game. Without the library, the game
        // just quits.
        Lib?.Call("RestartApp", delay);
        DoQuit();
    }

    public void DoQuit()
    {
        // Sets the flag before quitting. Attempt keeps a failure here from preventing App.Quit.
        Attempt(() => Interop.FindClass(AndroidJavaClassDefine.ZOR_LIB)?.SetStatic("isFinish", true));
        App.Quit();
    }

    /// <summary>
    /// The game's own id replaces only a null; an exception from Java isn't caught here.
    /// </summary>
    public string GetDeviceID() => DeviceMgr?.Call<string>("GetDeviceID") ?? App.DeviceId;

    public string GetMemoryInfo() => Attempt(() => DeviceMgr?.Call<string>("GetMemoryInfo"), null, Call("GetMemoryInfo")) ?? "";

    public bool IsNotchinScreen() =>
        m_hasNotch ??= Attempt(() => DeviceMgr?.Call<bool>("HasNotchInScreen") ?? false, false, Call("HasNotchInScreen"));

    /// <summary>
    /// The signature stands for a method that takes a string and returns a boolean, as
    /// CheckApplication calls it.
    /// </summary>
    public bool HasCheckApplicationMethod() =>
        Attempt(() => Interop.HasMethod(AndroidJavaClassDefine.DEVICE_MGR, "checkApplication", "(Ljava/lang/String;)Z", isStatic: false), false, c_warning);

    public bool CheckApplication(string packageName) => Attempt(() => DeviceMgr?.Call<bool>("checkApplication", packageName) ?? false, false, c_warning);

    /// <summary>
    /// Falls back if the manager is missing, the call throws or Java returns null. An empty text is
    /// returned as it is.
    /// </summary>
    public string GetSystemVersion() => Attempt(() => DeviceMgr?.Call<string>("GetSystemVersion"), null, Call("GetSystemVersion")) ?? GraphicsInfo.Version;

    public string GetSystemModel() => Attempt(() => DeviceMgr?.Call<string>("GetSystemModel"), null, Call("GetSystemModel")) ?? App.DeviceModel;

    public string GetPackageName() => Attempt(() => Activity?.Call<string>("getPackageName"), null) ?? "";

    public string GetPlatformName() => Config?.CallStatic<string>("GetPlatformName") ?? "";

    /// <summary>The channel's name from the package, or from the SDK if the package has none.</summary>
    public string GetChannelName() => Config?.CallStatic<string>("GetChannelName") is { Length: > 0 } name ? name : GetSdkChannelName();

    public bool HaveHotNativeLib() => Config?.CallStatic<bool>("HaveHotNativeLib") ?? false;

    /// <summary>
    /// Only null leads to the SDK's setting, not an empty name as in GetChannelName. The setting is
    /// read outside Attempt, so its exceptions reach the caller.
    /// </summary>
    public string GetStatisticsName() => Attempt(() => ChannelSdk?.CallStatic<string>("GetStaticsName"), null) ?? GetSdkCfg("ZorStaticsName");

    public void RequestStoreReivew() => Attempt(() => ChannelSdk?.CallStatic("RequestStoreReview"));

    public void RequestStoreComment(string appPkg, string marketPkg) => Attempt(() => ChannelSdk?.CallStatic("LaunchAppDetail", appPkg, marketPkg));

    /// <summary>
    /// A failure gives the word "empty", not a text of length zero, so a check of the length
    /// doesn't detect it.
    /// </summary>
    public string getZorUUID() => Attempt(() => SdkUtils?.CallStatic<string>("getZorUUID"), null, Call("getZorUUID")) ?? c_empty;

    public void NativeVibrate(float time)
    {
        const int usualStrength = -1;
        Vibrator?.CallStatic("StartVibrate", time, usualStrength);
    }

    public string GetLocaleLanguage() => Attempt(() => Sdk?.CallStatic<string>("GetLocalLanguage"), null) ?? CultureInfo.CurrentCulture.Name;

    /// <summary>
    /// The first check spares packages without the SDK the calls for the name.
    /// </summary>
    public bool IsYsdkChannel() => IsSDKVersion() && GetStatisticsName() == YSDK_CHANNEL_NAME;

    public void OpenYsdkGift()
    {
        if (IsYsdkChannel())
            Interop.FindClass(AndroidJavaClassDefine.YSDK_HELPER)?.CallStatic("performFeature", "gift");
    }

    /// <summary>
    /// Asks the SDK for the channel directly, because GetChannelName would prefer the name from the
    /// package. The method is tested too, as the channel alone doesn't prove that the package has
    /// the forum.
    /// </summary>
    public bool IsOppoChannelWithForum() => IsSDKVersion() && Attempt(
        () => GetSdkChannelName() == OPPO_CHANNEL_NAME && Interop.HasMethod(AndroidJavaClassDefine.THIRD_PLATFORM, "DoGetForumUrl", "", isStatic: true), false);

    public void OpenOppoForum()
    {
        if (IsOppoChannelWithForum())
            Attempt(() => Interop.FindClass(AndroidJavaClassDefine.THIRD_PLATFORM)?.CallStatic("DoGetForumUrl"));
    }

    /// <summary>
    /// The answer is kept, so that the test object isn't created at each call.
    /// </summary>
    public bool HaveNativeGallery() => m_haveNativeGallery ??= CanCreate(AndroidJavaClassDefine.GALLERY);

    /// <summary>Whether the package has the SDK for voice messages.</summary>
    public bool HaveVoiceSdk() => m_haveVoiceSdk ??= CanCreate(AndroidJavaClassDefine.VOICE);

    /// <summary>Safe area of a landscape phone with a notch, scaled from the values of a known one.</summary>
    public void GetIphoneXSafeArea(out float x, out float y, out float w, out float h)
    {
        const float knownWidth = 2436, knownInset = 132;
        // Scales the inset with the width: a screen 1218 wide is half the known one, so x is 132 /
        // 2 = 66.
        x = knownInset / (knownWidth / Screen.Width);
        y = 0;
        // Takes the inset off both sides: at a width of 1218, 1218 - 132 = 1086 remain. The height
        // isn't reduced.
        w = Screen.Width - (2 * knownInset / (knownWidth / Screen.Width));
        h = Screen.Height;
    }

    /// <summary>Reads a file of the package, which isn't in the phone's file system.</summary>
    public byte[]? LoadStreamAssetFile(string filePath) => Lib is { } lib
        ? lib.Call<byte[]>("LoadStreamAssetFile", filePath.Replace(App.StreamingPath + "/", ""))
        : AssetBundleUtil.ReadFile(filePath);

    /// <summary>
    /// A null from LoadStreamAssetFile becomes an empty text, so callers can't tell it from an
    /// empty file. A byte order mark would stay in the text.
    /// </summary>
    public string LoadStreamAssetTextFile(string filePath) => LoadStreamAssetFile(filePath) is { } bytes ? Encoding.UTF8.GetString(bytes) : "";

    /// <summary>
    /// Calls nothing in Java, despite sharing its name with IAndroidObject.Call: it builds the
    /// start of a warning, such as "call zorlib GetMemoryInfo failed: ", to which Attempt adds the
    /// exception's message.
    /// </summary>
    private static string Call(string method) => string.Format(CultureInfo.InvariantCulture, c_call, method);

    /// <summary>
    /// Creates an object only as a test and drops it. An exception counts as no.
    /// </summary>
    private bool CanCreate(string className) => Attempt(() => Interop.Create(className) is not null, false);
}
