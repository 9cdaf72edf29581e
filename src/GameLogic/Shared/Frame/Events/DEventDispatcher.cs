/*
 * Keeps two tables by event id, one for typed handlers and one for watchers. The public Send
 * overloads pack their arguments into one value and pass a static lambda that unpacks it, so they
 * share the private Send, which calls handlers before watchers. The types of the sent arguments
 * must match the registered delegates exactly.
 */
using Engine;

namespace Q9Game;

/// <summary>A listener that ignores the event's arguments.</summary>
public delegate void EventWatcher();

/// <summary>Calls the handlers of an event. An exception in one is logged, and the others are still called.</summary>
public sealed class DEventDispatcher
{
    private readonly Dictionary<int, DEventDelegateData> m_eventTable = [], m_watcherTable = [];

    /// <returns>False when the handler is already registered.</returns>
    public bool AddListener(int eventType, Delegate handler)
    {
        // An entry stays in its table after its last handler is removed, so later code must expect
        // empty handler arrays.
        if (!GetTable(handler).TryGetValue(eventType, out var data))
            GetTable(handler).Add(eventType, data = new(eventType));

        // Throws an ArgumentException if the event already has handlers of another delegate type.
        return data.AddHandler(handler);
    }

    /// <summary>
    /// An event without an entry is ignored, while a handler missing from an existing entry is
    /// reported by RmvHandler.
    /// </summary>
    public void RemoveListener(int eventType, Delegate handler) => GetTable(handler).GetValueOrDefault(eventType)?.RmvHandler(handler);

    /// <summary>
    /// The 0 only fills the argument that the private Send requires.
    /// </summary>
    public void Send(int eventType) =>
        Send<Action, int>(eventType, 0, static (handler, _) => handler());

    public void Send<T1>(int eventType, T1 arg1) =>
        Send<Action<T1>, T1>(eventType, arg1, static (handler, arg) => handler(arg));

    public void Send<T1, T2>(int eventType, T1 arg1, T2 arg2) =>
        Send<Action<T1, T2>, (T1, T2)>(eventType, (arg1, arg2), static (handler, args) => handler(args.Item1, args.Item2));

    public void Send<T1, T2, T3>(int eventType, T1 arg1, T2 arg2, T3 arg3) =>
        Send<Action<T1, T2, T3>, (T1, T2, T3)>(
            eventType, (arg1, arg2, arg3), static (handler, args) => handler(args.Item1, args.Item2, args.Item3));

    public void Send<T1, T2, T3, T4>(int eventType, T1 arg1, T2 arg2, T3 arg3, T4 arg4) =>
        Send<Action<T1, T2, T3, T4>, (T1, T2, T3, T4)>(
            eventType, (arg1, arg2, arg3, arg4), static (handler, args) => handler(args.Item1, args.Item2, args.Item3, args.Item4));

    /// <summary>
    /// The delegate's type decides, so a watcher must be removed as an EventWatcher, not as an
    /// Action.
    /// </summary>
    private Dictionary<int, DEventDelegateData> GetTable(Delegate handler) => handler is EventWatcher ? m_watcherTable : m_eventTable;

    private void Send<THandler, TArgs>(int eventType, TArgs args, Action<THandler, TArgs> call) where THandler : Delegate
    {
        // If a type mismatch throws here, the watchers are not reached; if it is only logged as a
        // warning, they are still called.
        InvokeHandlers(m_eventTable, eventType, args, call);
        InvokeHandlers<EventWatcher, int>(m_watcherTable, eventType, 0, static (watcher, _) => watcher());
    }

    private static void InvokeHandlers<THandler, TArgs>(
        Dictionary<int, DEventDelegateData> table, int eventType, TArgs args, Action<THandler, TArgs> call)
        where THandler : Delegate
    {
        // The array is read once: a handler added during the send waits for the next one, and a
        // removed one is still called in this one.
        if (!table.TryGetValue(eventType, out var data) || data.m_handler is not [var first, ..] handlers)
            return;

        // Checking the first is enough, because AddHandler keeps the types in an entry equal.
        // Sending an int does not reach handlers of type Action<uint>.
        if (first.GetType() != typeof(THandler))
        {
            DLogger.EditorFatal("[DEventDispatcher]Callback fatal. param not match. EventTypeName:{0}", StringId.HashToString(eventType));
            return;
        }

        foreach (var handler in handlers)
        {
            try
            {
                call((THandler)handler, args);
            }
            catch (Exception e)
            {
                Log.Error(e, StringId.HashToString(eventType));
            }
        }
    }
}
