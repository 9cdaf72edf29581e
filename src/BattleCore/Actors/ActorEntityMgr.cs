namespace BattleCore;

/// <summary>Owns the actors of a battle.</summary>
public sealed class ActorEntityMgr : BattleSystem
{
    private readonly Dictionary<uint, ActorEntity> m_actorPool = [];

    public ActorEntity? GetActorById(uint actorId) => m_actorPool.GetValueOrDefault(actorId);
}
