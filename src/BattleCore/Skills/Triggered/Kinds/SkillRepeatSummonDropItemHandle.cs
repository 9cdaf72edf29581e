namespace BattleCore;

/// <summary>Drops items to collect when an event occurs: at hit actors, at the point of a hit, or at the caster.</summary>
public sealed class SkillRepeatSummonDropItemHandle(SkillElemSummonDropItem elemData) : SkillTemplateRepeatHandle<SkillElemSummonDropItem>(elemData)
{
    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        if (ElemData.m_shootID != shootData.m_shootId)
            return;

        foreach (var target in shootData.m_listTarget)
            SkillSummonDropItemHandle.SummonDropItem(caster, ElemData, target.m_target.Position);
    }

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) =>
        SkillSummonDropItemHandle.SummonDropItem(caster, ElemData, hitData.hitPos);

    public override void OnSelfTrigger(ActorEntity caster) => SkillSummonDropItemHandle.SummonDropItem(caster, ElemData, caster.Position);
}
