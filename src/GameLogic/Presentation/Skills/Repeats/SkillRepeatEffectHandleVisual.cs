using BattleCore;

namespace Q9Game;

/// <summary>Shows an effect each time that the skill is triggered: at its caster, at the target, or where it hits the scene.</summary>
public sealed class SkillRepeatEffectHandleVisual(uint handleId, SkillElemEffect elem) : SkillRepeatHandleVisual(handleId)
{
    /// <summary>Lifetime of effects for which none is set, as nothing else ends them.</summary>
    private const float c_mustLifeTime = 5;

    private readonly SkillEffectHandleComm m_comm = new(elem, c_mustLifeTime);

    public override void OnShootTarget(GameActor caster, GameActor target) => Refresh(caster, m_comm.m_posData.m_posMode switch
    {
        SkillEffectPosMode.SKILL_EFFECT_FOLLOW_TARGET => m_comm.CreateTargetFollowEffect(caster, target),
        SkillEffectPosMode.SKILL_EFFECT_TARGET_POS => m_comm.CreateTargetWorldEffect(caster, target),
        _ => 0,
    });

    public override void OnTranslateStart(GameActor caster) => OnSelfTrigger(caster);

    public override void OnTranslateFinish(GameActor caster) => OnSelfTrigger(caster);

    public override void OnHitScene(GameActor caster, HitWallTriggerData data)
    {
        if (m_comm.m_posData.m_posMode != SkillEffectPosMode.SKILL_EFFECT_HIT_POS)
            return;

        var place = BattleCoreUtil.TsToVec(data.hitPos);
        var normal = BattleCoreUtil.TsToVec(data.hitNormal);
        Refresh(caster, m_comm.CreateWorldEffect(place, normal, caster != null && caster.IsBoss()));
    }

    public override void OnSelfTrigger(GameActor caster) => m_comm.TryCreateByCaster(caster, out _);

    private static void Refresh(GameActor caster, ulong effectId) => EffectTransparentCtrl.RefreshTransparent(effectId, caster);
}
