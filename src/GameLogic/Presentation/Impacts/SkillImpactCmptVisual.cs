/*
 * Turns the damage records of a battle into what is seen and heard on the actor that was hit.
 * Awake subscribes to the actor's events; when the bind event arrives, OnBindSkillImpactVisual
 * hands ProcessEntityImpact to the simulation as its callback, and hits come in through that.
 * ProcessEntityImpact runs OnDamage for the number, the shake and the boss bar, then
 * ProcessImpactEffect for sounds and effects, and reports to IBattleLogic last. InitMonster
 * supplies the squash for bullet hits; without it m_hitSquash stays null and that step is skipped.
 */
using BattleCore;
using Engine;
using DamageInfo = BattleCore.DamageInfo;
using FuncIdDef = ResDef.FuncIdDef;
using ModelConfig = ResDef.ModelConfig;
using MonsterCfg = ResDef.MonsterCfg;

namespace Q9Game;

/// <summary>Shows hits and heals on an actor: numbers, flash, recoil, effects, sounds and a shaking camera.</summary>
public sealed partial class SkillImpactCmptVisual : ActorCmpt
{
    private static readonly Color s_untinted = Color.White;

    private bool m_enableRecovery = true;
    private HitSquash? m_hitSquash;
    private GameCoroutine? m_flashCort, m_hitRecoveryCort;

    private ModelConfig? ModelCfg => m_actor.Display.DisplayInfo.BodyModelConfig;

    public void InitPlayer() => m_enableRecovery = false;

    public void InitMonster(MonsterCfg cfg)
    {
        m_enableRecovery = cfg.NoRecover == 0;
        // The effect comes from the model on display, while the squash curve below is looked up by
        // cfg.ModelID. An empty path counts as no effect.
        m_soulOutEffect = ModelCfg?.DeathEffect is { Path.Length: > 0 } effect ? effect : null;
        if (ModelConfigMgr.Instance.GetModelConfig(cfg.ModelID) is { HitScaleCurve.Length: > 0 } model
            && HitScaleCurveMgr.Instance.GerHitScaleCurveData(model.HitScaleCurve) is { } curve)
        {
            m_hitSquash = new(m_actor, curve, model.HitScaleCurveTime);
        }

        // A change of 0 lets the HP bar of a boss show his full health.
        BattleBossHpHelp.Add(m_actor, new DamageInfo());
    }

    /// <summary>Shows a hit, a heal or gained MP, and reports the damage to the windows of the battle.</summary>
    public void ProcessEntityImpact(uint casterActorID, DamageInfo damage, SkillImpactData impact, SkillImpactSource? source)
    {
        // Gained MP ends here: the number is shown, but the boss bar, the effects and IBattleLogic
        // get nothing from this record.
        if (damage.addMP > 0)
        {
            DamageTipsMgr.Instance.ShowDamageTips(m_actor, damage);
            return;
        }

        // Healing is negative damage. A value of -50 plays the heal effect, still passes through
        // OnDamage and the report below, and leaves ProcessImpactEffect at its check for damage <=
        // 0 unless isDead is set.
        if (damage.damage < 0)
            ProcessRecoverEffect(GetHealEffect(source));

        OnDamage(damage);
        ProcessImpactEffect(damage, impact, casterActorID);
        GameEvent.Get<IBattleLogic>().OnActorDamage(casterActorID, damage.damage, source);
    }

    protected override void Awake()
    {
        AddEventListener(ActorEventType.AnimImpactEnd, OnImpactAnimEnd);
        AddEventListener<BuffVisualHighLightData?>(ActorEventType.BuffImpactRimEffect, OnBuffRimEffectChanged);
        AddEntityEventListener(EntityVisualEvent.ACTOR_BIND_SKILLIMPACT, OnBindSkillImpactVisual);
    }

    protected override void OnDestroy()
    {
        StopFlash();
        if (m_hitRecoveryCort is { } recovery)
            CoroutineMgr.Instance.StopCoroutine(recovery);

        m_hitSquash?.Stop();
        EffectSys.Instance.DestroyEffect(m_RecoverEffectGoId);
    }

    private void OnBindSkillImpactVisual(EntityVisualEvent eventId)
    {
        // Without a bound entity, or with a parameter of another type, no callback is set.
        if (m_actor.BindEntity?.EventParam.GetCurrentParam(eventId) is EntityBindSkillImpactParam param)
            param.visualInter.OnSkillImpact = ProcessEntityImpact;
    }

    private void OnDamage(DamageInfo damage)
    {
        DamageTipsMgr.Instance.ShowDamageTips(m_actor, damage);
        if (damage.isCrit && !GameRuntime.IsSkillEditor)
            BattleSys.Instance.CameraMgr.Shake(CritShake);

        if (m_actor.IsWorldBoss() || m_actor.IsBoss())
        {
            BattleBossHpHelp.Add(m_actor, damage);
            GameEvent.Get<IBattleLogic>().BossHpChange(m_actor);
        }

        GameEvent.Get<IActorLogicEvent>().OnActorDamage(m_actor, damage);
    }

    /// <summary>
    /// m_actor is the one who was hit, so the shake depends on the victim and not on the caster.
    /// Actors other than monsters, and monsters without a config, get eCritHit.
    /// </summary>
    private CameraShakeType CritShake =>
        m_actor is GameMonster && MonsterCfgMgr.Instance.GetMonsterCfg(m_actor.GetActorConfigId()) is { } cfg
            ? (CameraShakeType)cfg.CritHitShakeType
            : CameraShakeType.eCritHit;

    private void ProcessImpactEffect(DamageInfo damage, SkillImpactData impact, uint casterId)
    {
        StartPlayImpactAudio(impact.m_impactAudio);
        // Death is tested before the amount, so a killing blow flashes but skips the hit effect,
        // squash, recovery and vibration below.
        if (damage.isDead)
        {
            StartFlash();
            // A web build doesn't load these effects before the battle.
            if (!DPlatform.IsWebGLMode())
                StartDisplayDeadEffect(casterId);

            if (ModelCfg is { } cfg && AudioConfigMgr.Instance.GetSoundItemCfg(cfg.DeathEffectSound) is not null)
                PlaySound(cfg.DeathEffectSound);

            return;
        }

        if (damage.damage <= 0)
        {
            m_hitSquash?.Stop(); // the next hit goes on from there
            return;
        }

        DisplayHitEffect(casterId);
        // Squashing needs a direction, which is taken from the bullet's impact; damage from other
        // sources leaves the squash as it is.
        if (damage.sourceType == DamageSourceType.SourceBullet)
            m_hitSquash?.Start(BattleCoreUtil.TsToVec(damage.impactDir));

        // HIT_NO_IMPACT suppresses the flash and the recovery, but neither the hit effect above
        // nor the vibration below.
        if (impact.m_ImpactType != SkillImpactType.HIT_NO_IMPACT)
        {
            StartFlash();
            if (impact.m_ImpactType is SkillImpactType.HIT_RECOVERY or SkillImpactType.HIT_BACKOFF)
                StartDisplayHitRecoveryEffect();
        }

        // The device vibrates just for the player's own hero, and not if the player has switched
        // this off.
        if (m_actor.IsCtrlActor && m_actor.GetActorType() == ActorType.eGamePlayer && !TeamSys.Instance.CloseHurtVibrate)
            DZorLib.NativeVibrate(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.VibrateTime));
    }

    /// <summary>Tints the models in the colour of a buff, or removes the tint.</summary>
    private void OnBuffRimEffectChanged(BuffVisualHighLightData? data) => m_actor.Display.SetActorColor(data?.Tint ?? s_untinted);
}
