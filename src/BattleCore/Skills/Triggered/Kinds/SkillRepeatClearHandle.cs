namespace BattleCore;

/// <summary>Destroys the flying bullets that can hit the caster's side when an event occurs.</summary>
public sealed class SkillRepeatClearHandle(SkillElemClear elemData) : SkillTemplateRepeatHandle<SkillElemClear>(elemData)
{
    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData) => SkillClearComm.Trigger(caster, ElemData);

    public override void OnTranslateFinish(ActorEntity caster, int transId) => SkillClearComm.Trigger(caster, ElemData);

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => SkillClearComm.Trigger(caster, ElemData);

    public override void OnSelfTrigger(ActorEntity caster) => SkillClearComm.Trigger(caster, ElemData);
}
