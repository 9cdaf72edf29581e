namespace BattleCore;

/// <summary>What stands on a map, as the host loads it.</summary>
public sealed class LevelData
{
    public uint m_LevelId;
    public readonly List<MonsterData> m_Monsters = [];
    public readonly List<ObstacleData> m_Obstacles = [];
}

public sealed class MonsterData
{
    public uint m_Id;
    public TSVector2 m_Position;
    public int m_Wave;
}

public sealed class ObstacleData
{
    public uint m_Id;
    public TSVector2 m_Position;
    public FP[] m_Params = [];
}
