/*
 * Holds the Java class names that the Android classes pass to IAndroidInterop to find classes,
 * create objects or test for methods. They are resolved by name at run time, so a misspelt one
 * still compiles and shows up only as a missing class, which most callers turn into a default
 * answer.
 */
namespace Q9Game;

/// <summary>Names of the Java classes that the game uses.</summary>
public static class AndroidJavaClassDefine
{
    public const string PLATFORM_INTERFACE = "com.orvel.platform.PlatformInterface";
    public const string AD_HELPER = "com.orvel.ad.ZorADHelper", SHARE_HELPER = "com.orvel.share.ZorShareHelper";
    public const string ZOR_LIB = "com.orvel.zorlib.ZorLib", ZOR_LIB_CONFIG = "com.orvel.zorlib.ZorLibConfig";
    public const string DEVICE_MGR = "com.orvel.zorlib.ZorDeviceMgr", VIBRATOR_MGR = "com.orvel.zorlib.VibratorMgr";
    public const string SDK_UTILS = "com.orvel.zorsdk.util.ZorSdkUtils";
    public const string YSDK_HELPER = "com.orvel.thirdPlatform.YSdkImmersiveHelper", THIRD_PLATFORM = "com.orvel.thirdPlatform.ThirdPlatform";
    public const string OBB_MGR = "com.orvel.obb.ObbMgr";

    /// <summary>The activity that shows the game.</summary>
    public const string PLAYER = "com.orvel.engine.GamePlayer";

    /// <summary>
    /// ZorLib tests for the gallery and the voice SDK by creating an object of the class.
    /// </summary>
    public const string GALLERY = "com.orvel.gallery.NativeGallery", WEB_VIEW = "com.orvel.webview.WebViewPlugin", VOICE = "com.orvel.voice.VoiceSdk";
}
