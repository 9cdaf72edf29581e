using System.Diagnostics.CodeAnalysis;

namespace Q9Game;

/// <summary>A callback that waits for its time. Its owner keeps it only to cancel it, with <see cref="GameTimerMgr.DestroyTimer"/>.</summary>
public sealed class GameTimer(string source, Action action) : ZorLinkNode<GameTimer>
{
    /// <summary>The owner's name for the timer, for messages.</summary>
    public readonly string m_sourceName = source;

    public Action? m_callAction = action;
    public bool m_destroyed;
    public bool m_loop;

    /// <summary>Seconds between two calls.</summary>
    public float m_interval;

    /// <summary>When the timer's clock reaches this, it is due.</summary>
    public float m_triggerTime;

    /// <summary>Whether its frame callback is running. If it is destroyed meanwhile, the update loop removes it afterwards.</summary>
    public bool m_inExeQueue;

    public GameTimerList? m_ownList;

    /// <summary>True when there is nothing left to cancel.</summary>
    public static bool IsNull([NotNullWhen(false)] GameTimer? timer) => timer is null || timer.m_destroyed;
}
