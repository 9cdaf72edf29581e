/*
 * Gathers the wanted actors of a search, each once although its box may cover several cells; Clear
 * comes first, then Ignore and ForSkillTarget, as Clear resets both.
 */
namespace BattleCore;

/// <summary>Collects the actors of a search without duplicates.</summary>
public sealed class GridListCollectActorResult
{
    private readonly HashSet<uint> HashActorId = [];
    private ActorFlyFilterType FlyFilterType;

    public List<ActorEntity> ListActor { get; } = new(100);

    public ActorEntitySideFilter Filter { get; private set; }

    public bool ForSkillTarget { get; set; }

    public void Clear(ActorEntitySideFilter filter, ActorFlyFilterType flyFilterType = ActorFlyFilterType.eFilterNone)
    {
        ListActor.Clear();
        HashActorId.Clear();
        Filter = filter;
        FlyFilterType = flyFilterType;
        ForSkillTarget = false;
    }

    /// <summary>
    /// Marks the id as already seen, so AddResult later skips this actor.
    /// </summary>
    public void Ignore(ActorEntity actor) => HashActorId.Add(actor.ActorID);

    public void AddResult(ActorEntity actor)
    {
        if (!ActorResultFilter.IsWanted(actor, Filter, FlyFilterType) || (ForSkillTarget && !ActorEntityHelper.CanBeSelectAsTarget(actor)))
            return;

        // Add returns false for ids already listed or ignored.
        if (HashActorId.Add(actor.ActorID))
            ListActor.Add(actor);
    }
}
