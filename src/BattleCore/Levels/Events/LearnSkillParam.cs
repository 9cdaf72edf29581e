namespace BattleCore;

/// <summary>Library skills that a player has just learned.</summary>
public sealed record LearnSkillParam(ulong RoleId, List<int> SkillList);

/// <summary>Library skills that a player has just learned, each at its level.</summary>
public sealed record LearnSkillsParam(ulong RoleId, List<SkillData> SkillList);
