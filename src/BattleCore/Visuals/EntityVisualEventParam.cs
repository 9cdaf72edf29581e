namespace BattleCore;

/// <summary>The event that is being delivered to a view, with its parameter.</summary>
public sealed class EntityVisualEventParam
{
    public EntityVisualEvent m_eventId { get; private set; }

    public object? m_currEventParam { get; private set; }

    /// <summary>Returns the parameter of the event that is being delivered, whatever the id.</summary>
    public object? GetCurrentParam(EntityVisualEvent eventId) => m_currEventParam;

    internal void BeginDispatchEvent(EntityVisualEvent eventId, object? param)
    {
        m_eventId = eventId;
        m_currEventParam = param;
    }

    internal void EndDispatchEvent() => BeginDispatchEvent(EntityVisualEvent.BASE_BEGIN, null);
}
