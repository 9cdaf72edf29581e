namespace BattleCore;

/// <summary>
/// Moves and rotates an actor: along a path, in the player's direction, or in a single jump. It is stopped by walls or slides
/// along them, and pushes other actors or steers around them. All rounding and the order of the steps are part of the simulation.
/// </summary>
public sealed partial class MoveAgent
{
    /// <summary>Squared distance at which a target is reached.</summary>
    private static readonly FP s_minMoveDistSqr = FP.EN2;

    /// <summary>Seconds after which a walk that a wall blocks is given up. Longer than the interval at which followers update their target.</summary>
    private static readonly FP s_blockedTimeout = 2;

    private readonly ActorEntity m_ownActor;
    private readonly EntityTransform m_trans;
    private readonly ActorEntitySideFilter m_enemySide;
    private readonly List<ActorEntity> m_listTempActor = [];

    /// <summary>The owner never rotates.</summary>
    private readonly bool m_noTurn;

    private bool m_isMoving;
    private TSVector m_targetPos;

    /// <summary>Squared distance to the target at which the walk ends.</summary>
    private FP m_stopDistanceSqrt;

    /// <summary>The path has been disturbed, so walls must be checked.</summary>
    private bool m_needCheckStepCollider;

    /// <summary>Seconds that a wall has blocked the walk.</summary>
    private FP m_blockedTime;

    public MoveAgent(ActorEntity actor)
    {
        m_ownActor = actor;
        m_trans = actor.transform;
        m_enemySide = ActorEntityHelper.GetEnemySide(actor);
        m_noTurn = actor is MonsterEntity { Cfg.NoTurn: 1 };
        Context.agentMgr.AddAgent(this);
    }

    public BattleContext Context => m_ownActor.Context;

    public ActorEntitySide BattleSide => m_ownActor.ActorEntitySide;

    public MoveAgentParam Param { get; } = new();

    public bool IsMoveFinished => !m_isMoving;

    private FP WalkRadius => m_ownActor.ConfigData.RuntimeWalkRadius;

    /// <summary>The position for wall checks: on the ground below the actor.</summary>
    private TSVector CheckPos => MoveUtil.Flat(m_trans.position);

    public void Destroy() => Context.agentMgr.RmvAgent(this);

    /// <summary>Starts walking to a position. True when the actor is there already.</summary>
    public bool StartMoveToPoint(in TSVector target, FP stopDist)
    {
        m_targetPos = target;
        m_stopDistanceSqrt = stopDist * stopDist;
        m_inFlockSlowTime = FP.Zero;
        m_needCheckStepCollider = false;
        m_blockedTime = FP.Zero;
        m_isMoving = MoveUtil.Flat(target - m_trans.position).sqrMagnitude > s_minMoveDistSqr;
        return !m_isMoving;
    }

    public void ResetMove()
    {
        m_isMoving = false;
        m_targetPos = TSVector.zero;
    }

    /// <summary>Moves one step towards the target.</summary>
    public void MoveByPathList(FP speed, FP deltaTime)
    {
        var position = m_trans.position;
        if (TSVector.DistanceSquare(position, m_targetPos) <= m_stopDistanceSqrt)
        {
            m_isMoving = false;
            return;
        }

        var now = Context.time;
        if (m_inFlockSlowTime > now)
            speed *= m_flockSlowScale;

        var toTarget = MoveUtil.Flat(m_targetPos - position);
        var toTargetSqr = toTarget.sqrMagnitude;
        var step = speed * deltaTime;
        if (step * step >= toTargetSqr || toTargetSqr <= FP.EN6)
        {
            ArriveAtTarget();
            if (m_noTurn)
                m_trans.SetForwardNormal(TSVector.forward);

            return;
        }

        toTarget.Normalize();
        var moveDir = toTarget;
        if (CheckColliderActor(position, ref moveDir, step, out var moveChanged, out var inFlockStatus, out var moveScale))
            return;

        m_needCheckStepCollider |= moveChanged;
        if (inFlockStatus)
            m_inFlockSlowTime = now + m_flockSlowDurTime;

        if (m_needCheckStepCollider && CheckIsColliderWall(position, moveDir, Param.checkWallRadius, step, Param.colliderMask))
        {
            m_blockedTime += deltaTime;
            m_isMoving = m_blockedTime < s_blockedTimeout;
            return;
        }

        m_blockedTime = FP.Zero;
        var displacement = moveDir * (speed * moveScale) * deltaTime;
        if (displacement.sqrMagnitude >= toTargetSqr)
            ArriveAtTarget();
        else
            m_trans.position = position + displacement;

        // An actor that steers around others keeps facing its target.
        m_trans.SetForwardNormal(m_noTurn ? TSVector.forward : toTarget);
    }

    /// <summary>Moves one step in a direction. False when a wall is straight ahead.</summary>
    public bool StartMoveDir(FP speed, FP deltaTime, FP x, FP z, in TSVector faceForwardCoercive, bool chgFaceForward)
    {
        var moveDir = new TSVector(x, FP.Zero, z);
        if (chgFaceForward)
            TurnTo(faceForwardCoercive == TSVector.zero ? moveDir : faceForwardCoercive, deltaTime);

        var position = m_trans.position;
        var moveDist = speed * deltaTime;
        if (CheckColliderWall(position, ref moveDir, moveDist, out var colliderSpeedScale))
            return false;

        if (colliderSpeedScale != FP.One)
            moveDist = speed * colliderSpeedScale * deltaTime;

        if (CheckColliderActor(position, ref moveDir, moveDist, out _, out _, out var moveScale))
            return true;

        var step = moveDist * moveScale;
        if (!CheckIsColliderWall(position, moveDir, Param.checkWallRadius, step, Param.colliderMask))
            m_trans.position = position + moveDir * step;

        return true;
    }

    /// <summary>
    /// Moves the whole distance at once or not at all; false if something is in the way. A wall may reflect the direction, and the
    /// actor moves the same distance along the new one.
    /// </summary>
    public bool StartTranslate(TSVector dir, FP dist, bool needColliderWithEnemy, bool colliderWallReflect)
    {
        dir.y = FP.Zero;
        var start = CheckPos;
        if (needColliderWithEnemy)
        {
            Context.actorMgr.Physics.RaycastActor(start, dir, dist, m_listTempActor, m_enemySide, isMoveType: true);
            if (m_listTempActor.Count > 0)
                return false;
        }

        if (CheckIsColliderWall(start, dir, Param.checkWallRadius, dist, Param.colliderMask, out var hit))
        {
            if (!colliderWallReflect)
                return false;

            var normal = new TSVector(hit.normal.x, FP.Zero, hit.normal.y);
            dir = TSVector.Reflect(dir, TSVecterNormalizeUtil.TSVectorNormalized(normal));
            m_ownActor.Forward = dir;
        }

        var end = start + dir * dist;
        end.y = MoveUtil.GroundHeight;
        m_trans.position = end;
        return true;
    }

    /// <summary>Moves the actor at once, as when it is pushed. False when a wall is in the way.</summary>
    public bool StartBackOff(in TSVector dir, FP dist)
    {
        if (!StartTranslate(dir, dist, needColliderWithEnemy: false, colliderWallReflect: false))
            return false;

        m_needCheckStepCollider = true;
        return true;
    }

    public void PushForward(in TSVector dir, FP dist) => StartBackOff(dir, dist);

    public void MarkNeedCheckStepCollider() => m_needCheckStepCollider = true;

    /// <summary>Turns one step. True until the rotation is complete.</summary>
    public bool AimToTargetDir(in TSVector dirVec, FP deltaTime)
    {
        var aim = MoveUtil.Flat(dirVec);
        if (aim.sqrMagnitude <= FP.EN4)
            return false;

        aim.Normalize();
        var dot = TSVector.Dot(aim, m_trans.forward);
        if (TSVector.IsSameDir(dot))
        {
            m_trans.SetForwardNormal(aim);
            return false;
        }

        m_ownActor.Forward = Rotate(aim, Param.aimTurnSpeed, dot, deltaTime);
        return true;
    }

    private void ArriveAtTarget()
    {
        m_trans.position = m_targetPos;
        m_isMoving = false;
    }

    private void TurnTo(TSVector face, FP deltaTime)
    {
        var dot = TSVector.Dot(face, m_trans.forward);
        if (dot < MoveUtil.MaxEqualDot)
            face = Rotate(face, Param.turnSpeed, dot, deltaTime);

        m_ownActor.Forward = face;
    }

    /// <summary>Rotates faster the larger the remaining angle is.</summary>
    private TSVector Rotate(in TSVector to, FP turnSpeed, FP dot, FP deltaTime)
    {
        var maxDegree = turnSpeed * Param.turnSpeedMaxAccel / (1 + dot / 2) * deltaTime;
        return MoveUtil.Flat(TSVector.RotateTowards(m_trans.forward, to, maxDegree));
    }
}
