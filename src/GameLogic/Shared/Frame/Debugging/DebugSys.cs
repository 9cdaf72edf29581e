using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Owns the developers' keys and overlays: frame rate, inspector and error window.</summary>
public sealed class DebugSys : BaseLogicSys<DebugSys>
{
    private SceneObject? m_debugGo;
    private FPSBehaviour? m_behaviour;

    public override bool OnInit()
    {
        if (!GameCoreConfig.DeveloperTools)
            return true;

        if (BaseConfigInfo.showFps)
            OpenFpsPannel();

        Log.Thrown += ShowFailure;
        return true;
    }

    public override void OnDestroy() => Log.Thrown -= ShowFailure;

    public override void OnUpdate()
    {
        DeveloperKeys.Update();
        m_behaviour.OrNull()?.SetCustomShowText(DescribeWork());
    }

    public void OpenFpsPannel() => m_behaviour = GetDebugGo().GetOrAdd<FPSBehaviour>();

    /// <summary>The object that holds the overlays. It persists across scenes.</summary>
    public SceneObject GetDebugGo()
    {
        if (m_debugGo.OrNull() is { } existing)
            return existing;

        m_debugGo = new SceneObject("DebugGO");
        m_debugGo.KeepAcrossScenes();
        return m_debugGo;
    }

    public void SetDebugGoActive(bool active) => GetDebugGo().SetActive(active);

    public void ToggleInspector()
    {
        if (GetDebugGo().Get<DebugInspector>() is { } shown)
            EngineObject.Destroy(shown);
        else
            GetDebugGo().Add<DebugInspector>();
    }

    /// <summary>The numbers of timers and, in a battle, its frame rate with the relay's state or the number of indexed entities.</summary>
    private static string DescribeWork()
    {
        var stat = BattleCoreUtil.CurrBattle?.Context.battleStat;
        var timers = $"T({GameTimerMgr.Instance.GetAllLoopTimerCount()},{stat?.LoopTimerCount ?? 0})";
        var core = BattleCoreSys.Instance;
        if (stat is null)
            return timers;

        return core.DescribeRelay() is { } relay
            ? $"{timers}B:{core.BattleFps}-{relay}"
            : $"{timers}B:{core.BattleFps},E({stat.CollectEntityIndexEntityCount},{stat.CollectEntityIndexNodeCount})";
    }

    /// <summary>Shows an exception in the error window. Later ones are ignored while it is open, because the first tells the most.</summary>
    private static void ShowFailure(Exception e, object? owner) => EngineLoop.Post(() =>
    {
        if (UISys.Mgr.GetWindow<LogUI>() is not null)
            return;

        UISys.Mgr.ShowLogUI($"客户端报错，请截图发群 \n#内容#：---{e.Message} \n#位置#：---{e.StackTrace}");
    });
}
