/*
 * Handlers are held in one multicast delegate, which is null while there are none. Raise works on
 * the delegate that it read at its start; as delegates are immutable, handlers added or removed
 * during a call count only from the next Raise.
 */
namespace Engine;

/// <summary>An event. An exception in one handler is logged, and the others are still called.</summary>
public sealed class Signal<T>
{
    private Action<T>? m_handlers;

    public void Add(Action<T> handler) => m_handlers += handler;

    /// <summary>
    /// Takes away one registration: a handler that was added twice is still called once.
    /// </summary>
    public void Remove(Action<T> handler) => m_handlers -= handler;

    public void Raise(T value)
    {
        if (m_handlers is not { } handlers)
            return;

        // Invoked as a whole, the delegate would stop at the first exception.
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                handler(value);
            }
            catch (Exception e)
            {
                Log.Error(e, handler.Target);
            }
        }
    }
}

/// <inheritdoc cref="Signal{T}"/>
public sealed class Signal
{
    private Action? m_handlers;

    public bool HasHandlers => m_handlers is not null;

    public void Add(Action handler) => m_handlers += handler;

    /// <summary>Removes all handlers.</summary>
    public void Clear() => m_handlers = null;

    public void Raise()
    {
        if (m_handlers is not { } handlers)
            return;

        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            Guard.Run(handler);
        }
    }
}
