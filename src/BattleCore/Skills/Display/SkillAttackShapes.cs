using DEditorUIRuntime;

namespace BattleCore;

/// <summary>A circle or a sector.</summary>
public sealed class SkillAttackRange : DDataPropertyBase
{
    public FP m_radiusOut = 3;
    public FP m_angle = 120; // degrees
}

public sealed class SkillAttackRect : DDataPropertyBase
{
    public FP m_length = 2;
    public FP m_width = 2;
}

/// <summary>A rectangle along a ray, with the ray's length.</summary>
public sealed class SkillAttackDynamicRay : DDataPropertyBase
{
    public FP m_width = FP.One;
}
