/*
 * Switches a trap between extended and retracted, and lets it check collisions only while
 * extended.
 */
namespace BattleCore;

/// <summary>Spikes that extend and retract every two seconds.</summary>
public sealed class JianciTrapEntity(BattleContext context) : TrapEntity(context)
{
    private static readonly FP s_chgInterval = 2; // seconds

    private bool m_isVisible;
    /// <summary>
    /// Starts at 0, so the first update extends the spikes: at 10 s, say, and they retract at 12 s.
    /// </summary>
    private FP m_nextChgTime;

    protected override bool NeedCheckCollision => m_isVisible;

    protected override void OnUpdate()
    {
        if (Context.time >= m_nextChgTime)
        {
            m_nextChgTime = Context.time + s_chgInterval;
            m_isVisible = !m_isVisible;
            SendVisualEvent(EntityVisualEvent.LEVEL_JIANCI_TRAP_VISIBLE_CHG, m_isVisible);
        }

        base.OnUpdate();
    }
}
