namespace Engine;

/// <summary>Adds handlers for pointer events to any object. Events without a handler are passed on to the objects above.</summary>
public sealed class EventTrigger : Component
{
    private readonly Dictionary<PointerKind, Action<PointerEvent>> m_entries = [];

    /// <summary>Adds a handler. Several handlers of the same kind are called in turn.</summary>
    public void Add(PointerKind kind, Action<PointerEvent> handler)
    {
        m_entries.TryGetValue(kind, out var earlier);
        m_entries[kind] = earlier + handler;
    }

    public void Clear() => m_entries.Clear();

    internal bool Has(PointerKind kind) => m_entries.ContainsKey(kind);

    internal void Run(PointerKind kind, PointerEvent e) => m_entries.GetValueOrDefault(kind)?.Invoke(e);
}
