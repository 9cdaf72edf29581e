namespace Q9Game;

/// <summary>
/// Functions of the device and the channel's SDK. Implementations only override the available ones; the defaults are the answers where
/// a function is missing.
/// </summary>
public interface IZorLib
{
    /// <summary>Returns the battery level in percent.</summary>
    int GetBattaryLevel() => 100;

    void RestartApp()
    {
    }

    string GetDeviceID() => "";

    string GetMemoryInfo() => "";

    bool IsNotchinScreen() => false;

    void GetIphoneXSafeArea(out float x, out float y, out float w, out float h) => x = y = w = h = 0;

    string GetPackageName() => "";

    string GetArchName() => "";

    /// <summary>Whether the build has the channel's SDK.</summary>
    bool IsSDKVersion() => false;

    string GetChannelName() => "";

    /// <summary>Returns the channel's name in requests to the services.</summary>
    string GetStatisticsName() => "";

    /// <summary>Returns the number of the build. It selects the channel's product ids in the shop.</summary>
    int GetPackageID() => 0;

    bool Login() => false;

    /// <summary>Requests the channel's logout. <see cref="SDKCallback.GameLogoutAction"/> follows.</summary>
    void GameToPlatformLogout()
    {
    }

    /// <summary>Sends a message to the channel's SDK, usually with JSON.</summary>
    void DealMessage(int type, string mess)
    {
    }

    bool ExitGame() => false;

    void Pay(string itemID, string platformID, string itemName, string callbackUrl, int num, float money, string ext)
    {
    }

    void BindPhone(string mobile, string verifyCode, string worldId, string roleId, string notifyUrl, string uin)
    {
    }

    void SendCode(string mobile)
    {
    }

    bool SupportSwitchAccount() => true;

    /// <summary>Returns the region of the player's store, and another value behind "|"; empty if unknown.</summary>
    string GetSdkCountryInfo() => "";

    void ReqSpringGameFBAct(int actType, bool isGetAwardBtn)
    {
    }

    /// <summary>Whether an app is installed on the device.</summary>
    bool CheckApplication(string packageName) => true;

    /// <summary>Whether <see cref="CheckApplication"/> works on this device.</summary>
    bool HasCheckApplicationMethod() => true;

    /// <summary>Whether the player can choose a photo from the device.</summary>
    bool HaveNativeGallery() => false;

    void RequestStoreReivew()
    {
    }

    void RequestStoreComment(string appPkg, string marketPkg)
    {
    }

    T? CallPlatformFunc<T>(string func, string[] args) => default;

    void CallPlatformFunc(string func, string[] args)
    {
    }

    bool IsYsdkChannel() => false;

    void OpenYsdkGift()
    {
    }

    bool IsOppoChannelWithForum() => false;

    void OpenOppoForum()
    {
    }

    /// <summary>Copies a text to the clipboard. Returns whether that has succeeded.</summary>
    bool SaveStringToClipboard(string str) => false;

    void WechatShare(string imgPath, int shareType)
    {
    }

    string GetSdkCfg(string cfgName) => "";

    int GetChannelId() => 0;

    string getIPAddress() => "";

    /// <summary>Whether updates can contain native code.</summary>
    bool HaveHotNativeLib() => false;

    string getZorUUID() => "empty";

    /// <param name="time">In milliseconds.</param>
    void NativeVibrate(float time)
    {
    }
}
