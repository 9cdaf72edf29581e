namespace Q9Game;

/// <summary>Owns the event dispatcher and the generated sender of each event interface.</summary>
public sealed class DEventMgr
{
    public readonly DEventDispatcher m_dispatcher = new();
    private readonly Dictionary<Type, object> m_entry = [];

    public void RegWrapInterface<T>(T callerWrap) where T : class
    {
        DLogger.Assert(!m_entry.ContainsKey(typeof(T)));
        m_entry.Add(typeof(T), callerWrap);
    }

    public T? GetInterface<T>() where T : class => (T?)m_entry.GetValueOrDefault(typeof(T));

    public DEventDispatcher GetDispatcher() => m_dispatcher;
}
