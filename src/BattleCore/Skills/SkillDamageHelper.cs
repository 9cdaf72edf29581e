namespace BattleCore;

/// <summary>The battle's damage formulas.</summary>
public sealed class SkillDamageHelper(BattleContext context)
{
    public BattleContext Context { get; } = context;
}
