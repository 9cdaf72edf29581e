/*
 * Hands the position offset and the scale stored in a skill's elements to the views as vectors.
 */
using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>Converts values of skill elements to the engine's types.</summary>
internal static class SkillElementExtensions
{
    public static EffectVisualDummyParam ToVisual(this SkillDummyParam param) => new(param.m_pos, BattleCoreUtil.TsToVec(param.m_posOffset));

    /// <summary>
    /// SCALE_SINGE takes a value per axis; other types use m_scale for all three, so 2 gives (2, 2,
    /// 2).
    /// </summary>
    public static Vector3 GetScale(this SkillEffectInfo info) => info.m_scaleType == ScaleType.SCALE_SINGE
        ? new(info.m_scaleX.AsFloat(), info.m_scaleY.AsFloat(), info.m_scaleZ.AsFloat())
        : new(info.m_scale.AsFloat());
}
