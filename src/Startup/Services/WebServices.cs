using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The services of a web build, or their simulation for a developer who asks for it.</summary>
public static class WebServices
{
    private const string c_startList = "/../output/ab_webgl/ab/preload_webgl_editor.bytes";

    /// <summary>A developer plays as if what a screen needs had to be fetched first.</summary>
    public static bool IsSimulated => GameCoreConfig.DeveloperTools && BaseConfigInfo.GetService("preload") == "simulated";

    public static void Register()
    {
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
}
