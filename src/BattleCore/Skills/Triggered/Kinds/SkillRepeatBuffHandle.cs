/*
 * Reacts to the events of a skill by adding one buff, whose ID is looked up once in OnInit and
 * used by the event methods. A shot can give it to the hit actors or to the side of the caster,
 * while the other events give it to the caster itself.
 */
namespace BattleCore;

/// <summary>Adds a buff when an event occurs: to the caster, to its owner or to the hit actors.</summary>
public sealed class SkillRepeatBuffHandle(SkillElemBuff elemData) : SkillTemplateRepeatHandle<SkillElemBuff>(elemData)
{
    /// <summary>
    /// Valid only after OnInit.
    /// </summary>
    private int m_buffId;

    /// <summary>The stack count that the buff gets; 0 adds one stack.</summary>
    private int StackCount => ElemData.m_canRepeatAddStack ? 0 : m_ownPlayData?.m_stackCount ?? 0;

    public override void OnInit() => m_buffId = ElemData.GetBuffId(SkillConfigMgr.Instance.GetSkillBaseConfig(m_skillId));

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        // Added once for the shot, however many actors it hit.
        if (ElemData.m_objectType != SkillBufferObjetType.SKILL_BUFF_OBJECT_TARGET)
        {
            SkillBuffHandle.AddToCaster(caster, ElemData.m_objectType, m_buffId, m_skillId, StackCount);
            return;
        }

        foreach (var target in shootData.m_listTarget)
        {
            // The shot itself can have killed the target before this event arrives.
            if (!ActorEntityHelper.IsDied(target.m_target))
                Context.damageHelper.AddBuff(target.m_target, caster, m_buffId, m_skillId, StackCount);
        }
    }

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => AddToSelf(caster);

    public override void OnSelfTrigger(ActorEntity caster) => AddToSelf(caster);

    public override void OnTranslateFinish(ActorEntity caster, int transId) => AddToSelf(caster);

    private void AddToSelf(ActorEntity caster) => Context.damageHelper.AddBuff(caster, caster, m_buffId, m_skillId, StackCount);
}
