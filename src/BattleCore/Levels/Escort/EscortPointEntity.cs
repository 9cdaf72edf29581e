namespace BattleCore;

/// <summary>A point on an escort route. The car reports its stops here, for the view.</summary>
public sealed class EscortPointEntity(BattleContext context) : LevelItemEntity(context)
{
    private readonly EscortPointRuntimeInfo m_runtimeInfo = new();

    /// <summary>Null until the level knows its route.</summary>
    public EscortPointConfigInfo? m_configInfo { get; set; }

    public EscortPointRuntimeInfo GetRuntimeInfo() => m_runtimeInfo;

    public FP GetArriveRange() => m_configInfo?.m_arriveRange ?? FP.Zero;

    public void OnSetEscortPointRunTimeInfo(EscortPointState state, FP startTime, FP totleTime)
    {
        m_runtimeInfo.m_state = state;
        m_runtimeInfo.m_occupyStartTime = startTime;
        m_runtimeInfo.m_occupyTotleTime = totleTime;
    }

    /// <summary>Whether any player is near, including players who don't escort.</summary>
    public bool IsHasPlayerArround() => IsPlayerNear(GetArriveRange());
}

public sealed class EscortPointRuntimeInfo
{
    public EscortPointState m_state;
    public FP m_occupyStartTime; // battle time
    public FP m_occupyTotleTime; // seconds
}
