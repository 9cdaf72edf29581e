using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that fires bullets: what they hit, how they fly and the effect of their hits.</summary>
public sealed class SkillElemBullet : SkillElemData
{
    public SkillBulletHitLayerMask m_layerMask = new();
    public SkillBulletData m_bulletData = new();
    public SkillImpactData m_impactData = new();
    public SkillBulletTestParam m_bulletTestParam = new();
}

/// <summary>How a bullet tests for hits.</summary>
public sealed class SkillBulletTestParam : DDataPropertyBase
{
    public SkillBulletTestType m_type = SkillBulletTestType.LineRay;
    public FP m_radius = FP.EN1;

    /// <summary>The bullet carries an area that causes damage on its own.</summary>
    public bool m_hasShootPoint;
    public SkillShootTestParam m_shootTestParam = new();
    public SkillShootPointFireCount m_shootFireCount = new();
}

/// <summary>Shape with which a bullet tests for hits along its path: a line or a circle.</summary>
public enum SkillBulletTestType
{
    None,
    LineRay,
    SphereRay,
}
