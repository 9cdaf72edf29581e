namespace BattleCore;

/// <summary>Updates the path to a moving target once a second. Parameters: stop distance, seconds until it gives up.</summary>
public abstract class AITimedFollowTask : AIMoveBaseTask
{
    private static readonly FP s_syncTime = 1; // seconds between two path searches

    private FP m_startAITime;
    private FP m_nextSyncTime; // 0 until the first path is found. Later runs of the task begin with the last time

    protected virtual bool CanGoOn => true;

    /// <summary>Updates the path. False when there is no target or no path.</summary>
    protected abstract bool Follow();

    protected override void OnEnter()
    {
        DoFollow();
        m_startAITime = Context.time;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Param(1) > FP.Zero && Context.time - m_startAITime >= Param(1))
            End();

        if (IsRunning && CanGoOn && m_nextSyncTime > FP.Zero && Context.time >= m_nextSyncTime)
            DoFollow();
    }

    private void DoFollow()
    {
        if (Follow())
            m_nextSyncTime = Context.time + s_syncTime;
    }
}
