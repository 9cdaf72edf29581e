namespace BattleCore;

public enum OccupyState
{
    NONE = 0,
    OCCUPYING = 1,
    OCCUPYSTOP = 2, // interrupted: no player is near
    OCCUPYSUCCESS = 3,
}

/// <summary>Progress of occupying a point.</summary>
public sealed class OccupyRuntimeInfo
{
    public FP m_startOccupyTime; // battle time
    public FP m_occupyTime, m_occupyTotleTime; // seconds
    public OccupyState m_state;
}
