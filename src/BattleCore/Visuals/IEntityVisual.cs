namespace BattleCore;

/// <summary>The host's view of an entity.</summary>
public interface IEntityVisual
{
    /// <summary>Called on the thread that steps the battle, never while its frame job runs.</summary>
    void OnEntityEvent(EntityVisualEvent eventId);
}

public delegate IEntityVisual? AllocVisual(EntityTypeDefine typeId, Entity entity);

public delegate void FreeVisual(EntityTypeDefine typeId, IEntityVisual visual);
