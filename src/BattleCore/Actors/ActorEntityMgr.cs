using ZorGame;

namespace BattleCore;

/// <summary>Owns the actors of a battle.</summary>
public sealed class ActorEntityMgr : BattleSystem
{
    private readonly Dictionary<uint, ActorEntity> m_actorPool = [];

    public List<PlayerEntity> m_listPlayer { get; } = [];

    public ActorEntity? GetActorById(uint actorId) => m_actorPool.GetValueOrDefault(actorId);

    public PlayerEntity? FindPlayerEntityByRoleId(ulong roleID)
    {
        foreach (PlayerEntity player in m_listPlayer)
        {
            if (player.m_roleId == roleID)
                return player;
        }

        BLogger.Warning("FindPlayerEntityByRoleId failed: {0}, current player count:{1}", roleID, m_listPlayer.Count);
        return null;
    }
}
