namespace Q9Game;

/// <summary>Puts what the machine offers into its slots.</summary>
public static class ZorNativeMgr
{
    private static bool m_inited;

    /// <summary>Only the first call does anything.</summary>
    public static void Init()
    {
        if (m_inited) return;
        m_inited = true;
        var lib = new DesktopLib();
        ZorLibUtil.SetZorLib(lib);
        DZorLib.RegistImp(lib);
    }
}
