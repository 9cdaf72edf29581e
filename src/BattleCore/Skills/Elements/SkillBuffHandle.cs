namespace BattleCore;

/// <summary>Adds a buff to the caster or to its owner. Buffs for targets are added by the skill's hits.</summary>
public sealed class SkillBuffHandle(SkillElemBuff elemData) : SkillTemplateHandle<SkillElemBuff>(elemData)
{
    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        var buffId = ElemData.GetBuffId(playData.m_baseConfig);
        if (buffId != 0)
            AddToCaster(CasterActor, ElemData.m_objectType, buffId, m_skillId, stackCount: 0);
    }

    /// <summary>Adds the buff. Does nothing for buffs for targets.</summary>
    internal static void AddToCaster(ActorEntity caster, SkillBufferObjetType objectType, int buffId, uint skillId, int stackCount)
    {
        var damage = caster.Context.damageHelper;
        if (objectType is SkillBufferObjetType.SKILL_BUFF_OBJECT_CASTER or SkillBufferObjetType.SKILL_BUFF_OBJECT_CASTER_AND_OWNER)
            damage.AddBuff(caster, caster, buffId, skillId, stackCount);

        var owner = caster.GetOwnerEntity();
        if (objectType == SkillBufferObjetType.SKILL_BUFF_OBJECT_CASTER_OWNER
            || (objectType == SkillBufferObjetType.SKILL_BUFF_OBJECT_CASTER_AND_OWNER && owner != caster))
        {
            damage.AddBuff(owner, caster, buffId, skillId, stackCount);
        }
    }
}
