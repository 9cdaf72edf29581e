/*
 * Turns occupy events, which arrive through LevelMonsterMgr, into a flag that LevelWave polls with
 * Trigger. The subclasses differ in the event they react to and share StartWait, which sets the
 * flag at once or leaves it to OnTimer.
 */
namespace BattleCore;

/// <summary>Base of triggers for events at points to occupy, with a delay in seconds.</summary>
public abstract class WaveFuncByOccupy(string timerName) : WaveFuncBase
{
    private bool m_isTrigger;
    private FP m_occupyTime;
    private FTimer? m_timer;

    public override bool Trigger(FP time) => m_isTrigger;

    /// <summary>
    /// Without this the loop timer would go on calling OnTimer for a wave that has been removed.
    /// </summary>
    public override void Destroy() => m_ownerCtr.Context.timerMgr.DestroyTimer(ref m_timer);

    protected bool IsOwnPoint(uint pointIndex) => pointIndex == m_cfg.TriggerParams[0];

    /// <summary>Starts or restarts the delay.</summary>
    protected void StartWait()
    {
        if (m_cfg.TriggerParams[1] < 1)
        {
            m_isTrigger = true;
            return;
        }

        var timerMgr = m_ownerCtr.Context.timerMgr;
        timerMgr.DestroyTimer(ref m_timer);
        timerMgr.CreateLoopTimer(ref m_timer, timerName, FP.EN1, OnTimer);
        m_occupyTime = m_ownerCtr.Context.time;
    }

    private void OnTimer()
    {
        // The delay must be exceeded, not just reached: with 3 seconds, a tick at exactly 3 still
        // waits for the next one.
        if (m_ownerCtr.Context.time - m_occupyTime <= m_cfg.TriggerParams[1])
            return;

        m_isTrigger = true;
        m_ownerCtr.Context.timerMgr.DestroyTimer(ref m_timer);
    }
}

public sealed class WaveFuncByOccupyStart() : WaveFuncByOccupy(nameof(TriggerOccupyStartEvent))
{
    public override void TriggerOccupyStartEvent(ActorEntity? actor, uint pointIndex)
    {
        if (IsOwnPoint(pointIndex))
            StartWait();
    }
}

public sealed class WaveFuncByOccupyEnd() : WaveFuncByOccupy(nameof(TriggerOccupyEndEvent))
{
    public override void TriggerOccupyEndEvent(ActorEntity? actor, uint pointIndex)
    {
        if (IsOwnPoint(pointIndex))
            StartWait();
    }
}

public sealed class WaveFuncByOccupyAllEnd() : WaveFuncByOccupy(nameof(TriggerOccupyAllEndEvent))
{
    /// <summary>
    /// Concerns all points, so only the delay in TriggerParams[1] is used.
    /// </summary>
    public override void TriggerOccupyAllEndEvent() => StartWait();
}
