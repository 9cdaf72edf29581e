using DEditorUIRuntime;

namespace BattleCore;

/// <summary>
/// Element that shows a visual effect. If it has several variants, one of the first four is chosen at random each time; the fifth is never shown.
/// </summary>
public sealed class SkillElemEffect : SkillElemData
{
    public SkillEffectPosition m_position = new();
    public SkillEffectInfo m_effectInfo = new();
    public SkillEffectInfo m_effectInfo2 = new();
    public SkillEffectInfo m_effectInfo3 = new();
    public SkillEffectInfo m_effectInfo4 = new();
    public SkillEffectInfo m_effectInfo5 = new(); // never drawn
}

/// <summary>Position and direction of a visual effect.</summary>
public sealed class SkillEffectPosition : DDataPropertyBase
{
    public SkillEffectPosMode m_posMode = SkillEffectPosMode.SKILL_EFFECT_CASTER_POS;
    [SharedByClones] public SkillDummyParam m_dummyParam = new();
    public SkillEffectDir m_dirType;

    /// <summary>The offset from the attachment point is relative to the caster's direction.</summary>
    public bool m_isSelfAxis;

    /// <summary>An effect that follows an actor also turns with the attachment point.</summary>
    public bool m_syncRotateWithDummy;
}

/// <summary>A variant of a visual effect. Times are in seconds.</summary>
public sealed class SkillEffectInfo : DDataPropertyBase
{
    public string m_prefabPath = "";
    public ScaleType m_scaleType;
    public FP m_scale = FP.One;
    public FP m_scaleX = FP.One;
    public FP m_scaleY = FP.One;
    public FP m_scaleZ = FP.One;
    public FP m_lifeTime;
    public FP m_delayShowTime;
    public FP m_delayDestroyTime;

    /// <summary>For areas: time after which the effect plays the animation of its end; 0: never.</summary>
    public FP m_showDestroyAnimTime;

    /// <summary>For areas: the trail moves with the actor that the area follows.</summary>
    public bool m_isLocalTrailEffect;
    public SkillEffectSortlayer m_sortlayer;
}

/// <summary>An attachment point of an actor's model.</summary>
public sealed class SkillDummyParam : DDataPropertyBase
{
    public DummyPoint m_pos = DummyPoint.DM_ACTOR_S_ROOT;
    public TSVector m_posOffset;
}

public enum SkillEffectPosMode
{
    SKILL_EFFECT_CASTER_POS = 1, // at the caster, where it stays
    SKILL_EFFECT_TARGET_POS, // at the target, where it stays
    SKILL_EFFECT_FOLLOW_CASTER,
    SKILL_EFFECT_FOLLOW_TARGET,
    SKILL_EFFECT_HIT_POS, // where a bullet hit the scenery
    SKILL_EFFECT_CASTER_CENTER_POS, // on the middle line of the map, next to the caster
    SKILL_EFFECT_MAP_CENTER_POS, // in the middle of the map
    SKILL_EFFECT_TRANSLATE_POS, // at the destination of the caster's jump
}

public enum SkillEffectDir
{
    DIR_ORIGINAL,
    DIR_AS_TARGET,
    DIR_AS_CASTER,
    DIR_CASTER_TO_TARGET,
    DIR_HIT_NORMAL, // away from the wall that was hit
}

/// <summary>Which scale of an effect counts.</summary>
public enum ScaleType
{
    SCALE_WHOLE, // m_scale
    SCALE_SINGE, // m_scaleX, m_scaleY and m_scaleZ
}

public enum SkillEffectSortlayer
{
    SORTLAYER_ACTOR_TOP,
    SORTLAYER_ACTOR_BACK,
    SORTLAYER_ACTOR,
}
