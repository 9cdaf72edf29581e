namespace BattleCore;

/// <summary>Waits for a random time. Parameters: minimum and maximum seconds, and 1 to keep facing the target.</summary>
public sealed class AIWaitTask : AIBaseTask
{
    private FP m_endTime;

    protected override void OnEnter() => m_endTime = Context.time + Context.random.Next(Param(0), Param(1));

    protected override void OnUpdate()
    {
        if (Context.time >= m_endTime)
            End();
        else if (Param(2) != FP.Zero && ActorEntityHelper.Exists(m_owner.Target))
            m_owner.MoveCmpt?.SetForwardToTarget(m_owner.Target.Position);
    }
}
