using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The services of a web build, or their simulation for a developer who asks for it.</summary>
public static class WebServices
{
    private const string c_simulate = "--simulate-preload", c_startList = "/../output/ab_webgl/ab/preload_webgl_editor.bytes";

    /// <param name="args">The command line.</param>
    public static void Register(string[] args)
    {
        if (GameCoreConfig.RunWebGLMode)
        {
            BLogger.SetLogHandler(new EngineWebGLLogHandler());
            DWebGLHelper.RegistImp(new WebGLHelperImp());
            DWebGLLogReport.RegistImp(new WebGlLogReport());
        }
        else if (GameCoreConfig.DeveloperTools && args.Contains(c_simulate))
        {
            var simulation = ResourceWebGLHelpSimCaller.Instance.Imp;
            var startList = Path.GetFullPath(App.DataPath + c_startList);
            if (!simulation.PreloadStartupWebGLResList(startList)) BLogger.Warning("no start-up preload list: {0}", startList);
            DWebGLHelper.RegistImp(simulation);
        }
    }
}
