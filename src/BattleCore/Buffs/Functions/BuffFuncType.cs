namespace BattleCore;

public enum BuffFuncType
{
    FuncNone = 0,
    FuncTargetHpBelowAddAtkPercent = 1,
    FuncHittdAddBuff = 2,
    FuncHpBelowTriggeAddBuff = 3,
    FuncDecMonsterBulletSpeed = 4,
    FuncKeepNoDeath = 5,
    FuncShieldDamage = 6,
    FuncMissAntiJury = 7,
    FuncTargetHpBelowAddCript = 8,
    FuncIdleAddBuf = 9,
    FuncMpRangeActiveBuff = 10,
    FuncAddBianShenNum = 11,
    BuffUseSkillAddMpFunc = 12,
    BuffFuncSkillAttrAdd = 13,
    BuffFuncSkillReplace = 14,
    BuffFuncSkillAdditional = 15,
    BuffFuncKillEnemyAddBuff = 16,
    FuncWindEffectBuff = 17,
    FuncPlayWuXueReplaceSkill = 18,
    FuncAddNoDieNumAndEffectID = 19,
    FuncCountMoveDistance = 20,
}
