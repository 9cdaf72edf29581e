namespace BattleCore;

/// <summary>
/// What a buff does beyond attributes and beats, with the meaning of its parameters in their order. Shares and chances are in
/// ten-thousandths, times in seconds.
/// </summary>
public enum BuffFuncType
{
    FuncNone = 0,
    FuncTargetHpBelowAddAtkPercent = 1, // share of the target's HP, chance, share of the attack to add, attack to add
    FuncHittdAddBuff = 2, // buff
    FuncHpBelowTriggeAddBuff = 3, // share of the HP, time between, buff
    FuncDecMonsterBulletSpeed = 4, // share of the speed
    FuncKeepNoDeath = 5,
    FuncShieldDamage = 6,
    FuncMissAntiJury = 7, // share of the attack, damage to add, time between
    FuncTargetHpBelowAddCript = 8, // share of the target's HP
    FuncIdleAddBuf = 9, // time between, buff
    FuncMpRangeActiveBuff = 10, // share of the MP from, to, buff
    FuncAddBianShenNum = 11, // moves for a use, uses, kind of transformation (0: any), uses at most
    BuffUseSkillAddMpFunc = 12, // MP
    BuffFuncSkillAttrAdd = 13, // ID of BuffFuncSkillAttrConfig
    BuffFuncSkillReplace = 14, // SkillType; for an active skill: its id, the new one; for a learned one: library id, level, new skill
    BuffFuncSkillAdditional = 15, // skill, the one it brings along
    BuffFuncKillEnemyAddBuff = 16, // monsters, buff to add, buff to remove
    FuncWindEffectBuff = 17, // forward, left, back, right: 1 to 4; speed in hundredths
    FuncPlayWuXueReplaceSkill = 18, // moves, skill, the one that takes its place
    FuncAddNoDieNumAndEffectID = 19, // invincible deaths, EffectID of SkillEffectFuncConfg for each that is used
    FuncCountMoveDistance = 20, // distance, time at rest until it shrinks, stacks
}
