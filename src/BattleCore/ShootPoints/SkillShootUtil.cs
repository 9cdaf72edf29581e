namespace BattleCore;

/// <summary>Tests of whether and where a shot can go.</summary>
public sealed class SkillShootUtil(BattleContext context)
{
    public BattleContext Context { get; } = context;
}
