namespace Q9Game;

/// <summary>Registers the services of the device: desktop or Android.</summary>
public static class ZorNativeMgr
{
    private static bool m_inited;

    /// <summary>Access to the Android system; set by the phone's program before the start, null on a desktop.</summary>
    public static IAndroidInterop? Android { private get; set; }

    public static IPlatform Platform { get; private set; } = new DesktopPlatform();

    /// <summary>Registers the services of this device. Only the first call does anything.</summary>
    public static void Init()
    {
        if (m_inited)
            return;

        m_inited = true;
        if (Android is null)
            FillForDesktop();
        else
            FillForAndroid(Android);
    }

    public static void FillForDesktop()
    {
        var lib = new DesktopLib();
        Platform = new DesktopPlatform();
        ZorLibUtil.SetZorLib(lib);
        DZorLib.RegistImp(lib);
        DZorShareLib.RegistImp(lib);
        DWebView.RegistImp(new BrowserWebView());
    }

    public static void FillForAndroid(IAndroidInterop android)
    {
        var lib = new ZorLibNative(android);
        lib.SetListener(ZorSdkListener.ObjectName);
        Platform = new PlatformImp(android, lib);
        ZorLibUtil.SetZorLib(lib);
        DZorLib.RegistImp(lib);
        DWebView.RegistImp(lib);
        DNativeGallery.RegistImp(new NativeGalleryImp(android, lib));
        DZorAdLib.RegistImp(lib);
        ResourcesImp.ReadPackaged = lib.LoadStreamAssetFile;
        ObbMgr.MakeStore = () => new AndroidObbImp(android, lib.Activity);
        DZorShareLib.RegistImp(lib);
    }
}
