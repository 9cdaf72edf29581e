using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="IPlatform"/>
public sealed class DPlatform : BaseClsTemplate<IPlatform>
{
    private static readonly IPlatform s_none = new NoPlatform();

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

    private sealed class NoPlatform : IPlatform;
}
