using ZorGame;

namespace Q9Game;

/// <summary>Registers the implementations of the services before the game uses them.</summary>
public static class BaseLibMgr
{
    private const string c_developer = "--developer";

    private static bool m_inited;

    /// <summary>Registers the services for a running game. Only the first call does anything.</summary>
    public static void InitLib()
    {
        if (m_inited)
            return;

        m_inited = true;
        LogEverything();
        GameCoreConfig.DeveloperTools |= Environment.GetCommandLineArgs().Contains(c_developer);
        SceneLayers.Define();
        DResources.RegistImp(new ResourcesImp());
        DHttpRequest.RegistImp(HttpConnection.Instance);
        DJson.RegistImp(new JsonImp());
        DPlatform.RegistImp(ZorNativeMgr.Platform);
        DGameClientFactory.RegistImp(GameClientFactoryImp.Instance);
        DFileUtil.RegistImp(new FileUtilImp());
        DCrashReport.RegistImp(new CrashReportImp());
        DSmallPackage.RegistImp(new SmallPackageImp());
        DVoxIm.RegistImp(new VoxImImp(new OwnVoxSdk(), Engine.App.SaveFolder));
        DEventLogReport.RegistImp(EventLogReport.Instance);
        WebServices.Register();
    }

    /// <summary>Registers the services for tools that read content without running the game.</summary>
    public static void InitLibForEditorNotRun()
    {
        LogEverything();
        DResources.RegistImp(new EditorNotRunResourcesImp());
    }

    private static void LogEverything()
    {
        BLogger.SetLogHandler(new EngineLogHandler());
        BLogger.SetLevel((uint)BLogLevel.ALL);
    }
}
