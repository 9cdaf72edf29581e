/*
 * Creates shoot point bullets for skill events through the bullet manager. The configured position
 * type decides which events have an effect: Create places the bullet by an actor or the caster,
 * and CreateAt by a fixed point. Both take the caster's damage attributes and the share limit of
 * the skill's play data.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Creates areas or shields when an event occurs: at hit actors, at the point of a hit, or at the caster.</summary>
public sealed class SkillRepeatShootPointHandle(SkillElemShootPoint elemData) : SkillTemplateRepeatHandle<SkillElemShootPoint>(elemData)
{
    /// <summary>Distance between an area and the ground.</summary>
    private static readonly FP s_groundOffset = FP.EN2;

    private SkillElemPositionType PositionType => ElemData.m_position.m_type;

    public override string? CheckElementConfig(out string? errField)
    {
        errField = null;
        return CheckOwnShootId(ElemData.m_impactData.m_shootId, SkillRepeatTriggleEvent.ShootEvent, SkillRepeatTriggleEvent.KillTarget);
    }

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        // One area for the whole shot, at the point where the bullet hit, instead of one for each
        // target.
        if (PositionType == SkillElemPositionType.FromHitPoint)
        {
            // The point exists only for hits by flying objects, and a zero vector counts as not
            // set. Without targets nothing is created.
            if (shootData.IsHaveTargetData && shootData.m_isFromFlyObjHit && shootData.m_bulletHitPos != TSVector.zero)
                CreateAt(caster, shootData.m_bulletHitPos);

            return;
        }

        foreach (var target in shootData.m_listTarget)
        {
            if (Context.shootUtil.CanTriggerTarget(GetRepeatTriggleParam(), target))
                Create(caster, target.m_target, target.m_damageRatio, target.m_fiveEleDamageRatio);
        }
    }

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData)
    {
        // Raised a little, so that the area doesn't lie exactly in the surface that was hit.
        if (PositionType == SkillElemPositionType.FromHitPoint)
            CreateAt(caster, hitData.hitPos + TSVector.up * s_groundOffset);
        else
            BLogger.EditorWarning("invalid position type: {0}", PositionType);
    }

    public override void OnSelfTrigger(ActorEntity caster)
    {
        // This event has no target and no hit point, so other position types create nothing. The
        // ratios of one leave the damage unscaled.
        if (PositionType == SkillElemPositionType.FromCaster)
            Create(caster, null, FP.One, FP.One);
    }

    public override void OnTranslateFinish(ActorEntity caster, int transId) => OnSelfTrigger(caster);

    /// <summary>
    /// A null target means that the event had no hit actor.
    /// </summary>
    private void Create(ActorEntity caster, ActorEntity? target, FP damageRatio, FP fiveDamageRatio)
    {
        var bullets = Context.bulletMgr;
        var baseParam = bullets.CreateBaseParam(caster, m_skillId, m_damageAttr);
        bullets.CreateShootPointBullet(baseParam, ElemData, target, GetShareLimit(), damageRatio, fiveDamageRatio);
    }

    /// <summary>
    /// A bare point has no facing, so the area gets the fixed forward direction.
    /// </summary>
    private void CreateAt(ActorEntity caster, in TSVector position)
    {
        var bullets = Context.bulletMgr;
        bullets.CreateShootPointBullet(bullets.CreateBaseParam(caster, m_skillId, m_damageAttr), ElemData, position, TSVector.forward, GetShareLimit());
    }

    /// <summary>
    /// Null without play data, and then no limit is passed on.
    /// </summary>
    private SkillShootPointNumLimit? GetShareLimit() => m_ownPlayData?.TryGetOrCreateShareLimit(ElemData.m_shareFireInterval);
}
