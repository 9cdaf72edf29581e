/*
 * Passes skill events on to SkillLightChainHandle, which creates the chains. A shot starts one
 * chain for each hit actor that passes the trigger check, a hit on scenery starts one at the hit
 * point, and the remaining events start one from the caster.
 */
namespace BattleCore;

/// <summary>Fires lightning chains when an event occurs.</summary>
public sealed class SkillRepeatLightChainHandle(SkillElemLightChain elemData) : SkillTemplateRepeatHandle<SkillElemLightChain>(elemData)
{
    public override string? CheckElementConfig(out string? errField)
    {
        errField = null;
        return CheckOwnShootId(ElemData.m_impactData.m_shootId, SkillRepeatTriggleEvent.ShootEvent, SkillRepeatTriggleEvent.KillTarget);
    }

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        foreach (var target in shootData.m_listTarget)
        {
            // The hit actor is passed both as the target and as the actor to ignore.
            if (Context.shootUtil.CanTriggerTarget(GetRepeatTriggleParam(), target))
                SkillLightChainHandle.CreateBullet(Context, m_skillId, ElemData, m_damageAttr, caster, target.m_target, TSVector.zero, target.m_target);
        }
    }

    /// <summary>
    /// There is no actor here, so the hit position takes the place of the target.
    /// </summary>
    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) =>
        SkillLightChainHandle.CreateBullet(Context, m_skillId, ElemData, m_damageAttr, caster, target: null, hitData.hitPos, ignorActor: null);

    public override void OnSelfTrigger(ActorEntity caster)
    {
        var position = ElemData.m_chainData.m_position;
        // Without a hit there is neither a target nor a hit point, so only the caster can be the
        // start.
        if (position.m_type != SkillElemPositionType.FromCaster)
            return;

        if (position.m_targetType == SkillLightChainFireTarget.NearestTarget)
            SkillLightChainHandle.CreateNearestBullet(Context, m_skillId, ElemData, m_damageAttr, caster, target: null, TSVector.zero, ignorActor: null);
        else
            SkillLightChainHandle.CreateBullet(Context, m_skillId, ElemData, m_damageAttr, caster, target: null, TSVector.zero, ignorActor: null);
    }

    /// <summary>
    /// The end of a dash has the same conditions as a self trigger.
    /// </summary>
    public override void OnTranslateFinish(ActorEntity caster, int transId) => OnSelfTrigger(caster);
}
