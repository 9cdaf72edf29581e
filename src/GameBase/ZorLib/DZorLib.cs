/*
 * Forwards static calls to the IZorLib held in m_imp, so game code reaches the device and the
 * channel's SDK without holding an instance. Each call asks Lib for the target, which falls back
 * to an object with the interface's default answers, so callers need no null check. The two
 * privacy calls go by function name through CallPlatformFunc, not through a member of their own.
 */
namespace Q9Game;

/// <inheritdoc cref="IZorLib"/>
public sealed class DZorLib : BaseClsTemplate<IZorLib>
{
    /// <summary>
    /// Typed as the interface because default interface methods can be called only through it, not
    /// through the class. It has no state, so one instance serves all calls.
    /// </summary>
    private static readonly IZorLib s_none = new NoLib();

    /// <summary>
    /// Evaluated on every call and not cached, so an implementation that is set later takes effect
    /// from the next call.
    /// </summary>
    private static IZorLib Lib => m_imp ?? s_none;

    public static int GetBattaryLevel() => Lib.GetBattaryLevel();

    public static void RestartApp() => Lib.RestartApp();

    public static string GetDeviceID() => Lib.GetDeviceID();

    public static string GetMemoryInfo() => Lib.GetMemoryInfo();

    public static bool IsNotchinScreen() => Lib.IsNotchinScreen();

    public static void GetIphoneXSafeArea(out float x, out float y, out float w, out float h) => Lib.GetIphoneXSafeArea(out x, out y, out w, out h);

    public static string GetPackageName() => Lib.GetPackageName();

    public static string GetArchName() => Lib.GetArchName();

    public static bool IsSDKVersion() => Lib.IsSDKVersion();

    public static string GetChannelName() => Lib.GetChannelName();

    public static string GetStatisticsName() => Lib.GetStatisticsName();

    public static int GetPackageID() => Lib.GetPackageID();

    public static bool Login() => Lib.Login();

    public static void GameToPlatformLogout() => Lib.GameToPlatformLogout();

    public static void DealMessage(int type, string mess) => Lib.DealMessage(type, mess);

    public static bool ExitGame() => Lib.ExitGame();

    public static void Pay(string itemID, string platformID, string itemName, string callbackUrl, int num, float money, string ext) =>
        Lib.Pay(itemID, platformID, itemName, callbackUrl, num, money, ext);

    public static void BindPhone(string mobile, string verifyCode, string worldId, string roleId, string notifyUrl, string uin) =>
        Lib.BindPhone(mobile, verifyCode, worldId, roleId, notifyUrl, uin);

    public static void SendCode(string mobile) => Lib.SendCode(mobile);

    public static bool SupportSwitchAccount() => Lib.SupportSwitchAccount();

    public static string GetSdkCountryInfo() => Lib.GetSdkCountryInfo();

    public static void ReqSpringGameFBAct(int actType, bool isGetAwardBtn) => Lib.ReqSpringGameFBAct(actType, isGetAwardBtn);

    public static bool CheckApplication(string packageName) => Lib.CheckApplication(packageName);

    public static bool HasCheckApplicationMethod() => Lib.HasCheckApplicationMethod();

    public static bool HaveNativeGallery() => Lib.HaveNativeGallery();

    public static void RequestStoreReivew() => Lib.RequestStoreReivew();

    public static void RequestStoreComment(string appPkg, string marketPkg) => Lib.RequestStoreComment(appPkg, marketPkg);

    public static bool IsYsdkChannel() => Lib.IsYsdkChannel();

    public static void OpenYsdkGift() => Lib.OpenYsdkGift();

    public static bool IsOppoChannelWithForum() => Lib.IsOppoChannelWithForum();

    public static void OpenOppoForum() => Lib.OpenOppoForum();

    public static bool SaveStringToClipboard(string str) => Lib.SaveStringToClipboard(str);

    public static void WechatShare(string imgPath, int shareType) => Lib.WechatShare(imgPath, shareType);

    public static string GetSdkCfg(string cfgName) => Lib.GetSdkCfg(cfgName);

    public static int GetChannelId() => Lib.GetChannelId();

    public static string getIPAddress() => Lib.getIPAddress();

    public static bool HaveHotNativeLib() => Lib.HaveHotNativeLib();

    /// <summary>
    /// Falls back to the text "empty", so a test for a zero-length string does not detect a missing
    /// id.
    /// </summary>
    public static string getZorUUID() => Lib.getZorUUID();

    public static void NativeVibrate(float time) => Lib.NativeVibrate(time);

    /// <summary>
    /// The function is found by this text, so renaming the method must leave the string alone.
    /// Without an implementation the result is default(bool), which is false.
    /// </summary>
    public static bool NeedShowUserPrivcy() => Lib.CallPlatformFunc<bool>("NeedShowUserPrivcy", []);

    /// <summary>
    /// The arguments travel as an array of strings, so false is written as text and the order
    /// matters.
    /// </summary>
    public static void ShowUserPrivcyView(string type) => Lib.CallPlatformFunc("ShowUserPrivcyView", [type, "false", ""]);

    /// <summary>
    /// Needs no body while every member of IZorLib has a default; a new member without one would
    /// stop it from compiling.
    /// </summary>
    private sealed class NoLib : IZorLib;
}
