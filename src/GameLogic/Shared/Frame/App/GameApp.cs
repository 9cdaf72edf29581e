using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Calls all logic systems in one fixed order in each phase of the frame. An exception in one doesn't stop the others.</summary>
public sealed partial class GameApp : Singleton<GameApp>
{
    /// <summary>Pool limit for each persistent resource. It replaces the launcher's limit of 30.</summary>
    private const int c_persistCount = 100;

    private readonly List<ILogicSys> m_listLogicMgr = [];

    public IReadOnlyList<ILogicSys> Systems => m_listLogicMgr;

    public void Init()
    {
        DResources.InitCacheConfig();
        DResources.SetGoPoolEnable(true);
        DResources.SetPersistPoolMaxCount(c_persistCount);
        DResources.SetPoolFullLog(false);
        if (ZorPlatform.m_isEditor || GameCoreConfig.DeveloperTools)
            DLogger.UpdateLogLevel();

        RegistAllSystem();
    }

    /// <summary>Initialises a system, and adds it to those that are called.</summary>
    /// <returns>False when the system can't work; it is never called again then.</returns>
    public bool AddLogicSys(ILogicSys logicSys)
    {
        var name = logicSys.GetType().Name;
        if (m_listLogicMgr.Contains(logicSys))
        {
            DLogger.Fatal("Repeat add logic system: {0}", name);
            return false;
        }

        var isReady = false;
        if (!Guard.Run(() => isReady = logicSys.OnInit()) || !isReady)
        {
            DLogger.EditorFatal("{0} Init failed", name);
            return false;
        }

        m_listLogicMgr.Add(logicSys);
        return true;
    }

    public void Start() => ForEachSystem(static sys => sys.OnStart());

    public void Update() => ForEachSystem(static sys => sys.OnUpdate());

    public void LateUpdate() => ForEachSystem(static sys => sys.OnLateUpdate());

    public void FixedUpdate() => ForEachSystem(static sys => sys.OnFixedUpdate());

    public void Destroy() => ForEachSystem(static sys => sys.OnDestroy());

    public void RoleLogout() => ForEachSystem(static sys => sys.OnRoleLogout());

    public void OnApplicationPause(bool pause) =>
        ForEachSystem(pause ? static sys => sys.OnApplicationPause(true) : static sys => sys.OnApplicationPause(false));

    /// <summary>Makes a call to each system, but not yet to those that a call adds.</summary>
    private void ForEachSystem(Action<ILogicSys> call)
    {
        var count = m_listLogicMgr.Count;
        for (var i = 0; i < count; i++)
            Guard.Run(m_listLogicMgr[i], call);
    }
}
