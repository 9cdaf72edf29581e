/*
 * Keeps one listener list for each event id and calls its delegates synchronously with zero, one,
 * two or four arguments. The public overloads only fix the delegate's type; Add and Remove then
 * handle it as a plain Delegate, and SendEvent checks the type again when it fetches an entry.
 * Begin and End bracket each send and count nested deliveries, so that callbacks can add, remove
 * or send again while a loop runs over the same list by index.
 */
using ZorGame;

namespace BattleCore;

/// <summary>
/// Calls an actor's event listeners in the order of their registration; a removed listener is replaced by the last one. The order
/// is part of the simulation. The object is never reused for another actor, so that late events don't reach one.
/// </summary>
public sealed class ActorEntityEventDispatcher
{
    /// <summary>
    /// Indexed by the event id's number. A slot stays null until the first registration, so sending
    /// an event that nobody has listened to costs one null check.
    /// </summary>
    private readonly ListenerList?[] m_allEventListener = new ListenerList?[(int)ActorEntityEventType.Count];

    public void AddEventListener(ActorEntityEventType eventId, Action callback) => Add(eventId, callback);

    public void AddEventListener<T>(ActorEntityEventType eventId, Action<T> callback) => Add(eventId, callback);

    public void AddEventListener<T, U>(ActorEntityEventType eventId, Action<T, U> callback) => Add(eventId, callback);

    public void AddEventListener<T, U, V, S>(ActorEntityEventType eventId, Action<T, U, V, S> callback) => Add(eventId, callback);

    public void RemoveEventListener(ActorEntityEventType eventId, Action callback) => Remove(eventId, callback);

    public void RemoveEventListener<T>(ActorEntityEventType eventId, Action<T> callback) => Remove(eventId, callback);

    public void RemoveEventListener<T, U>(ActorEntityEventType eventId, Action<T, U> callback) => Remove(eventId, callback);

    public void RemoveEventListener<T, U, V, S>(ActorEntityEventType eventId, Action<T, U, V, S> callback) => Remove(eventId, callback);

    public void SendEvent(ActorEntityEventType eventId)
    {
        if (m_allEventListener[(int)eventId] is not { } list)
            return;

        var count = list.Begin();
        for (var i = 0; i < count; i++)
        {
            if (list.Get<Action>(i, eventId) is { } callback)
                callback();
        }

        list.End();
    }

    /// <summary>
    /// T comes from the static type of the argument, and listeners must accept exactly that value
    /// type: a uint argument doesn't reach an Action&lt;int&gt;, but ends in the error of Get.
    /// </summary>
    public void SendEvent<T>(ActorEntityEventType eventId, T arg)
    {
        if (m_allEventListener[(int)eventId] is not { } list)
            return;

        var count = list.Begin();
        for (var i = 0; i < count; i++)
        {
            if (list.Get<Action<T>>(i, eventId) is { } callback)
                callback(arg);
        }

        list.End();
    }

    public void SendEvent<T, U>(ActorEntityEventType eventId, T arg1, U arg2)
    {
        if (m_allEventListener[(int)eventId] is not { } list)
            return;

        var count = list.Begin();
        for (var i = 0; i < count; i++)
        {
            if (list.Get<Action<T, U>>(i, eventId) is { } callback)
                callback(arg1, arg2);
        }

        list.End();
    }

    public void SendEvent<T, U, V, S>(ActorEntityEventType eventId, T arg1, U arg2, V arg3, S arg4)
    {
        if (m_allEventListener[(int)eventId] is not { } list)
            return;

        var count = list.Begin();
        for (var i = 0; i < count; i++)
        {
            if (list.Get<Action<T, U, V, S>>(i, eventId) is { } callback)
                callback(arg1, arg2, arg3, arg4);
        }

        list.End();
    }

    /// <summary>Removes all listeners and stops deliveries in progress.</summary>
    public void DestroyAllEventListener()
    {
        // The lists are emptied but stay in their slots, because a running SendEvent still holds
        // its list: its next Get finds no entry there, and its End still balances the count of
        // deliveries.
        foreach (var list in m_allEventListener)
            list?.Clear();
    }

    private void Add(ActorEntityEventType eventId, Delegate callback) =>
        (m_allEventListener[(int)eventId] ??= new ListenerList()).Add(eventId, callback);

    private void Remove(ActorEntityEventType eventId, Delegate callback) =>
        m_allEventListener[(int)eventId]?.Remove(callback);

    /// <summary>
    /// The listeners of one event. During a delivery, removed listeners are only marked and are still called; they leave the list
    /// when the outermost delivery has ended.
    /// </summary>
    private sealed class ListenerList
    {
        private readonly List<(Delegate Callback, bool Deleted)> m_entries = [];
        /// <summary>
        /// Depth of nested sends of this event; above 0, entries must keep their indexes.
        /// </summary>
        private int m_deliveries;
        private bool m_haveDeleted;

        /// <summary>
        /// The count is taken before the first call. With 3 listeners, a fourth one added by a
        /// callback gets index 3, which this loop doesn't reach; it is called from the next send
        /// on.
        /// </summary>
        public int Begin()
        {
            m_deliveries++;
            return m_entries.Count;
        }

        public void End()
        {
            // Only the outermost delivery may compact the list. If a callback sends the same event
            // again, the inner End lowers the depth from 2 to 1 and returns, since the outer loop
            // still counts on its indexes.
            if (--m_deliveries > 0 || !m_haveDeleted)
                return;

            m_haveDeleted = false;
            for (var i = 0; i < m_entries.Count;)
            {
                // The last entry moves into the freed slot, so i stays to check that one too: A, B
                // (marked), C, D becomes A, D, C, and D is looked at next.
                if (m_entries[i].Deleted)
                    m_entries.RemoveBySwap(i);
                else
                    i++;
            }
        }

        public T? Get<T>(int index, ActorEntityEventType eventId) where T : Delegate
        {
            // Removal during a delivery keeps the length, so an index past the end means that a
            // callback has cleared the list.
            if (index >= m_entries.Count)
                return null;

            if (m_entries[index].Callback is T callback)
                return callback;

            BLogger.EditorFatal("Invalid event data type: {0}", (int)eventId);
            return null;
        }

        public void Add(ActorEntityEventType eventId, Delegate callback)
        {
            // Marked entries are found as well. Such a listener is revived in its old slot and
            // keeps its place in the order; one that is still active is reported and not added
            // twice.
            var index = IndexOf(callback);
            if (index < 0)
            {
                m_entries.Add((callback, false));
            }
            else if (m_entries[index].Deleted)
            {
                m_entries[index] = (callback, false);
                BLogger.EditorWarning("AddEvent hashId deleted, repeat add: {0}", eventId);
            }
            else
            {
                BLogger.EditorFatal("AddEvent hashId repeated: {0}", eventId);
            }
        }

        public void Remove(Delegate callback)
        {
            var index = IndexOf(callback);
            if (index < 0)
                return;

            if (m_deliveries == 0)
            {
                m_entries.RemoveBySwap(index);
                return;
            }

            // Taking the entry out now would move the last one to this index, and a running loop
            // could skip it or call it out of turn.
            m_entries[index] = (callback, true);
            m_haveDeleted = true;
        }

        public void Clear() => m_entries.Clear();

        private int IndexOf(Delegate callback)
        {
            for (var i = 0; i < m_entries.Count; i++)
            {
                // Delegates are equal if target and method are equal, so a listener can be removed
                // with a newly made delegate of the same method.
                if (m_entries[i].Callback.Equals(callback))
                    return i;
            }

            return -1;
        }
    }
}
