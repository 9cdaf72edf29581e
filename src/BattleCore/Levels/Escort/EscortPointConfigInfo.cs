namespace BattleCore;

/// <summary>Configuration of a point on an escort route, from the map.</summary>
public sealed class EscortPointConfigInfo
{
    public uint m_obstacleId;
    public TSVector2 m_position;
    public uint m_Index, m_diaplayIndex;
    public FP m_waitTime; // seconds
    public FP m_arriveRange;
    public bool m_isBorthPoint, m_isFinishedPoint;
    public TSVector2 m_arrivePointOffset;
}
