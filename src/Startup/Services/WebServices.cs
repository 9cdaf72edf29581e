using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Registers the services of a web build, or their simulation for developers.</summary>
public static class WebServices
{
    private const string c_startList = "/../output/ab_webgl/ab/preload_webgl_editor.bytes";

    /// <summary>
    /// Whether a developer simulates the preloading of windows: the setting "preload" is "simulated". With "real", the game runs like a web build.
    /// </summary>
    public static bool IsSimulated => GameCoreConfig.DeveloperTools && BaseConfigInfo.GetService("preload") == "simulated";

    /// <summary>Whether windows preload their resources, really or simulated.</summary>
    public static bool IsWebMode => IsSimulated || GameCoreConfig.RunWebGLMode;

    public static void Register()
    {
        if (GameCoreConfig.DeveloperTools && BaseConfigInfo.GetService("preload") == "real")
            GameCoreConfig.RunWebGL = true;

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
            if (!simulation.PreloadStartupWebGLResList(startList))
                BLogger.Info("no start-up preload list: {0}", startList);

            DWebGLHelper.RegistImp(simulation);
        }
    }

    /// <summary>In web mode, makes windows preload their resources before they open. Call it when bundles can be loaded, because the list is in one.</summary>
    public static void EnableWindowPreload()
    {
        if (IsWebMode && UIWidgetDependMgr.Instance.Load())
            DUIDepend.RegistImp(new UIDependImp());
    }
}
