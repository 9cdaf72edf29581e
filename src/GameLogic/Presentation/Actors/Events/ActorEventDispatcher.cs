/*
 * Keeps one EventListEntry per event id, made when the first listener registers, so sending an
 * event that nobody has registered for does nothing.
 */
namespace Q9Game;

/// <summary>Sends events to an actor's components. A listener is removed together with its owner.</summary>
public sealed class ActorEventDispatcher
{
    private readonly Dictionary<int, EventListEntry> m_dictAllEventListener = [];

    public void AddEventListener(int eventId, Action callback, object? owner) => GetEntry(eventId).Add(eventId, callback, owner);

    public void AddEventListener<T>(int eventId, Action<T> callback, object? owner) => GetEntry(eventId).Add(eventId, callback, owner);

    public void SendEvent(int eventId) =>
        m_dictAllEventListener.GetValueOrDefault(eventId)?.Send<Action, int>(eventId, 0, static (callback, _) => callback());

    /// <summary>
    /// T must fit the listener's parameter: an Action&lt;bool&gt; registered under an id that is
    /// sent with a ModelType is skipped, and an error is logged.
    /// </summary>
    public void SendEvent<T>(int eventId, T data) =>
        m_dictAllEventListener.GetValueOrDefault(eventId)?.Send<Action<T>, T>(eventId, data, static (callback, arg) => callback(arg));

    /// <summary>
    /// Owners are compared by reference. During a send the entry only marks its listeners, and
    /// drops them when the outermost send ends.
    /// </summary>
    public void RemoveAllListenerByOwner(object owner)
    {
        foreach (var entry in m_dictAllEventListener.Values)
            entry.RemoveByOwner(owner);
    }

    public void DestroyAllEventListener()
    {
        foreach (var entry in m_dictAllEventListener.Values)
            entry.Clear();
    }

    private EventListEntry GetEntry(int eventId)
    {
        if (!m_dictAllEventListener.TryGetValue(eventId, out var entry))
            m_dictAllEventListener.Add(eventId, entry = new());

        return entry;
    }
}
