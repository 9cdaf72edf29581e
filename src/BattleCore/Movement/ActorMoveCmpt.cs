/*
 * Turns move requests into flags and works them off each frame. Event handlers and StartMoveToPos
 * record a direction or a target; FixedUpdate then handles direction, wind and stopping, while
 * JobUpdate advances the walk to the target. The owner's state is tied to this: walking has to get
 * through TryMoveState first, and leaving the Move state clears both requests. Awake has to run
 * before anything else here, because it creates the Agent that the other methods use.
 */
namespace BattleCore;

/// <summary>
/// Moves the actor through its MoveAgent: by joystick direction, to a target position, or by wind. Walking to a target runs in
/// the frame's job, everything else in the frame itself.
/// </summary>
public sealed class ActorMoveCmpt : ActorEntityCmpt
{
    private bool m_haveDirMove;
    private TSVector m_moveDir;
    private bool m_haveTargetPos;
    /// <summary>
    /// The values last requested through the setters. RefreshCollider needs them to restore the
    /// agent's flags when a disabled collider is enabled again.
    /// </summary>
    private bool m_canPushOtherEnemy;
    private bool m_canBlockOther;
    private bool m_needFlockWithSelfSide;

    public MoveAgent Agent { get; private set; } = null!;

    /// <summary>The actor is affected by wind.</summary>
    public bool m_windEffect { get; set; }

    // How the actor affects others. Without a collider none of this applies.
    public bool CanPushOtherEnemy
    {
        set => Agent.m_canPushOtherEnemy = m_canPushOtherEnemy = value;
    }

    public bool CanBlockOther
    {
        set => Agent.m_canBlockOther = m_canBlockOther = value;
    }

    public bool NeedFlockWithSelfSide
    {
        set => Agent.m_needFlockWithSelfSide = m_needFlockWithSelfSide = value;
    }

    public override void Awake()
    {
        AddEventListener<TSVector, FP>(ActorEntityEventType.CtrlMoveToPos, OnStartMoveToPos);
        if (OwnActor.ActorType == ActorEntityType.eGamePlayer || Context.IsSkillEditor)
            AddEventListener<bool, TSVector2>(ActorEntityEventType.ActorCtrlMoveDir, OnCtrlMoveDir);

        AddEventListener(ActorEntityEventType.ActorMoveSpeedChanged, SetAnimSpeedScale);
        AddEventListener(ActorEntityEventType.ActorCanMoveChanged, OnCanBePushMoveChanged);
        AddEventListener(ActorEntityEventType.MoveColliderMaskChanged, OnMoveColliderChanged);
        AddEventListener(ActorEntityEventType.ActorColliderEnableChange, RefreshCollider);
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnActorStateChange);
        // The constructor also registers the agent with the battle's agentMgr, which is why
        // OnDestroy has to call Agent.Destroy.
        Agent = new MoveAgent(OwnActor);
    }

    public override void Start()
    {
        var config = OwnActor.ConfigData;
        var param = Agent.Param;
        param.checkWallRadius = config.RuntimeWalkRadius + ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.CheckWallDist);
        // A configured speed of zero keeps the default of MoveAgentParam: 180 degrees per second
        // here, 360 for aiming.
        if (config.m_moveRotSpeed > FP.Zero)
            param.turnSpeed = config.m_moveRotSpeed;

        if (config.m_aimRotSpeed > FP.Zero)
            param.aimTurnSpeed = config.m_aimRotSpeed;

        param.colliderMask = OwnActor.MoveColliderMask;
    }

    public override void OnVisualReady() => SetAnimSpeedScale();

    public override void FixedUpdate(FP deltaTime)
    {
        // The end of the battle drops the target, so the check at the end of this method takes the
        // actor out of the Move state.
        m_haveTargetPos &= !Context.IsBattleFinish;
        // An actor without a BuffMgr counts as able to move. UpdateDirMove mixes the wind in
        // itself, so returning early keeps wind from being applied twice.
        if (m_haveDirMove && OwnActor.BuffMgr?.CanMove() != false)
        {
            UpdateDirMove();
            return;
        }

        if (m_windEffect)
            UpdateWindMove();

        // This also completes a walk to a target: JobUpdate only clears the flag, and the arrival
        // event is sent from here.
        if (!m_haveTargetPos)
            StopMove();
    }

    public override void JobUpdate(FP deltaTime)
    {
        if (!m_haveTargetPos)
            return;

        if (!Agent.IsMoveFinished)
        {
            // The walk can end within this call, so it is checked again below. A walk given up at
            // a wall ends the same way, so finishing doesn't prove that the target was reached.
            Agent.MoveByPathList(OwnActor.ActorData.AttrData.MoveSpeed, deltaTime);
            if (!Agent.IsMoveFinished)
                return;
        }

        // The actor reaches the target in its next step.
        m_haveTargetPos = false;
        Agent.ResetMove();
    }

    public override void OnDestroy() => Agent.Destroy();

    /// <summary>Starts walking to a position. False when the actor can't walk.</summary>
    public bool StartMoveToPos(in TSVector targetPos, FP stopDist)
    {
        // TryMoveState comes last, so it isn't attempted when the battle is over or a buff forbids
        // moving.
        if (Context.IsBattleFinish || OwnActor.BuffMgr?.CanMove() == false || !ActorEntityHelper.TryMoveState(OwnActor))
            return false;

        // True within 0.1 of the target, whatever stopDist is. With a target 3 away on the same
        // height and a stopDist of 5, the walk still starts, and its first step ends it because 9
        // <= 25.
        if (Agent.StartMoveToPoint(targetPos, stopDist))
            ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Arrived);
        else
            m_haveTargetPos = true;

        return true;
    }

    /// <summary>
    /// Only sends the event. The requests and the agent are reset by OnActorStateChange once the
    /// state leaves Move.
    /// </summary>
    public void StopMove()
    {
        if (OwnActor.CurrState == ActorStateID.Move)
            ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Arrived);
    }

    /// <summary>Turns one step towards the target. True until the rotation is complete.</summary>
    public bool AimToTargetDir(in TSVector target, FP deltaTime) => Agent.AimToTargetDir(target - OwnActor.Position, deltaTime);

    /// <summary>Turns to the target. If the actor stands exactly there, it keeps its direction, because bullets need one.</summary>
    public void SetForwardToTarget(in TSVector target)
    {
        var toTarget = MoveUtil.Flat(target - OwnActor.Position);
        if (toTarget.sqrMagnitude > FP.EN4)
            OwnActor.Forward = toTarget;
    }

    /// <inheritdoc cref="MoveAgent.StartTranslate"/>
    public bool StartTranslateDir(in TSVector dir, FP dist, bool colliderWithEnemy, bool colliderWallReflect) =>
        Agent.StartTranslate(dir, dist, colliderWithEnemy, colliderWallReflect);

    /// <inheritdoc cref="MoveAgent.StartBackOff"/>
    public bool OnBackOff(in TSVector dir, FP dist) => Agent.StartBackOff(dir, dist);

    public void MoveToGround()
    {
        var position = OwnActor.Position;
        position.y = MoveUtil.GroundHeight;
        OwnActor.Position = position;
    }

    /// <summary>
    /// Matches the walk animation to the speed: 6 with a base speed of 4 plays it at 1.5.
    /// </summary>
    private void SetAnimSpeedScale() =>
        OwnActor.VisualRuntime.WalkAnimScale = (OwnActor.ActorData.AttrData.MoveSpeed / OwnActor.ConfigData.m_baseMoveSpeed).AsFloat();

    private void RefreshCollider()
    {
        var enable = OwnActor.ColliderEnable;
        Agent.m_needFlockWithSelfSide = enable && m_needFlockWithSelfSide;
        Agent.m_canBlockOther = enable && m_canBlockOther;
        Agent.m_canPushOtherEnemy = enable && m_canPushOtherEnemy;
    }

    private void OnStartMoveToPos(TSVector target, FP stopDist) => StartMoveToPos(target, stopDist);

    /// <summary>Sets the walking direction. It stays until it is cleared or the actor leaves the move state.</summary>
    private void OnCtrlMoveDir(bool move, TSVector2 direction)
    {
        m_haveDirMove = move;
        if (move)
            m_moveDir = new TSVector(direction.x, FP.Zero, direction.y);
    }

    private void OnCanBePushMoveChanged()
    {
        // Without a BuffMgr the config alone decides whether the actor can be pushed.
        Agent.m_canBePushMoved = OwnActor.BuffMgr?.CanBePushMoved() ?? !OwnActor.ConfigData.m_noPushMoved;
        if (OwnActor.BuffMgr?.CanMove() != false)
            return;

        // Only the target is dropped here. FixedUpdate tests CanMove before it uses the direction.
        m_haveTargetPos = false;
        Agent.ResetMove();
    }

    private void OnMoveColliderChanged() => Agent.Param.colliderMask = OwnActor.MoveColliderMask;

    private void OnActorStateChange(ActorStateID old, ActorStateID state)
    {
        // Entering Move from another state must keep the requests, since they are what caused the
        // change. Death clears them from any state.
        if (state != ActorStateID.Die && old != ActorStateID.Move)
            return;

        m_haveTargetPos = false;
        m_haveDirMove = false;
        Agent.ResetMove();
    }

    private void UpdateDirMove()
    {
        // At zero speed StartMoveDir still turns the actor, so it can face a new direction without
        // walking.
        var speed = OwnActor.HaveTriggleGate ? FP.Zero : OwnActor.ActorData.AttrData.MoveSpeed;
        var dir = m_moveDir;
        if (m_windEffect)
            OwnActor.BuffMgr?.CheckWindBuffEffect(ref dir, ref speed);

        // Wind bends the path through dir, while the actor keeps facing m_moveDir.
        if (ActorEntityHelper.TryMoveState(OwnActor))
            Agent.StartMoveDir(speed, Context.deltaTime, dir.x, dir.z, m_moveDir, chgFaceForward: true);
    }

    private void UpdateWindMove()
    {
        // Speed and direction start at zero, so the movement comes from the wind alone. The actor
        // keeps its state and its facing.
        var speed = FP.Zero;
        var dir = TSVector.zero;
        OwnActor.BuffMgr?.CheckWindBuffEffect(ref dir, ref speed);
        Agent.StartMoveDir(speed, Context.deltaTime, dir.x, dir.z, dir, chgFaceForward: false);
    }
}
