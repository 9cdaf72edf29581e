namespace BattleCore;

/// <summary>
/// Lets an actor use its skills: their price, their rest and the skill state hold. What a skill does is up to who listens to
/// the event of its use, until skills have elements of their own.
/// </summary>
public sealed class SkillCaster : ActorEntityCmpt
{
    /// <summary>Seconds that a cast keeps the actor busy.</summary>
    private static readonly FP s_castTime = FP.Half;

    private readonly Dictionary<uint, (FP StartTime, FP CdTime)> m_skillCDMap = [];
    private FP m_castEndTime;
    private uint m_waitNextSkillId;

    /// <summary>The skill that is being cast.</summary>
    public SkillBaseConfg? CurrSkillConfig { get; private set; }

    public uint MainSkillId { get; set; }

    /// <summary>Only players and pets have one.</summary>
    public SubSkillMgr? SubSkillMgr { get; private set; }

    public void CreateSubSkillMgr() => SubSkillMgr ??= new SubSkillMgr();

    public bool IsBusySkill() => CurrSkillConfig != null && m_waitNextSkillId != 0;

    public bool IsSkillInCD(uint skillId) => LeftCD(skillId) > FP.Zero;

    public FP GetSkillCD(uint skillId) => m_skillCDMap.GetValueOrDefault(skillId).CdTime;

    public FP GetSkillCDPercent(uint skillId) => IsSkillInCD(skillId) ? LeftCD(skillId) / GetSkillCD(skillId) : FP.Zero;

    /// <summary>Refuses silently. A forced main skill waits for the present one.</summary>
    public void PlaySkill(uint skillId, bool forceCaster = false, bool checkCd = true, bool isZhaoShi = false)
    {
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { } config)
            return;
        if (checkCd && !Context.IsSkillEditor && (OwnActor.ActorData.MP < config.CostMP || IsSkillInCD(skillId)))
            return;

        if (config.SkillType != 0)
            Begin(config, isZhaoShi);
        else if (CurrSkillConfig == null)
            Cast(config, isZhaoShi, null);
        else if (forceCaster)
            m_waitNextSkillId = skillId;
    }

    /// <summary>Costs nothing and needs no rest.</summary>
    public void PlaySkillToDestPosition(uint skillId, in TSVector destPosition)
    {
        if (CurrSkillConfig == null && SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is { SkillType: 0 } config)
            Cast(config, false, destPosition);
    }

    public void StopSkill() => CurrSkillConfig = null;

    public void StopAllSkill()
    {
        StopSkill();
        m_waitNextSkillId = 0;
    }

    /// <summary>Ends a skill that goes on beside the actor's others. Nothing does yet.</summary>
    public void StopAttachSkill(uint skillId)
    {
    }

    public override void FixedUpdate(FP deltaTime)
    {
        if (CurrSkillConfig == null || Context.time < m_castEndTime)
            return;
        uint next = m_waitNextSkillId;
        m_waitNextSkillId = 0;
        ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Finish_Cast);
        CurrSkillConfig = null;
        if (next != 0)
            PlaySkill(next);
    }

    private void Cast(SkillBaseConfg config, bool isZhaoShi, TSVector? dest)
    {
        ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Skill_Cast);
        if (OwnActor.CurrState != ActorStateID.Skill)
            return;
        CurrSkillConfig = config;
        m_castEndTime = Context.time + s_castTime;
        if (dest is { } position)
            ActorEntityEventHelper.SendUseActiveSkill(OwnActor, config.SkillID, new UseActiveSkillEventParam(isZhaoShi, true, position));
        else
            Begin(config, isZhaoShi);
    }

    private void Begin(SkillBaseConfg config, bool isZhaoShi)
    {
        OwnActor.ActorData.MP -= config.CostMP;
        m_skillCDMap[config.SkillID] = (Context.time, config.SkillCD);
        ActorEntityEventHelper.SendUseActiveSkill(OwnActor, config.SkillID, new UseActiveSkillEventParam(isZhaoShi, false, default));
    }

    private FP LeftCD(uint skillId)
    {
        (FP startTime, FP cdTime) = m_skillCDMap.GetValueOrDefault(skillId);
        return cdTime - (Context.time - startTime);
    }
}
