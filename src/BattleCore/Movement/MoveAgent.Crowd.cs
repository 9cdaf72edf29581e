namespace BattleCore;

/// <summary>Pushes other actors or steers around them.</summary>
public sealed partial class MoveAgent
{
    /// <summary>Actors more than 80 degrees off the walking direction aren't obstacles. Compared as a squared cosine.</summary>
    private static readonly FP s_minFlockDot = SquaredCos(80);

    /// <summary>Actors within 30 degrees of the changed direction block it. Compared as a squared cosine.</summary>
    private static readonly FP s_minFlockChangeDirDot = SquaredCos(30);

    private readonly FlockListActorResult m_listFlockingResultTmp = new();
    private readonly GridListCollectActorResult m_listGridResultTmp = new();
    private readonly List<MoveAgent> m_listFlockTemp = new(100);

    /// <summary>Battle time until which the actor is slowed down after it steered around an ally.</summary>
    private FP m_inFlockSlowTime;

    public bool m_canPushOtherEnemy { get; set; }

    /// <summary>Factor on the actor's speed while it pushes another one straight ahead.</summary>
    public FP m_pushOtherEnemyScale { get; set; } = FP.One;

    public bool m_canBePushMoved { get; set; } = true;

    public bool m_canBlockOther { get; set; }

    // "Flock" here means that the actor steers around others.
    public bool m_needFlockWithEnemy { get; set; }

    public bool m_needFlockWithSelfSide { get; set; }

    public FP m_flockSlowScale { get; set; } = FP.Half;

    public FP m_flockSlowDurTime { get; set; } = 2 * FP.EN1;

    private ActorFlyFilterType FlyFilter => m_ownActor.ConfigData.m_isFly ? ActorFlyFilterType.eOnlyFly : ActorFlyFilterType.eOnlyWalk;

    private static FP SquaredCos(int degrees)
    {
        var cos = FP.Cos(FP.Deg2Rad * degrees);
        return cos * cos;
    }

    /// <summary>Checks a step for other actors. True when they block it.</summary>
    /// <param name="moveChanged">Whether the direction has changed, so that the step must be checked for walls.</param>
    /// <param name="inFlockStatus">Whether the actor has steered around an ally, which slows it down for a while.</param>
    /// <param name="moveScale">Factor on the speed, for an actor that pushes another one.</param>
    private bool CheckColliderActor(in TSVector currPos, ref TSVector moveDir, FP moveDist, out bool moveChanged, out bool inFlockStatus, out FP moveScale)
    {
        moveChanged = IsSpecialFenceNear(currPos, moveDir);
        inFlockStatus = false;
        moveScale = FP.One;
        if ((m_canPushOtherEnemy || m_needFlockWithEnemy)
            && CheckPushOrFlock(currPos, ref moveDir, moveDist, m_enemySide, m_canPushOtherEnemy, m_needFlockWithEnemy, ref moveChanged, ref moveScale))
        {
            return true;
        }

        if (!m_needFlockWithSelfSide)
            return false;

        var selfSide = new ActorEntitySideFilter(BattleSide, filterEnemy: false);
        if (CheckPushOrFlock(currPos, ref moveDir, moveDist, selfSide, canPushOther: false, needFlockMove: true, ref inFlockStatus, ref moveScale))
            return true;

        moveChanged |= inFlockStatus;
        return false;
    }

    private bool IsSpecialFenceNear(in TSVector currPos, in TSVector moveDir)
    {
        if (m_ownActor is not MonsterEntity { Cfg.IsCheckSpecialFence: not 0 })
            return false;

        m_listGridResultTmp.Clear(m_enemySide, FlyFilter);
        var size = new TSVector2(WalkRadius, WalkRadius);
        Context.levelMapGridLinkMgr.GetNeighbourActor(MoveUtil.ToPlane(currPos), size, MoveUtil.ToPlane(moveDir), m_listGridResultTmp);
        foreach (var actor in m_listGridResultTmp.ListActor)
        {
            if (actor.ActorEntitySide == ActorEntitySide.SideAtk && actor is MonsterEntity monster && monster.IsSpercialFenceMonster())
                return true;
        }

        return false;
    }

    /// <summary>Pushes the actors of one side that are in the way, or steers around them. True when they block the step.</summary>
    /// <inheritdoc cref="CheckColliderActor"/>
    private bool CheckPushOrFlock(
        in TSVector currPos, ref TSVector moveDir, FP moveDist, ActorEntitySideFilter filter,
        bool canPushOther, bool needFlockMove, ref bool moveChanged, ref FP moveScale)
    {
        m_listFlockingResultTmp.Clear(filter, FlyFilter);
        Context.levelMapGridLinkMgr.GetFlockNeighbourActor(m_ownActor.ActorID, m_listFlockingResultTmp);
        if (m_listFlockingResultTmp.ListActor.Count == 0)
            return false;

        // Pushed actors can't push back.
        var canBePushMoved = m_canBePushMoved;
        m_canBePushMoved = false;
        CollectBlockers(currPos, moveDir);
        var isBlocked = PassBlockers(currPos, ref moveDir, moveDist, canPushOther, needFlockMove, ref moveChanged, ref moveScale);
        m_canBePushMoved = canBePushMoved;
        return isBlocked;
    }

    /// <summary>Collects the actors in the way. The one farthest ahead comes first, the others in the order of the map grid.</summary>
    private void CollectBlockers(in TSVector currPos, in TSVector moveDir)
    {
        m_listFlockTemp.Clear();
        var ahead = 0;
        var mostAhead = FP.Zero;
        foreach (var actor in m_listFlockingResultTmp.ListActor)
        {
            if (actor.MoveCmpt?.Agent is not { m_canBlockOther: true } agent || agent == this)
                continue;

            var toOther = MoveUtil.Flat(agent.m_trans.position - currPos);
            var toOtherSqr = toOther.sqrMagnitude;
            var reach = WalkRadius + agent.WalkRadius;
            var dot = TSVector.Dot(toOther, moveDir);
            if (toOther.IsNearlyZero() || toOtherSqr > reach * reach || dot <= FP.Zero || dot * dot < toOtherSqr * s_minFlockDot)
                continue;

            if (dot > mostAhead)
            {
                mostAhead = dot;
                ahead = m_listFlockTemp.Count;
            }

            m_listFlockTemp.Add(agent);
        }

        if (ahead != 0)
            (m_listFlockTemp[0], m_listFlockTemp[ahead]) = (m_listFlockTemp[ahead], m_listFlockTemp[0]);
    }

    /// <summary>
    /// Pushes the actors that can be pushed and turns aside from the first of the others. True when another one blocks the new
    /// direction, too.
    /// </summary>
    private bool PassBlockers(
        in TSVector currPos, ref TSVector moveDir, FP moveDist, bool canPushOther, bool needFlockMove, ref bool moveChanged, ref FP moveScale)
    {
        var hasTurned = false;
        foreach (var agent in m_listFlockTemp)
        {
            var toOther = MoveUtil.Flat(agent.m_trans.position - currPos);
            if (canPushOther && agent.m_canBePushMoved)
            {
                if (toOther.IsNearlyZero())
                    continue;

                toOther.Normalize();
                var dot = TSVector.Dot(toOther, moveDir);
                moveScale = TSMath.Lerp(m_pushOtherEnemyScale, FP.One, FP.One - dot);
                agent.PushForward(toOther, moveDist * dot * moveScale);
            }
            else if (needFlockMove && !hasTurned)
            {
                toOther.Normalize();
                var isLeft = TSVector.Cross(toOther, moveDir).y < FP.Zero;
                moveDir = (isLeft ? TSQuaternion.Left90Rotate : TSQuaternion.Right90Rotate) * toOther;
                moveChanged = true;
                hasTurned = true;
            }
            else if (needFlockMove)
            {
                var dot = TSVector.Dot(toOther, moveDir);
                if (dot > FP.Zero && dot * dot >= toOther.sqrMagnitude * s_minFlockChangeDirDot)
                    return true;
            }
        }

        return false;
    }
}
