namespace Q9Game;

/// <summary>The channel's SDK on a phone: account, payment, exit and messages.</summary>
public class SDKLib(IAndroidInterop interop)
{
    private IAndroidObject? m_javaObject, m_platformObjJO;

    protected IAndroidInterop Interop => interop;

    protected IAndroidObject? Sdk => m_javaObject ??= interop.FindClass(AndroidJavaClassDefine.PLATFORM_INTERFACE);

    /// <summary>The channel-specific part of the SDK.</summary>
    protected IAndroidObject? ChannelSdk => m_platformObjJO ??= Sdk?.CallStatic<IAndroidObject>("GetPlatformObj");

    /// <summary>Sends the SDK's messages to the scene object of this name from now on.</summary>
    public void SetListener(string sdkObjName) => Sdk?.CallStatic("SetListener", sdkObjName);

    public void RequestPermission(string permission) => Sdk?.CallStatic("RequestPermission", permission);

    public bool Login() => Sdk is { } sdk && sdk.CallStatic<int>("doSdkLogin") != 0;

    public void GameToPlatformLogout() => Sdk?.CallStatic("GameToPlatformLogout");

    public void DealMessage(int type, string mess) => Sdk?.CallStatic("DealMessage", type, mess);

    public bool ExitGame() => Sdk is { } sdk && sdk.CallStatic<int>("ExitGame") == 0;

    /// <summary>Starts a payment. The SDK identifies products by item id and name, not by the platform's id.</summary>
    public void Pay(string itemID, string platformID, string itemName, string callbackUrl, int num, float money, string ext) =>
        Sdk?.CallStatic("doSdkPay", itemID, itemName, callbackUrl, num, money, ext);

    public string GetSdkCountryInfo() => Sdk?.CallStatic<string>("GetSdkCountryInfo") ?? "";

    public void ReqSpringGameFBAct(int actType, bool isGetAwardBtn) => Sdk?.CallStatic("ReqSpringGameFBAct", actType, isGetAwardBtn);

    public string GetSdkCfg(string cfgName) => Sdk?.CallStatic<string>("GetZorSdkCfg", cfgName) ?? "";

    public bool SupportSwitchAccount() => Sdk?.CallStatic<bool>("supportSwitchAccount") ?? true;

    public void WechatShare(string imgPath, int shareType) => Attempt(() => ChannelSdk?.CallStatic("WechatShare", imgPath, shareType));

    public void CallPlatformFunc(string func, string[] args) => Attempt(() => ChannelSdk?.Call(func, [.. args]));

    public T? CallPlatformFunc<T>(string func, string[] args) =>
        Attempt(() => ChannelSdk is { } platform ? platform.Call<T>(func, [.. args]) : default, default);

    protected string GetSdkChannelName() => Sdk?.CallStatic<string>("getChannelName") ?? "";

    /// <summary>Calls an optional function of the phone and ignores exceptions.</summary>
    protected static void Attempt(Action call) => Attempt(() =>
    {
        call();
        return true;
    }, false);

    /// <inheritdoc cref="Attempt(Action)"/>
    /// <param name="fallback">The answer after a failure.</param>
    /// <param name="warning">Begins the line in the log; empty for none.</param>
    protected static T Attempt<T>(Func<T> call, T fallback, string warning = "")
    {
        try
        {
            return call();
        }
        catch (Exception e)
        {
            if (warning.Length > 0)
                ZorGame.BLogger.Warning("{0}{1}", warning, e.Message);

            return fallback;
        }
    }
}
