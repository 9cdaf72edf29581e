namespace BattleCore;

/// <summary>Configuration of a point on an escort route, from the map.</summary>
public sealed class EscortPointConfigInfo
{
    public uint m_obstacleId;
    public TSVector2 m_position;
    public uint m_Index; // position on the route, from 0
    public uint m_diaplayIndex; // number shown on the map; 0: none
    public FP m_waitTime; // seconds
    public FP m_arriveRange; // distance at which the car has arrived
    public bool m_isBorthPoint, m_isFinishedPoint; // where the car appears, and where the escort ends
    public TSVector2 m_arrivePointOffset; // where the car stops, relative to the point
}
