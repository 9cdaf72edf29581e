namespace Q9Game;

/// <summary>The handlers of one event, in the order in which they were added.</summary>
public sealed class DEventDelegateData(int eventType)
{
    private readonly int m_eventType = eventType;

    /// <summary>Copied on every change, so that a send in progress keeps the handlers that it began with.</summary>
    public Delegate[] m_handler { get; private set; } = [];

    /// <returns>False when the handler was added before.</returns>
    public bool AddHandler(Delegate handler)
    {
        if (m_handler.Contains(handler))
        {
            DLogger.EditorFatal("repeate add handler: {0}.{1}", handler.Method.DeclaringType, handler.Method.Name);
            return false;
        }

        if (m_handler.Length > 0 && m_handler[0].GetType() != handler.GetType())
            throw new ArgumentException($"{StringId.HashToString(m_eventType)} has handlers with other parameters", nameof(handler));

        m_handler = [.. m_handler, handler];
        return true;
    }

    public void RmvHandler(Delegate hander)
    {
        if (!m_handler.Contains(hander))
        {
            DLogger.EditorFatal("delete handle failed, not exist, EvntId: {0}", StringId.HashToString(m_eventType));
            return;
        }

        m_handler = [.. m_handler.Where(other => !other.Equals(hander))];
    }
}
