/*
 * Passes the engine's callbacks on to GameApp. Init or InitInSkillEditorMode has to come first,
 * since both go through SetUp, which prepares log, events and systems once per engine run. The
 * frame callbacks call GameTime.StartFrame before the app, so that the systems work with the
 * current time.
 */
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Where the game scene enters the game logic.</summary>
public static class GameLogicMain
{
    /// <summary>
    /// Holds the run number of the last setup. Unlike a bool, it allows a new run in the same
    /// process to set up again.
    /// </summary>
    private static int m_initInRun = -1;

    /// <summary>Starts the logic once; every later call only shows the login again.</summary>
    public static bool Init()
    {
        SetUp(isSkillEditor: false);
        // LoginSys is not among the registered systems, so it is made here, before the login event
        // is raised.
        _ = LoginSys.Instance;
        GameEvent.Get<ILoginUI>().ShowMainLogin();
        return true;
    }

    public static bool InitInSkillEditorMode()
    {
        SetUp(isSkillEditor: true);
        return true;
    }

    public static void Start()
    {
        GameTime.StartFrame();
        GameApp.Instance.Start();
    }

    public static void Update()
    {
        GameTime.StartFrame();
        GameApp.Instance.Update();
    }

    public static void LateUpdate()
    {
        GameTime.StartFrame();
        GameApp.Instance.LateUpdate();
    }

    public static void FixedUpdate()
    {
        GameTime.StartFrame();
        GameApp.Instance.FixedUpdate();
    }

    public static void Destroy()
    {
        GameTime.StartFrame();
        GameApp.Instance.Destroy();
    }

    public static void OnApplicationPause(bool isPause) => GameApp.Instance.OnApplicationPause(isPause);

    private static void SetUp(bool isSkillEditor)
    {
        ZorPlatform.Init();
        GameTime.StartFrame();
        if (m_initInRun == EngineLoop.RunNumber) return;
        m_initInRun = EngineLoop.RunNumber;
        GameRuntime.IsSkillEditor = isSkillEditor;
        InitLog();
        // Comes before GameApp.Init, so that systems can use events while they start.
        GameEvent.Init();
        GameApp.Instance.Init();
    }

    private static void InitLog()
    {
        DLogger.SetEditorMode(ZorPlatform.m_isEditor);
        DLogger.SetLevel(DLogger.PlayerLevel);
        BLogger.SetLevel(DLogger.PlayerLevel);
        DLogger.SetLogHandler(new GameLogHandler());
    }
}
