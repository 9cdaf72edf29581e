using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Base class of everything that is bound to a tree of UI objects.</summary>
public abstract class UIBase
{
    protected SceneObject? m_go;
    protected RectTransform? m_transform;
    protected string m_name = "";

    /// <summary>True until the objects are bound, and again once they are destroyed.</summary>
    protected bool m_destroyed = true;

    /// <summary>Destroyed for good.</summary>
    protected bool m_freed;

    protected bool m_isInLoading;
    protected readonly BAsyncOper m_loadUIOper = new();
    private readonly List<WindowMsgRecord> m_uiRegistMsgList = [];

    public bool IsDestroyed => m_destroyed;

    public bool IsFreed => m_freed;

    public bool IsInLoading => m_isInLoading;

    public bool IsCreated => !m_destroyed;

    /// <summary>Only valid while <see cref="IsCreated"/>.</summary>
    public RectTransform transform => m_transform!;

    /// <inheritdoc cref="transform"/>
    public SceneObject gameObject => m_go!;

    public string name => m_name.Length > 0 ? m_name : m_name = GetType().Name;

    public override string ToString() => name;

    /// <summary>Adds an event listener that is removed when this closes.</summary>
    public void AddUIEvent(int eventType, Action handler) => Track(eventType, handler, GameEvent.AddListener(eventType, handler));

    /// <inheritdoc cref="AddUIEvent(int, Action)"/>
    public void AddUIEvent<T1>(int eventType, Action<T1> handler) => Track(eventType, handler, GameEvent.AddListener(eventType, handler));

    /// <inheritdoc cref="AddUIEvent(int, Action)"/>
    public void AddUIEvent<T1, T2>(int eventType, Action<T1, T2> handler) => Track(eventType, handler, GameEvent.AddListener(eventType, handler));

    /// <inheritdoc cref="AddUIEvent(int, Action)"/>
    public void AddUIEvent<T1, T2, T3>(int eventType, Action<T1, T2, T3> handler) => Track(eventType, handler, GameEvent.AddListener(eventType, handler));

    /// <inheritdoc cref="AddUIEvent(int, Action)"/>
    public void AddUIEvent<T1, T2, T3, T4>(int eventType, Action<T1, T2, T3, T4> handler) =>
        Track(eventType, handler, GameEvent.AddListener(eventType, handler));

    /// <summary>Adds a listener to events with any parameters, which is removed when this closes.</summary>
    public void WatchUIEvents(EventWatcher watcher, params IEnumerable<int> eventTypes)
    {
        foreach (var eventType in eventTypes.Distinct())
            Track(eventType, watcher, GameEvent.AddWatcher(eventType, watcher));
    }

    public void ClearAllRegistEvent()
    {
        foreach (var record in m_uiRegistMsgList)
            GameEvent.RemoveListener(record.m_msgType, record.m_handler);

        m_uiRegistMsgList.Clear();
    }

    private void Track(int eventType, Delegate handler, bool isAdded)
    {
        if (isAdded)
            m_uiRegistMsgList.Add(new(eventType, handler));
    }
}
