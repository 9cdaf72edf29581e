namespace BattleCore;

/// <summary>Plays an animation when a dash ends.</summary>
public sealed class SkillRepeatAnimationHandle(SkillElemAnimation elemData) : SkillTemplateRepeatHandle<SkillElemAnimation>(elemData)
{
    public override void OnTranslateFinish(ActorEntity caster, int transId) => SkillAnimationHandle.Show(caster, ElemData);
}
