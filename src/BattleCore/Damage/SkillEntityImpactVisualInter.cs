namespace BattleCore;

/// <summary>Tells the view of every hit on its actor: who dealt it, what it did, how, and out of which skill.</summary>
public sealed class SkillEntityImpactVisualInter
{
    public Action<uint, DamageInfo, SkillImpactData, SkillImpactSource?>? OnSkillImpact;
}

/// <summary>Goes to a new view, which sets its callback in it.</summary>
public sealed record EntityBindSkillImpactParam(SkillEntityImpactVisualInter visualInter);
