using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that creates an area that damages the actors in it, or a shield that blocks bullets.</summary>
public sealed class SkillElemShootPoint : SkillElemData
{
    public SkillDispTargetType m_targetType;
    public SkillShootPointPosition m_position = new();
    public SkillShootPointLife m_shootPointLife = new();
    public SkillShootTestParam m_shootTestParam = new();
    public SkillShootPointFireCount m_shootFireCount = new();

    /// <summary>Minimum seconds between two hits on one actor by all triggered elements of the skill together.</summary>
    public FP m_shareFireInterval;
    public SkillEffectInfo m_effectInfo = new();

    /// <summary>A shield, which causes no damage.</summary>
    public bool m_disableImpact;
    public SkillImpactData m_impactData = new();
}

public sealed class SkillShootPointLife : DDataPropertyBase
{
    public SkillShootPointLifeType m_lifeType;
    public FP m_lifeTime;
}

/// <summary>Number and interval of an area's strikes. Times are in seconds.</summary>
public sealed class SkillShootPointFireCount : DDataPropertyBase
{
    /// <summary>0 or less: unlimited.</summary>
    public int m_fireCount = 1;
    public FP m_delayStart;
    public FP m_fireInterval;

    /// <summary>Minimum seconds between two hits on the same actor.</summary>
    public FP m_minTargetImpactDurTime = 5 * FP.EN1;
}

/// <summary>The shape of an area.</summary>
public sealed class SkillShootTestParam : DDataPropertyBase
{
    public SkillShootTestType m_type;
    public SkillShootCenterParam m_centerParam = new();
    public SkillAttackRange m_range = new();
    public SkillAttackRect m_rect = new();
    public SkillAttackDynamicRay m_dynamicRay = new();
}

public sealed class SkillShootCenterParam : DDataPropertyBase
{
    /// <summary>Distance of the shape in front of its point.</summary>
    public FP m_distance;
}

/// <summary>The actors that an area affects.</summary>
public enum SkillDispTargetType
{
    SkillTargetEnemy,

    /// <summary>The other players of the caster's side.</summary>
    SkillTargetMate,
    SkillTargetPetOwner,
    SkillTargetSelf,
    SkillTargetMonsterMate,
}

public enum SkillShootPointLifeType
{
    LifeBindWithSkill,
    LifeSepearte,
}

public enum SkillShootTestType
{
    SHOOTTEST_RADIUS,

    /// <summary>A sector.</summary>
    SHOOTTEST_RANGE,
    SHOOTTEST_RECT,

    /// <summary>A rectangle along a beam.</summary>
    SHOOTTEST_DYNAMIC_RAY,
}
