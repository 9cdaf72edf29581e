/*
 * Gathers actors that pass ActorResultFilter; Clear has to run before each search, as AddResult
 * uses the filters set last and lists an actor again if it is passed twice.
 */
namespace BattleCore;

/// <summary>Collects the neighbours of an actor.</summary>
public sealed class FlockListActorResult
{
    private ActorEntitySideFilter m_filter;
    private ActorFlyFilterType m_flyFilterType;

    public List<ActorEntity> ListActor { get; } = new(100);

    public void Clear(ActorEntitySideFilter filter, ActorFlyFilterType flyFilterType)
    {
        ListActor.Clear();
        m_filter = filter;
        m_flyFilterType = flyFilterType;
    }

    public void AddResult(ActorEntity actor)
    {
        if (ActorResultFilter.IsWanted(actor, m_filter, m_flyFilterType))
            ListActor.Add(actor);
    }
}
