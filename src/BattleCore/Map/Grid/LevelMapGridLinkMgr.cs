namespace BattleCore;

/// <summary>
/// Searches actors and items in the map grid. The skill editor has no grid: there, casts and overlaps return all actors of the
/// side, and searches for neighbours and items nothing.
/// </summary>
public sealed class LevelMapGridLinkMgr : BattleSystem
{
    private LevelMapGrid2dMgr Grid => Context.levelMapGrid2dMgr;

    public void GetNeighbourActor(in TSVector2 pos, in TSVector2 size, GridListCollectActorResult result)
    {
        if (!Context.IsSkillEditor)
            Grid.GetNeighbourActor(pos, size, result);
    }

    public void GetNeighbourActor(in TSVector2 pos, in TSVector2 size, in TSVector2 dir, GridListCollectActorResult result)
    {
        if (!Context.IsSkillEditor)
            Grid.GetNeighbourActor(pos, size, dir, result);
    }

    public void GetFlockNeighbourActor(uint actorID, FlockListActorResult result)
    {
        if (!Context.IsSkillEditor)
            Grid.GetFlockNeighborActor(actorID, result);
    }

    public void LineCastActorSimple(in TSVector2 start, in TSVector2 dir, FP dist, GridListCollectActorResult result)
    {
        if (!GetAllActor(result))
            Grid.LineCastSimple(start, start + dir * dist, result);
    }

    public void SphereCastActorSimple(in TSVector2 start, FP radius, in TSVector2 dir, FP dist, GridListCollectActorResult result)
    {
        if (!GetAllActor(result))
            Grid.SphereCastSimple(start, radius, dir, dist, result);
    }

    public void SphereOverlapActorSimple(in TSVector2 center, FP radius, GridListCollectActorResult result)
    {
        if (!GetAllActor(result))
            Grid.SphereOverlapSimple(center, radius, result);
    }

    public void BoxOverlapActorSimple(in TSVector2 center, FP width, FP length, GridListCollectActorResult result)
    {
        if (!GetAllActor(result))
            Grid.BoxOverlapSimple(center, width, length, result);
    }

    public void GetAABBBoxCollectItem(in TSVector2 center, FP width, FP height, FMultiList<CollectItemEntity> items)
    {
        if (!Context.IsSkillEditor)
            Grid.CollectDataIndexer.GetAABBBoxCollectItem(center, width, height, items);
    }

    /// <summary>In the skill editor, which has no map grid, returns all actors. Returns false everywhere else: the grid must be searched.</summary>
    private bool GetAllActor(GridListCollectActorResult result)
    {
        if (Context.IsSkillEditor)
            Context.actorMgr.GetAllActorsBySide(result.Filter, result.ListActor);

        return Context.IsSkillEditor;
    }
}
