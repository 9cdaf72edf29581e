namespace BattleCore;

/// <summary>Library skills that a player has learned.</summary>
public sealed record LearnSkillParam(ulong RoleId, List<int> SkillList);

/// <summary>Library skills that a player has learned, with their levels.</summary>
public sealed record LearnSkillsParam(ulong RoleId, List<SkillData> SkillList);
