namespace BattleCore;

/// <summary>Lets a displayed actor cast the skills that the host requests, as soon as it is idle.</summary>
public sealed class HeroSkillPreviewCtrl : ActorEntityCmpt
{
    /// <summary>Distance of a jump without a target.</summary>
    private static readonly FP s_attackRange = 25 * FP.EN1;

    /// <summary>Minimum seconds before a waiting skill can be replaced.</summary>
    private static readonly FP s_minWaitTime = 25 * FP.EN2;

    private CommandSkill m_CmdSkill = new();

    /// <summary>Requests a skill. Ignored for a quarter of a second while another request waits.</summary>
    public void DoSkill(uint uiSkillId, float fAttackRange, ActorEntity? objTarget = null)
    {
        if (m_CmdSkill.m_uiCmdSkillId != 0 && Context.time < m_CmdSkill.m_fTriggerTime + s_minWaitTime)
            return;

        m_CmdSkill = new CommandSkill
        {
            m_uiCmdSkillId = uiSkillId,
            m_fTriggerTime = Context.time,
            m_fCloseDistance = FP.FromFloat(fAttackRange),
            m_SkillTarget = objTarget ?? GetAttackableTarget(),
        };
    }

    public override void FixedUpdate(FP deltaTime)
    {
        var skillId = m_CmdSkill.m_uiCmdSkillId;
        if (skillId == 0 || OwnActor.SkillCaster is not { } caster || caster.CurrSkillConfig is not null)
            return;

        var haveTarget = ActorEntityHelper.Exists(m_CmdSkill.m_SkillTarget);
        m_CmdSkill = new CommandSkill();
        if (!haveTarget && IsSkillJumpType(skillId))
            caster.PlaySkillToDestPosition(skillId, OwnActor.Position + OwnActor.Forward * s_attackRange);
        else
            caster.PlaySkill(skillId);
    }

    private static bool IsSkillJumpType(uint skillId) =>
        SkillDispConfigMgr.Instance.GetSkillDispData(SkillConfigMgr.Instance.GetSkillDispIdBySkillId(skillId))?.m_allElemTranslate
            is [{ m_transParam.m_destType: SkillMoveDestType.SKILL_JUMP_TO_POS or SkillMoveDestType.SKILL_MOVE_SELF_RANDE }, ..];

    private ActorEntity? GetAttackableTarget()
    {
        var enemies = new List<ActorEntity>();
        Context.actorMgr.GetAllActorsBySide(ActorEntityHelper.GetEnemySide(OwnActor.ActorEntitySide), enemies);
        return enemies.MinBy(enemy => TSVector.DistanceSquare(enemy.Position, OwnActor.Position));
    }
}
