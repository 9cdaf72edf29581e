/*
 * Chooses effects and sounds from the configurations of the actor, buff and skill, and hands them
 * to EffectSys and AudioSys. A heal's effect follows the actor, and its id is kept so that the
 * next heal can replace it. Effects of hits and deaths are placed once in the world and turned
 * towards the caster. Where a configuration is missing, nothing is played, except that heals fall
 * back to a common effect.
 */
using System.Numerics;
using BattleCore;
using Engine;
using ResDef;
using SkillEffectSortlayer = BattleCore.SkillEffectSortlayer;

namespace Q9Game;

/// <summary>Effects and sounds of hits, heals and deaths.</summary>
public sealed partial class SkillImpactCmptVisual
{
    /// <summary>Id of the common effect for a heal.</summary>
    private const uint c_healEffect = 1201;

    /// <summary>Lifetime of the effect of a hit, in seconds.</summary>
    private const float c_hitEffectTime = 2;

    /// <summary>
    /// Null means that a death shows no effect.
    /// </summary>
    private ModelEffectConfig? m_soulOutEffect;
    private ulong m_RecoverEffectGoId;

    /// <summary>Plays the effect of a heal in place of the previous one.</summary>
    public void ProcessRecoverEffect(uint effectId)
    {
        // An unknown id returns before the previous effect is destroyed, so that one goes on.
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } cfg)
            return;

        EffectSys.Instance.DestroyEffect(m_RecoverEffectGoId);
        var place = new EffectPos();
        place.Init(m_actor, new EffectVisualDummyParam(DummyPoint.DM_ACTOR_S_BREAST, Vector3.Zero));
        m_RecoverEffectGoId = EffectSys.Instance.CreateFollowingEffect(
            cfg.EffectPath, place, m_actor.Forward, cfg.Scale, cfg.DurTime, cfg.DelayDestroyTime, syncRot: true,
            SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, default);
    }

    /// <summary>The effect of the buff that heals, or the usual one if it has none.</summary>
    private static uint GetHealEffect(SkillImpactSource? source)
    {
        // Ids below 1 mean none, for the buff as for its effect. A buff with AddHpEffID 0
        // therefore gives 1201, as does a missing source or an unknown buff.
        var buff = source is { m_buffId: >= 1 } ? BuffConfigMgr.Instance.GetBuffConfig(source.m_buffId) : null;
        return buff is { buffConfig.AddHpEffID: >= 1 } ? (uint)buff.buffConfig.AddHpEffID : c_healEffect;
    }

    /// <summary>
    /// Looks from the given place to the caster's present position; the last argument is used when
    /// the caster can't be found.
    /// </summary>
    private static Quaternion LookAtCaster(Vector3 from, uint casterId, Quaternion otherwise) =>
        ActorManager.Instance.GetActorByID(casterId) is { } caster ? Angles.LookRotation(caster.Position - from) : otherwise;

    private static void PlaySound(int soundId) => AudioSys.GameMgr.Play2DSoundEffect(GameAudioMixType.Skill, soundId);

    private void DisplayHitEffect(uint casterId)
    {
        // Needs both a configured path and the breast point; there is no fallback to the actor's
        // position, unlike in the death effect.
        if (ModelCfg is not { HitEffect.Length: > 0 } cfg
            || EffectUtil.GetDummyPointTransform(m_actor, DummyPoint.DM_ACTOR_S_BREAST) is not { } breast)
        {
            return;
        }

        // The offset is added along the world's axes, whatever the actor's rotation. The direction
        // is taken from the breast point without the offset; if the caster is gone, the effect
        // faces the way that point does.
        EffectSys.Instance.CreateWorldPosEffect(
            cfg.HitEffect, breast.Position + new Vector3(cfg.HintEffectOffsetX, cfg.HintEffectOffsetY, 0),
            LookAtCaster(breast.Position, casterId, Angles.LookRotation(breast.Forward)), 1, c_hitEffectTime,
            SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, delayDestroy: 0, new(EffectNumLimitType.HitEffect), delayShowTime: 0, WordlRot: true);
    }

    private void StartDisplayDeadEffect(uint casterId)
    {
        if (m_soulOutEffect is not { } effect)
            return;

        // Falls back to the actor's position if the model lacks the configured point.
        var place = EffectUtil.GetDummyPointPosition(m_actor, effect.Dummy);
        EffectSys.Instance.CreateWorldPosEffect(
            effect.Path, place, LookAtCaster(place, casterId, Quaternion.Identity), effect.Scale, effect.DurTime, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP,
            delayDestroy: 0, new(EffectNumLimitType.DeadEffect), delayShowTime: 0, WordlRot: true);
    }

    /// <summary>Plays the sound of the skill's weapon on this body.</summary>
    private void StartPlayImpactAudio(SkillImpactAudioData audio)
    {
        var targetMat = ModelCfg?.HitSoundMatId ?? 0;
        // Maps the fixed weapon types to material ids; any other type uses the custom id that
        // comes with the audio data.
        var skillMat = audio.m_audioMatType switch
        {
            SkillImpactAudioMatType.AudioMatNone => 0,
            SkillImpactAudioMatType.AudioMatNormal => 1,
            SkillImpactAudioMatType.AudioMatShan => 2, // fan
            SkillImpactAudioMatType.AudioMatFeiDao => 3, // throwing knife
            SkillImpactAudioMatType.AudioMatJian => 4, // sword
            SkillImpactAudioMatType.AudioMatNu => 5, // crossbow
            _ => audio.m_customAudioMatId,
        };
        // The sound depends on the pair of materials, so a 0 on either side means silence: a sword
        // (4) on a body without a configured material plays nothing.
        if (targetMat >= 1 && skillMat >= 1)
            PlaySound(AudioConfigMgr.Instance.GetHitSoundId(skillMat, targetMat));
    }
}
