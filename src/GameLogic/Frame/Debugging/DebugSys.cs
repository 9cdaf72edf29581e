/*
 * Keeps a single debug object, made when first needed, and attaches the frame rate panel to it.
 * Once the panel is open, each update hands it the number of loop timers.
 */
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Owns what is shown over the game to those who make it.</summary>
public sealed class DebugSys : BaseLogicSys<DebugSys>
{
    private SceneObject? m_debugGo;
    private FPSBehaviour? m_behaviour;

    public override bool OnInit()
    {
        // Both the config switch and developer tools are required.
        if (BaseConfigInfo.showFps && GameCoreConfig.DeveloperTools) OpenFpsPannel();
        return true;
    }

    public override void OnUpdate() => m_behaviour.OrNull()?.SetCustomShowText($"T({GameTimerMgr.Instance.GetAllLoopTimerCount()},0)");

    /// <summary>
    /// GetOrAdd reuses the existing component, so repeated calls do not stack panels.
    /// </summary>
    public void OpenFpsPannel() => m_behaviour = GetDebugGo().GetOrAdd<FPSBehaviour>();

    /// <summary>Stays through all scenes.</summary>
    public SceneObject GetDebugGo()
    {
        if (m_debugGo.OrNull() is { } existing) return existing;
        m_debugGo = new SceneObject("DebugGO");
        m_debugGo.Keep();
        return m_debugGo;
    }

    /// <summary>
    /// Creates the object first if there is none, even when hiding it.
    /// </summary>
    public void SetDebugGoActive(bool active) => GetDebugGo().SetActive(active);
}
