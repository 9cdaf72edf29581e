/*
 * Refresh reads the outcome, players and surviving monsters from the live battle. The constructor
 * allocates the player slots once and each refresh reuses them, so entries of m_playerData from
 * m_playerCount onwards may hold older data.
 */
namespace BattleCore;

/// <summary>Summary of a battle's result. A replay of the battle must give the same.</summary>
public sealed class BattleRuntimeCheckSnap
{
    private const int c_maxPlayerCount = 6;

    public byte m_isWin;

    /// <summary>Number of living monsters.</summary>
    public int m_monsterCount;
    public int m_playerCount;
    public readonly BattlePlayRuntimeData[] m_playerData = new BattlePlayRuntimeData[c_maxPlayerCount];

    public BattleRuntimeCheckSnap()
    {
        for (var i = 0; i < c_maxPlayerCount; i++)
            m_playerData[i] = new BattlePlayRuntimeData();
    }

    public void Refresh(Battle battle)
    {
        var actorMgr = battle.Context.actorMgr;
        m_isWin = (byte)(battle.IsBattleWin ? 1 : 0);
        m_playerCount = 0;
        foreach (var actor in actorMgr.GetPlayerEntityList())
        {
            // The index advances only for a stored player, so slots fill without gaps in list
            // order; a seventh player is skipped and m_playerCount stays 6.
            if (m_playerCount < c_maxPlayerCount && actor is PlayerEntity player)
                m_playerData[m_playerCount++].Refresh(player, battle.Context.logic);
        }

        m_monsterCount = 0;
        foreach (var actor in actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef))
        {
            if (ActorEntityHelper.Exists(actor) && !actor.IsDied && actor.ActorType == ActorEntityType.eMonster)
                m_monsterCount++;
        }
    }
}
