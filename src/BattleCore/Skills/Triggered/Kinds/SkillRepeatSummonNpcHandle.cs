namespace BattleCore;

/// <summary>Summons monsters around each hit actor, or around the caster when the skill hits the scenery or triggers itself.</summary>
public sealed class SkillRepeatSummonNpcHandle(SkillElemSummonNpc elemData) : SkillTemplateRepeatHandle<SkillElemSummonNpc>(elemData)
{
    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        if (ElemData.m_shootID != shootData.m_shootId)
            return;

        foreach (var target in shootData.m_listTarget)
            Summon(caster, target.m_target.Position);
    }

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => Summon(caster, caster.Position);

    public override void OnSelfTrigger(ActorEntity caster) => Summon(caster, caster.Position);

    private void Summon(ActorEntity caster, in TSVector position) =>
        SkillSummonNpcHandle.SummonNpc(Context, ElemData, position, caster.ActorEntitySide);
}
