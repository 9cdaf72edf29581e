using DEditorUIRuntime;

namespace BattleCore;

/// <summary>The bullets that one element of a skill fires: what they hit, how they fly and what their hits do.</summary>
public sealed class SkillElemBullet : SkillElemData
{
    public SkillBulletHitLayerMask m_layerMask = new();
    public SkillBulletData m_bulletData = new();
    public SkillImpactData m_impactData = new();
    public SkillBulletTestParam m_bulletTestParam = new();
}

/// <summary>How a bullet looks for what it hits.</summary>
public sealed class SkillBulletTestParam : DDataPropertyBase
{
    public SkillBulletTestType m_type = SkillBulletTestType.LineRay;
    public FP m_radius = FP.EN1;

    /// <summary>The bullet carries an area that hurts on its own.</summary>
    public bool m_hasShootPoint;
    public SkillShootTestParam m_shootTestParam = new();
    public SkillShootPointFireCount m_shootFireCount = new();
}

public enum SkillBulletTestType
{
    None,
    LineRay,
    SphereRay,
}
