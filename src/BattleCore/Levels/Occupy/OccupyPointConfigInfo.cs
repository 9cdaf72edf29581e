namespace BattleCore;

/// <summary>A point that players have to hold, as the map describes it.</summary>
public sealed class OccupyPointConfigInfo
{
    public uint m_obstacleId;
    public TSVector2 m_position;
    public uint m_index;
    public FP m_occupyTime; // seconds
    public FP m_arriveRange;
    public TSVector2 m_arrivePointOffset;
}
