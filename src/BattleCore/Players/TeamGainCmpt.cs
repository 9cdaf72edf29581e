namespace BattleCore;

/// <summary>Adds the level's team buff to players who stand together, and removes it when they separate.</summary>
public sealed class TeamGainCmpt : ActorEntityCmpt
{
    private FP m_teamPlayerDisX;
    private FP m_teamPlayerDisZ;
    private int m_addBuff;
    private bool m_isTriggerGain;
    private PlayerEntity? m_teamEntity;

    public override void Awake()
    {
        if (Context.logic?.m_curLevelBaseCfg is { } level)
        {
            m_teamPlayerDisX = level.TeamDisX;
            m_teamPlayerDisZ = level.TeamDisY;
            m_addBuff = (int)level.AddBuff;
        }

        CheckTeamGain();
    }

    /// <summary>Adds or removes the buff if a teammate has come near or has left. The teammate is then checked, too.</summary>
    public void CheckTeamGain()
    {
        if (OwnActor.IsDied || m_addBuff == 0 || !Context.actorMgr.IsMultiPlayer())
            return;

        var near = FindTeammate();
        m_teamEntity = near ?? m_teamEntity;
        var isNear = ActorEntityHelper.Exists(near);
        if (isNear == m_isTriggerGain)
            return;

        m_isTriggerGain = isNear;
        if (m_isTriggerGain)
            OwnActor.BuffMgr?.AddBuff(m_addBuff, OwnActor);
        else
            OwnActor.BuffMgr?.RmvBuff(m_addBuff);

        m_teamEntity?.CheckTeamGain();
        Context.logic?.SendVisualEvent(
            EntityVisualEvent.ACTOR_TEAM_GAIN_EFFECT,
            new BattleTeamGainParam(m_isTriggerGain, ((PlayerEntity)OwnActor).m_roleId),
            canMerged: false);
    }

    private PlayerEntity? FindTeammate()
    {
        var own = OwnActor.Position;
        foreach (var actor in Context.actorMgr.GetPlayerEntityList())
        {
            if (actor == OwnActor || ActorEntityHelper.IsDied(actor))
                continue;

            var apart = own - actor.Position;
            if (FP.Abs(apart.x) <= m_teamPlayerDisX && FP.Abs(apart.z) <= m_teamPlayerDisZ)
                return actor as PlayerEntity;
        }

        return null;
    }
}

/// <summary>Notifies the view that a player got the team buff or lost it.</summary>
/// <param name="needChange">True if he got it.</param>
public sealed record BattleTeamGainParam(bool needChange, ulong roleid);
