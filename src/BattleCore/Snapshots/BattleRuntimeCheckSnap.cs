namespace BattleCore;

/// <summary>A battle's outcome in brief. A replay of the battle must come to the same.</summary>
public sealed class BattleRuntimeCheckSnap
{
    private const int MaxPlayerCount = 6;

    public byte m_isWin;
    public int m_monsterCount;
    public int m_playerCount;
    public readonly BattlePlayRuntimeData[] m_playerData = new BattlePlayRuntimeData[MaxPlayerCount];

    public BattleRuntimeCheckSnap()
    {
        for (int i = 0; i < MaxPlayerCount; i++)
            m_playerData[i] = new BattlePlayRuntimeData();
    }

    public void Refresh(Battle battle)
    {
        m_isWin = (byte)(battle.IsBattleWin ? 1 : 0);
        m_playerCount = 0;
        m_monsterCount = 0;
    }
}
