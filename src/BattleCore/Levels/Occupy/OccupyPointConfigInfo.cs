namespace BattleCore;

/// <summary>Configuration of a point to occupy, from the map.</summary>
public sealed class OccupyPointConfigInfo
{
    public uint m_obstacleId;
    public TSVector2 m_position;
    public uint m_index;
    public FP m_occupyTime; // seconds
    public FP m_arriveRange;
    public TSVector2 m_arrivePointOffset;
}
