namespace BattleCore;

/// <summary>What a skill looks like and when it strikes, as the host loads it. Its content comes with the skills.</summary>
public sealed class SkillDispData;
