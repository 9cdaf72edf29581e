namespace Q9Game;

/// <summary>
/// What the device and the channel's SDK offer. Who implements it writes only what there is; the rest answers as if nothing
/// of the kind were there.
/// </summary>
public interface IZorLib
{
    /// <summary>Percent.</summary>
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

    /// <summary>The build carries the channel's SDK.</summary>
    bool IsSDKVersion() => false;

    string GetChannelName() => "";

    string GetStatisticsName() => "";

    int GetPackageID() => 0;

    bool Login() => false;

    void GameToPlatformLogout()
    {
    }

    /// <summary>Hands the channel's SDK a numbered message, as a rule with JSON.</summary>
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

    string GetSdkCountryInfo() => "";

    void ReqSpringGameFBAct(int actType, bool isGetAwardBtn)
    {
    }

    /// <summary>The app is installed on the device.</summary>
    bool CheckApplication(string packageName) => true;

    bool HasCheckApplicationMethod() => true;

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

    /// <summary>True when the text was handed to the device.</summary>
    bool SaveStringToClipboard(string str) => false;

    void WechatShare(string imgPath, int shareType)
    {
    }

    string GetSdkCfg(string cfgName) => "";

    int GetChannelId() => 0;

    string getIPAddress() => "";

    /// <summary>The build can take native code with an update.</summary>
    bool HaveHotNativeLib() => false;

    string getZorUUID() => "empty";

    void NativeVibrate(float time)
    {
    }
}
