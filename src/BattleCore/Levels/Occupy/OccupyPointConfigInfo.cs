namespace BattleCore;

/// <summary>Configuration of a point to occupy, from the map.</summary>
public sealed class OccupyPointConfigInfo
{
    public uint m_obstacleId; // ItemID of MapItemCfg; nothing reads it
    public TSVector2 m_position; // nothing sets or reads it
    public uint m_index;
    public FP m_occupyTime; // seconds
    public FP m_arriveRange; // how near players must stand
    public TSVector2 m_arrivePointOffset; // nothing reads it
}
