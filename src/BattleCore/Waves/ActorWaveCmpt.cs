namespace BattleCore;

/// <summary>Kills a wave's monster at the end of its life time, and moves it to the players when it is too far behind them.</summary>
public sealed class ActorWaveCmpt : ActorEntityCmpt
{
    /// <summary>Seconds between two checks, in the actor's own time steps.</summary>
    private static readonly FP s_updateInterverMax = 5 * FP.EN1;

    private FP m_runTime;
    private FP m_bronTime;
    private FP m_lifeTime;
    /// <summary>Distance behind the players at which the monster is moved to them, in addition to its distance at birth.</summary>
    private FP m_checkDis;
    private LevelBronHelp? m_bronHelp;
    /// <summary>Square of the distance from the nearest player at which the monster is moved.</summary>
    private FP m_checkDelayMoveDistSqr = 1;
    private FTimer? m_delayTimer;

    public override void Awake()
    {
        m_bronTime = Context.time;
        if (OwnActor.CreateData.m_monsterParam is not { } param)
            return;

        m_lifeTime = param.m_lifeTIme;
        m_checkDis = param.m_outDisByPlayer;
        if (param.m_moveBornPosID != 0 && m_checkDis > FP.Zero && Context.logic is not null)
        {
            m_bronHelp = new LevelBronHelp(Context.logic);
            m_bronHelp.Init(param.m_moveBornPosID, 1);
        }

        var bornDistance = Context.actorMgr.GetActorById(param.m_ownerActorID) is { } owner
            ? TSVector.Distance(owner.Position, OwnActor.CreateData.m_bornPos)
            : FP.Zero;
        RecalDelayMoveDistSqr(bornDistance);
    }

    public override void FixedUpdate(FP deltaTime)
    {
        m_runTime += deltaTime;
        if (m_runTime <= s_updateInterverMax)
            return;

        m_runTime = FP.Zero;
        if (OwnActor.IsDied)
            return;

        if (m_lifeTime > FP.Zero && Context.time - m_bronTime >= m_lifeTime)
            EndLife();

        if (m_bronHelp is not null && OwnActor.ActiveSelf && m_checkDelayMoveDistSqr > FP.Zero)
            CheckFallenBehind(m_bronHelp);
    }

    public override void OnDestroy()
    {
        Context.timerMgr.DestroyTimer(ref m_delayTimer);
        m_bronHelp?.Destroy();
    }

    /// <summary>Kills the monster. Repeated until it succeeds, because an actor can't die while it appears.</summary>
    private void EndLife()
    {
        OwnActor.ActorData.SetHp(0, 0);
        ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Die);
    }

    /// <summary>Moves the monster to a new spawn position near the closest player if it is too far from him.</summary>
    private void CheckFallenBehind(LevelBronHelp bronHelp)
    {
        var position = TSVector.zero;
        var center = TSVector.zero;
        if (Context.actorMgr.GetClosePlayer(OwnActor) is not { } player
            || TSVector.DistanceSquare(player.Position, OwnActor.Position) < m_checkDelayMoveDistSqr
            || !bronHelp.GetBronVector(player, ref position, ref center, checkIsBox: true))
        {
            return;
        }

        // Hide the monster briefly, so that players don't see it jump.
        OwnActor.ActiveSelf = false;
        Context.timerMgr.DestroyTimer(ref m_delayTimer);
        m_delayTimer = Context.timerMgr.CreateOnceTimer(OwnActor.name, FP.EN1, () => OwnActor.ActiveSelf = true);
        OwnActor.transform.SetInitPos(position, OwnActor.CreateData.m_bornForward);
        RecalDelayMoveDistSqr(TSVector.Distance(player.Position, position));
    }

    private void RecalDelayMoveDistSqr(FP bornDistance)
    {
        var distance = m_checkDis + bornDistance;
        m_checkDelayMoveDistSqr = distance * distance;
    }
}
