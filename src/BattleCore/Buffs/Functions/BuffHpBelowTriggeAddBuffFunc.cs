/*
 * Starts a timer that ticks every second once an HP change leaves the owner at or below the
 * threshold, and stops it when a change lifts the HP above. Tick adds the buff if the interval has
 * passed.
 */
namespace BattleCore;

/// <summary>Adds another buff to the owner repeatedly while its HP are at or below a percentage.</summary>
public sealed class BuffHpBelowTriggeAddBuffFunc : BuffBaseFunc
{
    private FP m_hpPercent;
    private FP m_interval; // seconds
    private uint m_buffID;
    private FTimer? m_tickTimer;
    private FP m_nextAddBuffTime;

    protected override void OnCreate()
    {
        m_hpPercent = GetFraction(0);
        m_interval = m_config.FuncParam[1];
        m_buffID = m_config.FuncParam[2];
        AddEventListener<FP, bool>(ActorEntityEventType.ActorHpChg, OnHpChanged);
    }

    protected override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_tickTimer);

    private void OnHpChanged(FP hpPercent, bool isDecrease)
    {
        // The timer ends, but m_nextAddBuffTime remains, so healing and dropping again doesn't
        // shorten the wait.
        if (hpPercent > m_hpPercent)
            Context.timerMgr.DestroyTimer(ref m_tickTimer);
        else if (FTimer.IsNull(m_tickTimer))
            Context.timerMgr.CreateLoopTimer(ref m_tickTimer, "add buff func tick", FP.One, Tick);
    }

    private void Tick()
    {
        // The comparison includes equality: after an add at 10 with interval 5, a tick at exactly
        // 15 is skipped.
        if (m_nextAddBuffTime >= Context.time)
            return;

        AddBuff(m_buffID);
        m_nextAddBuffTime = Context.time + m_interval;
    }
}
