namespace BattleCore;

/// <summary>One timer. Its owner may hold it long after it has ended: see <see cref="IsNull"/>.</summary>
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

    /// <summary>Taken out of its list to be run.</summary>
    internal bool m_inExeQueue;
    internal readonly FTimerType m_type = type;
    internal FTimerList? m_ownList;

    /// <summary>No timer, or one that will never run again.</summary>
    public static bool IsNull([System.Diagnostics.CodeAnalysis.NotNullWhen(false)] FTimer? timer) => timer == null || timer.m_destroyed;

    internal void SetDestroyed()
    {
        m_destroyed = true;
        m_callAction = null;
    }
}
