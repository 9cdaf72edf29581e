namespace BattleCore;

/// <summary>What a level logic keeps about the battle for its result.</summary>
public sealed class BattleLogicData
{
    public bool HavePvpLevelData;
    public readonly BattlePvpLevelData m_battlePvpLevelData = new();

    public void Reset()
    {
        HavePvpLevelData = false;
        m_battlePvpLevelData.Reset();
    }
}
