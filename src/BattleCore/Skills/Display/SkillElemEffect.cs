using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that shows a visual effect. If it has several variants, one of the first four is drawn each time.</summary>
public sealed class SkillElemEffect : SkillElemData
{
    public SkillEffectPosition m_position = new();
    public SkillEffectInfo m_effectInfo = new();
    public SkillEffectInfo m_effectInfo2 = new();
    public SkillEffectInfo m_effectInfo3 = new();
    public SkillEffectInfo m_effectInfo4 = new();
    public SkillEffectInfo m_effectInfo5 = new();
}

public sealed class SkillEffectPosition : DDataPropertyBase
{
    public SkillEffectPosMode m_posMode = SkillEffectPosMode.SKILL_EFFECT_CASTER_POS;
    [SharedByClones] public SkillDummyParam m_dummyParam = new();
    public SkillEffectDir m_dirType;
    public bool m_isSelfAxis;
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
    public FP m_showDestroyAnimTime;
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
    SKILL_EFFECT_CASTER_POS = 1,
    SKILL_EFFECT_TARGET_POS,
    SKILL_EFFECT_FOLLOW_CASTER,
    SKILL_EFFECT_FOLLOW_TARGET,
    SKILL_EFFECT_HIT_POS,
    SKILL_EFFECT_CASTER_CENTER_POS,
    SKILL_EFFECT_MAP_CENTER_POS,
    SKILL_EFFECT_TRANSLATE_POS,
}

public enum SkillEffectDir
{
    DIR_ORIGINAL,
    DIR_AS_TARGET,
    DIR_AS_CASTER,
    DIR_CASTER_TO_TARGET,
    DIR_HIT_NORMAL,
}

public enum ScaleType
{
    SCALE_WHOLE,
    SCALE_SINGE,
}

public enum SkillEffectSortlayer
{
    SORTLAYER_ACTOR_TOP,
    SORTLAYER_ACTOR_BACK,
    SORTLAYER_ACTOR,
}
