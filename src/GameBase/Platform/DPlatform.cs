/*
 * Passes questions about the running platform, and actions such as quitting or vibrating, to the
 * implementation in the inherited m_imp. While that is null, an empty implementation answers, so
 * callers need no null check. GetCheckVersionUrl and IsUseAssetBundle don't ask the
 * implementation: they read BaseConfigInfo, DZorLib and GameCoreConfig directly.
 */
using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="IPlatform"/>
public sealed class DPlatform : BaseClsTemplate<IPlatform>
{
    private static readonly IPlatform s_none = new NoPlatform();

    /// <summary>
    /// Evaluated again at each access, so an implementation that is set later takes effect with the
    /// next call.
    /// </summary>
    private static IPlatform Platform => m_imp ?? s_none;

    public static void QuitGame() => Platform.Quit();

    public static bool IsEditorPlatform() => Platform.IsEditorPlatform();

    public static bool IsPcPlatform() => Platform.IsPcPlatform();

    public static bool IsPcOrEditorPlatform() => Platform.IsPcOrEditorPlatform();

    public static bool IsAndroidPlatform() => Platform.IsAndroidPlatform();

    public static bool IsIosPlatform() => Platform.IsIosPlatform();

    public static bool IsWebGLPlatform() => Platform.IsWebGLPlatform();

    public static bool IsInstantGame() => Platform.IsInstantGame();

    public static void Vibrate() => Platform.Vibrate();

    public static void OnGameAppLoaded() => Platform.OnGameAppLoaded();

    public static bool IsWebGLMode() => Platform.IsWebGLMode();

    public static bool IsSmallPkg() => Platform.IsSmallPkg();

    public static bool IsUseAssetBundle() => GameCoreConfig.UseAssetBundle;

    /// <summary>Returns the URL for asking the update service.</summary>
    /// <param name="version">The installed or the requested version.</param>
    public static string GetCheckVersionUrl(string version, bool repairClient) => new HttpRequestUrl(BaseConfigInfo.VerCheckUrl)
        .AddParam("channel", BaseConfigInfo.PlatformName)
        .AddParam("real_channel", DZorLib.GetStatisticsName())
        .AddParam("ver", version)
        .AddParam("lua", BaseConfigInfo.IsAssetScript ? "1" : "0")
        .AddParam("stage", $"{BaseConfigInfo.CltStage}")
        .AddParam("repairClient", repairClient ? "1" : "0")
        .AddParam("pid", $"{DZorLib.GetPackageID()}")
        .AddParam("haveHotNative", DZorLib.HaveHotNativeLib() ? "1" : "0")
        .UrlFullPath;

    public static string GetCheckVersionUrl(bool repairClient) => GetCheckVersionUrl(BaseConfigInfo.Version, repairClient);

    /// <summary>
    /// Has no members of its own, so the defaults of IPlatform apply: queries return false and
    /// actions do nothing. Such defaults can only be called through the interface, which is why
    /// s_none is declared as IPlatform.
    /// </summary>
    private sealed class NoPlatform : IPlatform;
}
