using Engine;

namespace Q9Game;

/// <summary>Properties of the platform that the game runs on. Most are read once, when the game starts.</summary>
public static class ZorPlatform
{
    /// <summary>Phones with a notch whose system doesn't report it.</summary>
    private static readonly string[] s_notchModels = ["iPhone15,4", "iPhone15,5", "iPhone16,1", "iPhone16,2"];

    public static bool m_isPcOrEditor, m_isEditor, m_isPc, m_isAndroid, m_isIos;

    /// <summary>Whether the build contains the channel's SDK.</summary>
    public static bool m_isSdk;

    public static bool m_isUseAssetBundle;
    public static bool m_isNotchScreen;

    public static void Init()
    {
        m_isPcOrEditor = DPlatform.IsPcOrEditorPlatform();
        m_isEditor = DPlatform.IsEditorPlatform();
        m_isPc = DPlatform.IsPcPlatform();
        m_isAndroid = DPlatform.IsAndroidPlatform();
        m_isIos = DPlatform.IsIosPlatform();
        m_isSdk = DZorLib.IsSDKVersion();
        m_isUseAssetBundle = DPlatform.IsUseAssetBundle();
        m_isNotchScreen = DZorLib.IsNotchinScreen();
    }

    public static bool IsPcOrEditorPlatform() => m_isPcOrEditor;

    public static bool IsPcPlatform() => m_isPc;

    public static bool IsEditorPlatform() => m_isEditor;

    public static bool IsAndroidPlatform() => m_isAndroid;

    public static bool IsIosPlatform() => m_isIos;

    public static bool IsSDKVersion() => m_isSdk;

    public static bool IsUseAssetBundle() => m_isUseAssetBundle;

    public static void QuitGame() => DPlatform.QuitGame();

    public static bool IsNotchScreen() =>
        (!m_isSdk && ClientGm.Instance.debugNotchScreen) || s_notchModels.Contains(App.DeviceModel) || m_isNotchScreen;

    /// <summary>Whether windows must leave room for the buttons of a mini-game host.</summary>
    public static bool IsMiniGameScreen() => ClientGm.Instance.debugWXScreen || (!m_isPcOrEditor && MiniGameLib.IsMiniGame());
}
