namespace BattleCore;

/// <summary>Callback with which the view follows the hits on its actor: caster, damage, effects, and the skill or buff.</summary>
public sealed class SkillEntityImpactVisualInter
{
    public Action<uint, DamageInfo, SkillImpactData, SkillImpactSource?>? OnSkillImpact;
}

/// <summary>Passed to a new view, which sets the callback.</summary>
public sealed record EntityBindSkillImpactParam(SkillEntityImpactVisualInter visualInter);
