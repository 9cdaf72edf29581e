namespace BattleCore;

/// <summary>The items of a map tile, as loaded by the host.</summary>
public sealed class LevelData
{
    public uint m_LevelId; // nothing reads it: several levels can use the tile
    public List<MonsterData> m_Monsters = []; // nothing reads it: monsters come with the waves
    public List<ObstacleData> m_Obstacles = [];
}

public sealed class MonsterData
{
    public uint m_Id;
    public TSVector2 m_Position;
    public int m_Wave;
}

/// <summary>A map item. Its position is relative to the tile's centre. The meaning of its parameters depends on the item's type.</summary>
public sealed class ObstacleData
{
    public uint m_Id; // ItemID of MapItemCfg
    public TSVector2 m_Position;
    public FP[] m_Params = new FP[5];
}
