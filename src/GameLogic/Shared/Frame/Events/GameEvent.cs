using Engine;

namespace Q9Game;

/// <summary>
/// The event bus between features: <c>GameEvent.Get&lt;ICommUI&gt;().ShowWaitUI(seq)</c> raises an event,
/// <c>GameEvent.AddListener&lt;uint&gt;(ICommUI_Event.ShowWaitUI, OnShowWaitUI)</c> receives it.
/// </summary>
public static class GameEvent
{
    /// <summary>A new manager for each run of the game, so that old listeners are dropped.</summary>
    private static readonly PerRun<DEventMgr> s_mgr = new(static () => new());

    private static DEventMgr m_mgr => s_mgr.Value;

    /// <summary>Registers the generated senders. Called once, before the logic systems start.</summary>
    public static void Init()
    {
        RegisterEventInterface_Logic.Register(m_mgr);
        RegisterEventInterface_UI.Register(m_mgr);
    }

    /// <summary>Returns the sender of an event interface; null before <see cref="Init"/>.</summary>
    public static T Get<T>() where T : class => m_mgr.GetInterface<T>()!;

    /// <summary>Adds a handler. False when it is already registered.</summary>
    public static bool AddListener(int eventType, Action handler) => m_mgr.m_dispatcher.AddListener(eventType, handler);

    /// <inheritdoc cref="AddListener(int, Action)"/>
    public static bool AddListener<T1>(int eventType, Action<T1> handler) => m_mgr.m_dispatcher.AddListener(eventType, handler);

    /// <inheritdoc cref="AddListener(int, Action)"/>
    public static bool AddListener<T1, T2>(int eventType, Action<T1, T2> handler) => m_mgr.m_dispatcher.AddListener(eventType, handler);

    /// <inheritdoc cref="AddListener(int, Action)"/>
    public static bool AddListener<T1, T2, T3>(int eventType, Action<T1, T2, T3> handler) => m_mgr.m_dispatcher.AddListener(eventType, handler);

    /// <inheritdoc cref="AddListener(int, Action)"/>
    public static bool AddListener<T1, T2, T3, T4>(int eventType, Action<T1, T2, T3, T4> handler) =>
        m_mgr.m_dispatcher.AddListener(eventType, handler);

    /// <summary>Registers a listener that ignores the event's arguments. It is called after the event's handlers.</summary>
    public static bool AddWatcher(int eventType, EventWatcher watcher) => m_mgr.m_dispatcher.AddListener(eventType, watcher);

    public static void RemoveListener(int eventType, Action handler) => m_mgr.m_dispatcher.RemoveListener(eventType, handler);

    public static void RemoveListener(int eventType, Delegate handler) => m_mgr.m_dispatcher.RemoveListener(eventType, handler);
}
