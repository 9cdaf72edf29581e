using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The services of a web build, or their simulation for a developer who asks for it.</summary>
public static class WebServices
{
    private const string c_startList = "/../output/ab_webgl/ab/preload_webgl_editor.bytes";

    /// <summary>A developer plays as if what a screen needs had to be fetched first.</summary>
    public static bool IsSimulated => GameCoreConfig.DeveloperTools && BaseConfigInfo.GetService("preload") == "simulated";

    /// <summary>What a screen needs is fetched before it shows, or that is simulated.</summary>
    public static bool IsWebMode => IsSimulated || GameCoreConfig.RunWebGLMode;

    public static void Register()
    {
        if (GameCoreConfig.DeveloperTools && BaseConfigInfo.GetService("preload") == "real") GameCoreConfig.RunWebGL = true;
        if (GameCoreConfig.RunWebGLMode)
        {
            BLogger.SetLogHandler(new EngineWebGLLogHandler());
            DWebGLHelper.RegistImp(new WebGLHelperImp());
            DWebGLLogReport.RegistImp(new WebGlLogReport());
        }
        else if (IsSimulated)
        {
            var simulation = ResourceWebGLHelpSimCaller.Instance.Imp;
            var startList = Path.GetFullPath(App.DataPath + c_startList);
            if (!simulation.PreloadStartupWebGLResList(startList)) BLogger.Info("no start-up preload list: {0}", startList);
            DWebGLHelper.RegistImp(simulation);
        }
    }

    /// <summary>Windows wait for what they need. The tables that say so come from a bundle.</summary>
    public static void FetchWindows()
    {
        if (IsWebMode && UIWidgetDependMgr.Instance.Load()) DUIDepend.RegistImp(new UIDependImp());
    }
}
