/*
 * Holds one pair of host callbacks for each entity type and reports the exceptions they throw
 * through VisualErrors. CreateVisual only returns the view, while FreeVisual takes it from
 * entity.visual, so storing it there is left to others.
 */
namespace BattleCore;

/// <summary>The host's functions to create and free views, by entity type.</summary>
public sealed class EntityVisualFactory
{
    private readonly Dictionary<EntityTypeDefine, (AllocVisual Alloc, FreeVisual Free)> m_dictFactory = [];

    /// <summary>
    /// Add throws if the type is already registered, so a pair can't be replaced by a second call.
    /// </summary>
    public void RegVisualFactory(EntityTypeDefine typeId, AllocVisual alloc, FreeVisual free) =>
        m_dictFactory.Add(typeId, (alloc, free));

    public IEntityVisual? CreateVisual(Entity entity)
    {
        var typeId = entity.GetTypeId();
        if (!m_dictFactory.TryGetValue(typeId, out var functions))
            return null;

        try
        {
            return functions.Alloc(typeId, entity);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]EntityVisualFactory.CreateVisual. typeId:{(int)typeId}.", error);
            return null;
        }
    }

    public void FreeVisual(Entity entity)
    {
        var typeId = entity.GetTypeId();
        if (entity.visual is null || !m_dictFactory.TryGetValue(typeId, out var functions))
            return;

        try
        {
            functions.Free(typeId, entity.visual);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]EntityVisualFactory.FreeVisual. typeId:{(int)typeId}.", error);
        }
        finally
        {
            // Cleared even if Free throws, so the entity drops the view and a second call returns
            // early.
            entity.visual = null;
        }
    }
}
