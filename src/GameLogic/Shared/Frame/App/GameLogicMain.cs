using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Entry point of the game logic, called by the game scene.</summary>
public static class GameLogicMain
{
    /// <summary>Number of the engine's run in which the game logic was set up; -1 before the first.</summary>
    private static int s_initInRun = -1;

    /// <summary>Starts the game logic. Later calls only show the login screen again.</summary>
    public static bool Init()
    {
        SetUp(isSkillEditor: false);
        _ = LoginSys.Instance;
        GameEvent.Get<ILoginUI>().ShowMainLogin();
        return true;
    }

    /// <summary>Sets the game up for the skill editor. Always true.</summary>
    public static bool InitInSkillEditorMode()
    {
        SetUp(isSkillEditor: true);
        return true;
    }

    public static void Start() => RunPhase(static app => app.Start());

    public static void Update() => RunPhase(static app => app.Update());

    public static void LateUpdate() => RunPhase(static app => app.LateUpdate());

    public static void FixedUpdate() => RunPhase(static app => app.FixedUpdate());

    public static void Destroy() => RunPhase(static app => app.Destroy());

    public static void OnApplicationPause(bool isPause) => GameApp.Instance.OnApplicationPause(isPause);

    private static void RunPhase(Action<GameApp> phase)
    {
        GameTime.StartFrame();
        phase(GameApp.Instance);
    }

    private static void SetUp(bool isSkillEditor)
    {
        ZorPlatform.Init();
        GameTime.StartFrame();
        if (s_initInRun == EngineLoop.RunNumber)
            return;

        s_initInRun = EngineLoop.RunNumber;
        GameRuntime.IsSkillEditor = isSkillEditor;
        InitLog();
        GameEvent.Init();
        GameApp.Instance.Init();
    }

    private static void InitLog()
    {
        DLogger.SetEditorMode(ZorPlatform.m_isEditor || GameCoreConfig.DeveloperTools);
        DLogger.SetLevel(DLogger.PlayerLevel);
        BLogger.SetLevel(DLogger.PlayerLevel);
        DLogger.SetLogHandler(new GameLogHandler());
    }
}
