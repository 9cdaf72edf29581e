namespace Engine;

/// <summary>Lets code listen to the pointer on any object. It stands in nobody's way: kinds without an entry go on to the objects above.</summary>
public sealed class EventTrigger : Component
{
    private readonly Dictionary<PointerKind, Action<PointerEvent>> m_entries = [];

    /// <summary>A later handler of the same kind joins the earlier ones.</summary>
    public void Add(PointerKind kind, Action<PointerEvent> handler)
    {
        m_entries.TryGetValue(kind, out var earlier);
        m_entries[kind] = earlier + handler;
    }

    public void Clear() => m_entries.Clear();

    internal bool Has(PointerKind kind) => m_entries.ContainsKey(kind);

    internal void Run(PointerKind kind, PointerEvent e) => m_entries.GetValueOrDefault(kind)?.Invoke(e);
}
