namespace BattleCore;

/// <summary>
/// An object of the battle that the host can show. It notifies its view of changes through visual events, which are queued until
/// its owner flushes them once per frame.
/// </summary>
public abstract class Entity
{
    private readonly EntityVisualEventCache m_visualEventCache;
    private BattleContext m_context = null!;

    protected Entity(BattleContext context)
        : this() => InitEntity(context);

    /// <summary>For pooled entities. <see cref="InitEntity"/> sets their context before each use.</summary>
    protected Entity()
    {
        transform = new EntityTransform(this);
        m_visualEventCache = new EntityVisualEventCache(this);
    }

    public virtual BattleContext Context => m_context;

    public abstract string name { get; }

    public EntityTransform transform { get; }

    public IEntityVisual? visual { get; internal set; }

    /// <summary>The event that is being delivered to the view.</summary>
    public EntityVisualEventParam EventParam { get; } = new();

    public abstract EntityTypeDefine GetTypeId();

    public void InitEntity(BattleContext context) => m_context = context;

    public void CreateVisual() => visual ??= Context.visualFactory.CreateVisual(this);

    public void DestoryVisual() => Context.visualFactory.FreeVisual(this);

    /// <summary>Queues an event for the view; without a view it is dropped. A mergeable event replaces a queued one with the same id.</summary>
    public void SendVisualEvent(EntityVisualEvent eventId, object? eventParam = null, bool canMerged = true, bool syncSend = false)
    {
        if (visual is null)
            return;

        m_visualEventCache.SendEvent(eventId, eventParam, canMerged);
        if (syncSend)
            m_visualEventCache.Flush();
    }

    public void FlushVisualEvent() => m_visualEventCache.Flush();

    public void ClearWhenInPool()
    {
        DestoryVisual();
        m_visualEventCache.Clear();
        transform.position = TSVector.zero;
    }
}
