namespace BattleCore;

/// <summary>
/// The types of buff functions, with the meaning of their parameters in order. Fractions and probabilities are in
/// ten-thousandths, times in seconds.
/// </summary>
public enum BuffFuncType
{
    FuncNone = 0,
    FuncTargetHpBelowAddAtkPercent = 1, // fraction of the target's HP, probability, fraction of the attack to add, attack to add
    FuncHittdAddBuff = 2, // buff
    FuncHpBelowTriggeAddBuff = 3, // fraction of the HP, interval, buff
    FuncDecMonsterBulletSpeed = 4, // fraction of the speed
    FuncKeepNoDeath = 5,
    FuncShieldDamage = 6,
    FuncMissAntiJury = 7, // fraction of the attack, damage to add, interval
    FuncTargetHpBelowAddCript = 8, // fraction of the target's HP
    FuncIdleAddBuf = 9, // interval, buff
    FuncMpRangeActiveBuff = 10, // fraction of the MP from, to, buff
    FuncAddBianShenNum = 11, // special moves needed, uses added, type of transformation (0: any), maximum number of added uses
    BuffUseSkillAddMpFunc = 12, // MP
    BuffFuncSkillAttrAdd = 13, // ID of BuffFuncSkillAttrConfig
    BuffFuncSkillReplace = 14, // SkillType; for an active skill: its id, new skill; for a learned one: library id, level, new skill
    BuffFuncSkillAdditional = 15, // skill, additional skill
    BuffFuncKillEnemyAddBuff = 16, // number of kills, buff to add, buff to remove
    FuncWindEffectBuff = 17, // direction (1 to 4: forward, left, back, right), speed in hundredths
    FuncPlayWuXueReplaceSkill = 18, // special moves needed, skill, replacement
    FuncAddNoDieNumAndEffectID = 19, // number of deaths to prevent, EffectID in SkillEffectFuncConfg, applied whenever one was prevented
    FuncCountMoveDistance = 20, // sum of the squared steps, time without moving until a stack is lost, stacks
}
