namespace BattleCore;

/// <summary>
/// Moves the escorted car from point to point. It stops at each for the configured time, whatever the players do. The number of
/// players near it decides which buff it has.
/// </summary>
public sealed class EscortCmpt : ActorEntityCmpt
{
    private readonly List<ActorEntity> m_escortPlayerList = [];
    private EscortPointConfigInfo? m_targetEscortPointInfo;

    public EscortCarRuntimeInfo RuntimeInfo { get; } = new();

    private BountyEscortCarConfig Cfg => ((EscortCarEntity)OwnActor).Cfg;

    private BattleEscortLevelLogic? Level => Context.logic as BattleEscortLevelLogic;

    /// <summary>Sets the second point as the destination, because the car starts at the first one.</summary>
    public override void Awake() => OnSetNextTargetPoint(1);

    public override void FixedUpdate(FP deltaTime)
    {
        if (OwnActor.IsDied)
            return;

        UpdateEscortCarState();
        ChangeBuffStack(CheckEscortCarArroundPlayerNum());
    }

    public override void OnDestroy()
    {
        m_targetEscortPointInfo = null;
        m_escortPlayerList.Clear();
    }

    public void AddEscortPlayer(ActorEntity player) => m_escortPlayerList.Add(player);

    /// <summary>Number of players who are near enough for the car to drive on.</summary>
    public int CheckEscortCarArroundPlayerNum() =>
        m_escortPlayerList.Count(player => ActorEntityHelper.IsLivingNear(player, OwnActor.transform.position2d, Cfg.DriveRange));

    private void UpdateEscortCarState()
    {
        if (m_targetEscortPointInfo is not { } point)
            return;

        if (RuntimeInfo.m_state == EscortPointState.OCCUPY_NONE)
        {
            if (ActorEntityHelper.IsLivingNear(OwnActor, RuntimeInfo.m_targetPosition, point.m_arriveRange))
                StartStop(point);
        }
        else if (RuntimeInfo.m_state == EscortPointState.OCCUPY_RUNNING && Context.time - RuntimeInfo.m_startOppupyTime >= point.m_waitTime)
        {
            EndStop(point);
        }
    }

    private void StartStop(EscortPointConfigInfo point)
    {
        RuntimeInfo.m_state = EscortPointState.OCCUPY_RUNNING;
        RuntimeInfo.m_startOppupyTime = Context.time;
        ShowAtPoint(point, Context.time);
        Level?.TriggerOccupyStartEvent(OwnActor, point.m_Index);
        OwnActor.SendVisualEvent(EntityVisualEvent.LEVEL_ESCORT_OCCUPY_START);
    }

    private void EndStop(EscortPointConfigInfo point)
    {
        RuntimeInfo.m_state = EscortPointState.OCCUPY_SUCCESS;
        Level?.TriggerOccupyEndEvent(OwnActor, point.m_Index);
        OwnActor.SendVisualEvent(EntityVisualEvent.LEVEL_ESCORT_OCCUPY_END, point.m_Index);
        ShowAtPoint(point, FP.Zero);
        if (!point.m_isFinishedPoint)
            OnSetNextTargetPoint(point.m_Index + 1);
    }

    private void ShowAtPoint(EscortPointConfigInfo point, FP startTime) =>
        Level?.GetEscortPointEntityByIndex(point.m_Index)?.OnSetEscortPointRunTimeInfo(RuntimeInfo.m_state, startTime, point.m_waitTime);

    /// <summary>Sets the next destination. If that point is missing, the car stays.</summary>
    private void OnSetNextTargetPoint(uint index)
    {
        if (Level?.GetEscortPointConfigByIndex(index) is not { } point)
            return;

        m_targetEscortPointInfo = point;
        RuntimeInfo.m_state = EscortPointState.OCCUPY_NONE;
        RuntimeInfo.m_startOppupyTime = FP.Zero;
        RuntimeInfo.m_curTargetIndex = point.m_Index;
        RuntimeInfo.m_targetPosition = point.m_position + point.m_arrivePointOffset;
    }

    /// <summary>Gives the car the buff for this number of players, and removes those for other numbers.</summary>
    private void ChangeBuffStack(int playerCnt)
    {
        if (OwnActor.BuffMgr is not { } buffMgr)
            return;

        for (var i = 0; i < Cfg.RangePlayerBuffs.Length; i++)
        {
            var buffId = (int)Cfg.RangePlayerBuffs[i];
            var has = buffMgr.GetBuffItem(buffId) is not null;
            if (i != playerCnt - 1 && has)
                buffMgr.RmvBuff(buffId);
            else if (i == playerCnt - 1 && !has && buffId != 0)
                buffMgr.AddBuff(buffId, OwnActor);
        }
    }
}
