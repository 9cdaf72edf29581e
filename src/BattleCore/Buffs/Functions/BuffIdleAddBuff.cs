/*
 * Follows the owner's state changes: entering Idle starts a loop timer that adds the buff at each
 * interval, and leaving Idle stops the timer and removes the buff. Destroying this function stops
 * only the timer.
 */
namespace BattleCore;

/// <summary>Adds another buff to the owner repeatedly while it stands still, and removes it when it moves.</summary>
public sealed class BuffIdleAddBuff : BuffBaseFunc
{
    private FP m_interval; // seconds
    private uint m_buffID;
    private FTimer? m_tickTimer;

    protected override void OnCreate()
    {
        m_interval = m_config.FuncParam[0];
        m_buffID = m_config.FuncParam[1];
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnStateChanged);
        // An owner that is idle already sends no state change, so the timer has to be started
        // here.
        if (m_owner.CurrState == ActorStateID.Idle)
            StartTick();
    }

    protected override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_tickTimer);

    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        if (state == ActorStateID.Idle)
        {
            StartTick();
        }
        else if (old == ActorStateID.Idle)
        {
            Context.timerMgr.DestroyTimer(ref m_tickTimer);
            BuffMgr.RmvBuff((int)m_buffID);
        }
    }

    private void StartTick()
    {
        // A running timer is kept, so another change to Idle neither restarts the interval nor
        // creates a second timer.
        if (FTimer.IsNull(m_tickTimer))
            Context.timerMgr.CreateLoopTimer(ref m_tickTimer, "add buff func tick", m_interval, () => AddBuff(m_buffID));
    }
}
