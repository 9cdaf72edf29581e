namespace BattleCore;

/// <summary>A timer. Owners can keep a reference after it has ended: see <see cref="IsNull"/>.</summary>
public sealed class FTimer(FTimerType type, string sourceName, Action callAction)
{
    internal FTimer? m_next;
    internal FTimer? m_prev;
    internal readonly string m_sourceName = sourceName;
    internal Action? m_callAction = callAction;
    internal bool m_destroyed;
    internal bool m_loop;
    internal FP m_interval;
    internal FP m_triggerTime;

    /// <summary>Removed from its list because it is about to run.</summary>
    internal bool m_inExeQueue;
    internal readonly FTimerType m_type = type;
    internal FTimerList? m_ownList;

    /// <summary>Whether there is no timer, or it will never run again.</summary>
    public static bool IsNull([System.Diagnostics.CodeAnalysis.NotNullWhen(false)] FTimer? timer) => timer is null || timer.m_destroyed;

    internal void SetDestroyed()
    {
        m_destroyed = true;
        m_callAction = null;
    }
}
