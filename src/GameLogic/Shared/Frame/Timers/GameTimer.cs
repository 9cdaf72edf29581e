using System.Diagnostics.CodeAnalysis;

namespace Q9Game;

/// <summary>A scheduled callback. Keep it only to cancel it with <see cref="GameTimerMgr.DestroyTimer"/>.</summary>
public sealed class GameTimer(string source, Action action) : ZorLinkNode<GameTimer>
{
    /// <summary>Names the timer in log messages.</summary>
    public readonly string m_sourceName = source;

    public Action? m_callAction = action;
    public bool m_destroyed;
    public bool m_loop;

    /// <summary>Seconds between two calls.</summary>
    public float m_interval;

    /// <summary>The time at which the timer is due, on its list's clock.</summary>
    public float m_triggerTime;

    /// <summary>Whether its frame callback is running. If it is destroyed meanwhile, the update loop removes it afterwards.</summary>
    public bool m_inExeQueue;

    public GameTimerList? m_ownList;

    /// <summary>Whether the timer is null, has run or was cancelled.</summary>
    public static bool IsNull([NotNullWhen(false)] GameTimer? timer) => timer is null || timer.m_destroyed;
}
