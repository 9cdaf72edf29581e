namespace BattleCore;

/// <summary>A cast of an active skill: whether it is a special move, and the position at which the caster aims first, if any.</summary>
public readonly record struct UseActiveSkillEventParam(bool isZhaoShi, bool haveDest, TSVector destPos);
