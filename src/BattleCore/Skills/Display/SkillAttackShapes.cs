using DEditorUIRuntime;

namespace BattleCore;

/// <summary>A circle, or a part of one.</summary>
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

/// <summary>A rectangle as long as the ray that it lies on.</summary>
public sealed class SkillAttackDynamicRay : DDataPropertyBase
{
    public FP m_width = FP.One;
}
