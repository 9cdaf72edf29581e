using ZorGame;

namespace BattleCore;

/// <summary>Runs an actor's AI tree. Once the tree has ended, the actor does nothing until <see cref="ChangeAI"/>.</summary>
public sealed class AICmpt : ActorEntityCmpt
{
    private AIBaseTask? m_task;
    private bool m_pause;

    public override void Awake() => ChangeAI(OwnActor.GetAITaskID());

    public override void FixedUpdate(FP deltaTime)
    {
        if (!m_pause && !OwnActor.IsDied && m_task is { IsRunning: true })
            m_task.Update();
    }

    public void PauseAI() => m_pause = true;

    public void Resume() => m_pause = false;

    /// <summary>Replaces the AI tree. Id 0 and missing rows change nothing.</summary>
    public void ChangeAI(uint aiid)
    {
        if (aiid == 0)
            return;

        if (MonsterCfgMgr.Instance.GetAITaskConfig(aiid) is not { } cfg)
        {
            BLogger.EditorAssert(false, "AI:{0} 配置不存在", aiid);
            return;
        }

        m_task = AIBaseTask.CreateAIProcesser(cfg, OwnActor);
        m_task?.Enter();
    }
}
