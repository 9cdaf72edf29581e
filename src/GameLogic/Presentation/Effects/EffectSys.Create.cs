using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Creates effects. Each method returns the effect's id, or 0 without a path or when the limit of its type is reached.</summary>
public sealed partial class EffectSys
{
    public ulong CreateFollowingEffect(
        string? effectPath, EffectPos effectPos, Vector3 forward, float scale, float duration, float delayDestroy, bool syncRot,
        SkillEffectSortlayer sortlayer, EffectNumLimitParam numLimitParam) =>
        CreateFollowingEffect(effectPath, effectPos, Angles.LookRotation(forward), scale, duration, delayDestroy, syncRot, sortlayer, numLimitParam);

    public ulong CreateFollowingEffect(
        string? effectPath, EffectPos effectPos, Quaternion localRot, float scale, float duration, float delayDestroy, bool syncRot,
        SkillEffectSortlayer sortlayer, EffectNumLimitParam numLimitParam) =>
        CreateFollowingEffect(effectPath, effectPos, localRot, scale, scale, scale, duration, delayDestroy, syncRot, sortlayer, numLimitParam);

    /// <param name="effectPos">The effect keeps this object as long as it lives, so the caller mustn't reuse it before.</param>
    /// <param name="duration">Seconds; with 0 the effect stays until it is destroyed.</param>
    /// <param name="delayDestroy">Seconds that the effect takes to disappear when it is destroyed or its time is over.</param>
    /// <param name="syncRot">Rotates the effect with the point that it follows.</param>
    public ulong CreateFollowingEffect(
        string? effectPath, EffectPos effectPos, Quaternion localRot, float scaleX, float scaleY, float scaleZ, float duration, float delayDestroy,
        bool syncRot, SkillEffectSortlayer sortlayer, EffectNumLimitParam numLimitParam)
    {
        if (CreateEffectObject(effectPath, duration, delayDestroy, numLimitParam) is not { } effect)
            return 0;

        effect.CreateFollowEffect(effectPath!, effectPos, localRot, new(scaleX, scaleY, scaleZ), syncRot, sortlayer);
        return effect.m_effectId;
    }

    public ulong CreateWorldPosEffect(
        string? effectPath, Vector3 pos, Vector3 forward, float scale, float duration, SkillEffectSortlayer sortlayer, float delayDestroy,
        EffectNumLimitParam numLimitParam, float delayShowTime = 0) =>
        CreateWorldPosEffect(effectPath, pos, Angles.LookRotation(forward), scale, duration, sortlayer, delayDestroy, numLimitParam, delayShowTime);

    public ulong CreateWorldPosEffect(
        string? effectPath, Vector3 pos, Quaternion rot, float scale, float duration, SkillEffectSortlayer sortlayer, float delayDestroy,
        EffectNumLimitParam numLimitParam, float delayShowTime = 0, bool WordlRot = false) =>
        CreateWorldPosEffect(effectPath, pos, rot, new Vector3(scale), duration, delayDestroy, sortlayer, numLimitParam, delayShowTime, WordlRot);

    public ulong CreateWorldPosEffect(
        string? effectPath, Vector3 pos, Quaternion rot, float scaleX, float scaleY, float scaleZ, float duration, float delayDestroy,
        SkillEffectSortlayer sortlayer, EffectNumLimitParam numLimitParam, float delayShowTime = 0) =>
        CreateWorldPosEffect(
            effectPath, pos, rot, new(scaleX, scaleY, scaleZ), duration, delayDestroy, sortlayer, numLimitParam, delayShowTime, isWorldRotation: false);

    /// <summary>Creates an effect from the table of common effects, with the scale and duration given there.</summary>
    /// <param name="sortlayer">Null for the one in the table.</param>
    public ulong CreateCommonEffect(
        uint effectId, Vector3 pos, Vector3 forward, SkillEffectSortlayer? sortlayer = null, EffectNumLimitParam numLimitParam = default) =>
        CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } config
            ? 0
            : CreateWorldPosEffect(
                config.EffectPath, pos, forward, config.Scale, config.DurTime, sortlayer ?? (SkillEffectSortlayer)config.SortlayerType,
                config.DelayDestroyTime, numLimitParam);

    public ulong CreateLineRenderEffect(
        string? effectPath, EffectPos effectPos, Quaternion localRot, float scale, float duration, float delayDestroy, bool syncRot,
        int colliderLayerMask, int colliderCount, float lineMaxDist, SkillEffectSortlayer sortlayer, EffectNumLimitParam numLimitParam) =>
        CreateLineRenderEffect(
            effectPath, effectPos, localRot, scale, scale, scale, duration, delayDestroy, syncRot, colliderLayerMask, colliderCount, lineMaxDist,
            sortlayer, numLimitParam);

    /// <param name="colliderCount">Number of segments of a line that colliders reflect; 0 for a straight line.</param>
    /// <param name="lineMaxDist">Length of each segment; 0 is 100 units.</param>
    public ulong CreateLineRenderEffect(
        string? effectPath, EffectPos effectPos, Quaternion localRot, float scaleX, float scaleY, float scaleZ, float duration, float delayDestroy,
        bool syncRot, int colliderLayerMask, int colliderCount, float lineMaxDist, SkillEffectSortlayer sortlayer, EffectNumLimitParam numLimitParam)
    {
        if (CreateEffectObject(effectPath, duration, delayDestroy, numLimitParam) is not { } effect)
            return 0;

        effect.CreateLineEffect(
            effectPath!, effectPos, localRot, new(scaleX, scaleY, scaleZ), syncRot, colliderLayerMask, colliderCount, lineMaxDist, sortlayer);
        return effect.m_effectId;
    }

    private ulong CreateWorldPosEffect(
        string? effectPath, Vector3 pos, Quaternion rot, Vector3 scale, float duration, float delayDestroy, SkillEffectSortlayer sortlayer,
        EffectNumLimitParam numLimitParam, float delayShowTime, bool isWorldRotation)
    {
        if (CreateEffectObject(effectPath, duration, delayDestroy, numLimitParam) is not { } effect)
            return 0;

        effect.CreateWorldEffect(effectPath!, pos, rot, scale, sortlayer, delayShowTime, isWorldRotation);
        return effect.m_effectId;
    }

    private EffectObject? CreateEffectObject(string? effectPath, float duration, float delayDestroy, EffectNumLimitParam numLimitParam)
    {
        if (string.IsNullOrEmpty(effectPath) || (!numLimitParam.ForceCreate && !EffectNumLimitCtrl.CheckCnt(numLimitParam.LimitType)))
            return null;

        var effect = GameMemPool<EffectObject>.Instance.Alloc();
        effect.NumLimitType = numLimitParam.LimitType;
        effect.m_durTime = duration;
        effect.m_delayDestroyTime = delayDestroy;
        m_allEffect.Add(effect.m_effectId, effect);
        m_listAllEffect.Add(effect);
        EffectNumLimitCtrl.AddCnt(numLimitParam.LimitType);
        return effect;
    }
}
