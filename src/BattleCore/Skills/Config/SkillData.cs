namespace BattleCore;

/// <summary>A learned skill and its level.</summary>
public readonly record struct SkillData(uint SkillID, int SkillLv);
