namespace BattleCore;

public readonly record struct UseActiveSkillEventParam(bool isZhaoShi, bool haveDest, TSVector destPos);
