namespace BattleCore;

/// <summary>What effects still need of an actor after its death.</summary>
public sealed class ActorSnapshot : FMemPoolObject
{
    public uint actorId { get; private set; }

    public void InitFromPool() => actorId = 0;

    public void Destroy()
    {
    }

    public void Init(ActorEntity actor) => actorId = actor.ActorID;
}
