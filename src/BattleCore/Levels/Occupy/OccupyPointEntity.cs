/*
 * Drives the occupation with a state machine that OnUpdate steps on a timer: NONE to OCCUPYING, to
 * and fro between that and OCCUPYSTOP, and at last OCCUPYSUCCESS. OnBeforeVisual copies the
 * required time from the map data; with a total of zero, the first Advance would finish the point.
 * The progress is in one OccupyRuntimeInfo, which a subclass can replace.
 */
namespace BattleCore;

/// <summary>
/// A point that players occupy by standing near it for a time. The number of players doesn't matter, and the progress remains
/// when they leave.
/// </summary>
public class OccupyPointEntity(BattleContext context) : AreaItemEntity(context)
{
    private readonly OccupyPointConfigInfo m_occupyPointConfigInfo = new();

    public OccupyRuntimeInfo m_occupyRuntimeInfo { get; protected set; } = new();

    public OccupyRuntimeInfo GetOccupyRuntimeInfo() => m_occupyRuntimeInfo;

    public FP GetArriveRange() => m_occupyPointConfigInfo.m_arriveRange;

    public uint GetIndex() => m_occupyPointConfigInfo.m_index;

    public override void StartbOccupy() => Context.logic?.TriggerOccupyStartEvent(null, GetIndex());

    public override void FinishedOccupy() => Context.logic?.TriggerOccupyEndEvent(null, GetIndex());

    protected override void OnBeforeVisual()
    {
        LevelMapItemUtil.ObstacleTransToCommonOccupyData(m_data, m_occupyPointConfigInfo);
        m_occupyRuntimeInfo.m_occupyTotleTime = m_occupyPointConfigInfo.m_occupyTime;
    }

    protected override void OnInit() => StartTimer(everyFrame: false);

    /// <summary>Updates the progress. The tick in which a player arrives only starts it.</summary>
    protected override void OnUpdate()
    {
        var info = m_occupyRuntimeInfo;
        // A finished point is never held, and no case matches its state, so it can't finish twice.
        var isHeld = info.m_state != OccupyState.OCCUPYSUCCESS && IsPlayerNear(GetArriveRange());
        switch (info.m_state)
        {
            case OccupyState.NONE when isHeld:
                info.m_state = OccupyState.OCCUPYING;
                info.m_startOccupyTime = Context.time;
                StartbOccupy();
                break;
            case OccupyState.OCCUPYING when isHeld:
                Advance(info);
                break;
            // Reached only when nobody is near, because the case above takes the held ticks.
            // m_occupyTime stays.
            case OccupyState.OCCUPYING:
                info.m_state = OccupyState.OCCUPYSTOP;
                StopbOccupy();
                break;
            // Resuming adds no time in this tick and keeps the first m_startOccupyTime.
            case OccupyState.OCCUPYSTOP when isHeld:
                info.m_state = OccupyState.OCCUPYING;
                RestartbOccupy();
                break;
        }
    }

    private void Advance(OccupyRuntimeInfo info)
    {
        info.m_occupyTime += FP.EN1; // the timer's interval
        if (info.m_occupyTime < info.m_occupyTotleTime)
            return;

        // Cuts the overshoot: with a total of 0.25, the third step gives 0.3, stored as 0.25. The
        // state is set first, so that code called by FinishedOccupy sees it.
        info.m_occupyTime = info.m_occupyTotleTime;
        info.m_state = OccupyState.OCCUPYSUCCESS;
        FinishedOccupy();
    }
}
