namespace BattleCore;

public enum OccupyState
{
    NONE = 0,
    OCCUPYING = 1,
    OCCUPYSTOP = 2, // begun, and nobody is there
    OCCUPYSUCCESS = 3,
}

/// <summary>How far the players have got with a point that they have to hold.</summary>
public sealed class OccupyRuntimeInfo
{
    public FP m_startOccupyTime; // battle time
    public FP m_occupyTime, m_occupyTotleTime; // seconds
    public OccupyState m_state;
}
