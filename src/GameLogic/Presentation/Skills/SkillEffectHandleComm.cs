/*
 * Turns a skill element's effect settings into effects of EffectSys and returns their ids, or 0
 * when the actor or its dummy point is missing. Callers choose the entry by what they have: a
 * caster, a target, or a point in the scene. Each entry picks a rotation from m_dirType or uses
 * none, then ends in CreateWorldPosEffect, which fixes the effect in place, or in
 * CreateActorFollowEffect, which ties it to an actor. No field changes after construction, so one
 * instance can serve many triggers.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Creates a skill's effect at the position that the skill sets. If it has several variants, one is drawn each time.</summary>
/// <param name="mustLifeTime">Lifetime in seconds if the skill sets none; with 0 the effect stays until it is destroyed.</param>
public sealed class SkillEffectHandleComm(SkillElemEffect elem, float mustLifeTime)
{
    /// <summary>
    /// Variants without a prefab path are left out, so the draw can't hit an empty slot: with only
    /// the first and third set, the array has two entries.
    /// </summary>
    private readonly SkillEffectInfo[] m_listEffectInfo =
        [.. new[] { elem.m_effectInfo, elem.m_effectInfo2, elem.m_effectInfo3, elem.m_effectInfo4 }.Where(static info => info.m_prefabPath.Length > 0)];

    private readonly EffectVisualDummyParam m_posDummyParam = elem.m_position.m_dummyParam.ToVisual();

    public SkillEffectPosition m_posData { get; } = elem.m_position;

    /// <returns>False when the effect's position doesn't depend on the caster.</returns>
    /// <param name="effectId">0 when there was nothing to show.</param>
    public bool TryCreateByCaster(GameActor caster, out ulong effectId)
    {
        effectId = 0;
        // The mode is tested before the caster, so false means only that the mode isn't handled
        // here. A missing caster gives true with id 0, which keeps callers from reporting an
        // invalid mode.
        if (m_posData.m_posMode is not (SkillEffectPosMode.SKILL_EFFECT_CASTER_POS or SkillEffectPosMode.SKILL_EFFECT_FOLLOW_CASTER
            or SkillEffectPosMode.SKILL_EFFECT_CASTER_CENTER_POS or SkillEffectPosMode.SKILL_EFFECT_MAP_CENTER_POS
            or SkillEffectPosMode.SKILL_EFFECT_TRANSLATE_POS))
        {
            return false;
        }

        if (caster == null)
            return true;

        // The map's middle is where x and z are 0.
        effectId = m_posData.m_posMode switch
        {
            SkillEffectPosMode.SKILL_EFFECT_CASTER_POS => CreateAtActor(caster, caster, GetCasterRotation(caster)),
            SkillEffectPosMode.SKILL_EFFECT_FOLLOW_CASTER => CreateActorFollowEffect(caster, GetCasterRotation(caster)),
            SkillEffectPosMode.SKILL_EFFECT_CASTER_CENTER_POS =>
                CreateWorldPosEffect(caster.Position with { X = 0 }, Quaternion.Identity, caster.IsBoss()),
            SkillEffectPosMode.SKILL_EFFECT_MAP_CENTER_POS => CreateWorldPosEffect(new(0, caster.Position.Y, 0), Quaternion.Identity, caster.IsBoss()),
            _ => CreateWorldPosEffect(BattleCoreUtil.TsToVec(caster.BindEntity!.TranslatePos), Quaternion.Identity, caster.IsBoss()),
        };
        EffectTransparentCtrl.RefreshTransparent(effectId, caster);
        return true;
    }

    /// <summary>Creates the effect at the target's current position, where it stays.</summary>
    public ulong CreateTargetWorldEffect(GameActor caster, GameActor? target) =>
        target == null ? 0 : CreateAtActor(target, caster, GetTargetRotation(caster, target));

    public ulong CreateTargetFollowEffect(GameActor caster, GameActor? target)
    {
        if (target != null)
            return CreateActorFollowEffect(target, GetTargetRotation(caster, target));

        DLogger.Warning("target is not exist[{0}]", target?.GetActorName());
        return 0;
    }

    /// <summary>
    /// The offset is added along the world's axes and doesn't turn with the normal: a hit at (2, 0,
    /// 3) with offset (0, 1, 0) puts the effect at (2, 1, 3).
    /// </summary>
    public ulong CreateWorldEffect(Vector3 position, Vector3 normal, bool forceCreate) => CreateWorldPosEffect(
        position + m_posDummyParam.m_posOffset,
        m_posData.m_dirType == SkillEffectDir.DIR_HIT_NORMAL ? Angles.LookRotation(normal) : Quaternion.Identity,
        forceCreate);

    private Quaternion GetCasterRotation(GameActor caster) =>
        m_posData.m_dirType == SkillEffectDir.DIR_AS_CASTER ? Angles.LookRotation(EffectUtil.GetFacing(caster)) : Quaternion.Identity;

    /// <summary>
    /// The direction from caster to target needs both actors; if the caster is gone, the effect is
    /// still created, but unrotated.
    /// </summary>
    private Quaternion GetTargetRotation(GameActor caster, GameActor target) => m_posData.m_dirType switch
    {
        SkillEffectDir.DIR_AS_TARGET => Angles.LookRotation(EffectUtil.GetFacing(target)),
        SkillEffectDir.DIR_CASTER_TO_TARGET when caster != null => Angles.LookRotation(DTransform.GetXZForward(target.Position, caster.Position)),
        _ => Quaternion.Identity,
    };

    private SkillEffectInfo SelectEffectInfo()
    {
        // At least one variant must have a prefab path, or there is nothing to draw from.
        DLogger.Assert(m_listEffectInfo.Length > 0);
        return m_listEffectInfo[DEngineUtil.RandomRangeInt(0, m_listEffectInfo.Length)];
    }

    /// <summary>
    /// A set time wins only if it is above 0: with mustLifeTime 5, a time of 2 stays 2 and a time
    /// of 0 becomes 5.
    /// </summary>
    private float GetEffectTime(SkillEffectInfo info) => info.m_lifeTime.AsFloat() is > 0 and var time ? time : mustLifeTime;

    /// <summary>
    /// Places the effect at a dummy point of the actor, who may be the caster himself or his
    /// target. The caster may be null, and then the effect counts against the limit.
    /// </summary>
    private ulong CreateAtActor(GameActor actor, GameActor caster, Quaternion rotation)
    {
        if (EffectUtil.GetDummyPointTransform(actor, m_posDummyParam.m_pos) is not { } point)
            return 0;

        var param = m_posDummyParam;
        // The offset turns with the facing only when the caster is the actor; at a target it keeps
        // its own axes. The changed copy leaves m_posDummyParam as it was, so turns don't add up
        // over repeated calls.
        if (m_posData.m_isSelfAxis && ReferenceEquals(actor, caster))
            param = param with { m_posOffset = EffectUtil.RotateByFacing(actor, param.m_posOffset) };

        return CreateWorldPosEffect(EffectUtil.GetEffectPos(point, param), rotation, caster != null && caster.IsBoss());
    }

    /// <param name="forceCreate">Ignores the limit for effects, as for those of bosses.</param>
    private ulong CreateWorldPosEffect(Vector3 position, Quaternion rotation, bool forceCreate)
    {
        // Drawn once and kept, so that path, scale and times belong to the same variant.
        var info = SelectEffectInfo();
        var scale = info.GetScale();
        return EffectSys.Instance.CreateWorldPosEffect(
            info.m_prefabPath, position, rotation, scale.X, scale.Y, scale.Z, GetEffectTime(info), info.m_delayDestroyTime.AsFloat(), info.m_sortlayer,
            new(EffectNumLimitType.SkillEffect, forceCreate), info.m_delayShowTime.AsFloat());
    }

    /// <summary>Creates an effect that follows an actor. For the player's own hero the limit is ignored.</summary>
    private ulong CreateActorFollowEffect(GameActor actor, Quaternion rotation)
    {
        // Only tests that the point exists; the position itself is set up through EffectPos below.
        if (EffectUtil.GetDummyPointTransform(actor, m_posDummyParam.m_pos) is null)
            return 0;

        var info = SelectEffectInfo();
        var place = new EffectPos();
        var scale = info.GetScale();
        place.Init(actor, m_posDummyParam, m_posData.m_isSelfAxis);
        // The limit depends on the followed actor: for an effect on a target, it is the target
        // that must be under the player's control, not the caster. Bosses get no exception here,
        // unlike in CreateWorldPosEffect's callers.
        return EffectSys.Instance.CreateFollowingEffect(
            info.m_prefabPath, place, rotation, scale.X, scale.Y, scale.Z, GetEffectTime(info), info.m_delayDestroyTime.AsFloat(),
            m_posData.m_syncRotateWithDummy, info.m_sortlayer, new(EffectNumLimitType.SkillEffect, actor.IsCtrlActor));
    }
}
