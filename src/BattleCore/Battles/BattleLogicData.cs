namespace BattleCore;

/// <summary>Data about the battle that a level logic collects for the result.</summary>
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
