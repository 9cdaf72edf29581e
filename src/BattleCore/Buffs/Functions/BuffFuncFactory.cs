namespace BattleCore;

/// <summary>Creates the functions of buffs.</summary>
public static class BuffFuncFactory
{
    /// <summary>Creates the function; null for a buff without one.</summary>
    public static BuffBaseFunc? CreateFunc(BuffFuncType funcType) => funcType switch
    {
        BuffFuncType.FuncTargetHpBelowAddAtkPercent => new BuffTargetHpBelowAddAtkPercentFunc(),
        BuffFuncType.FuncHittdAddBuff => new BuffHittedAddBuffFunc(),
        BuffFuncType.FuncHpBelowTriggeAddBuff => new BuffHpBelowTriggeAddBuffFunc(),
        BuffFuncType.FuncDecMonsterBulletSpeed => new BuffDecMonsterBulletFunc(),
        BuffFuncType.FuncKeepNoDeath => new BuffKeepNoDeathFunc(),
        BuffFuncType.FuncShieldDamage => new BuffShieldDamageFunc(),
        BuffFuncType.FuncMissAntiJury => new BuffMissAntiJuryFunc(),
        BuffFuncType.FuncTargetHpBelowAddCript => new BuffTargetHpBelowAddCriptFunc(),
        BuffFuncType.FuncIdleAddBuf => new BuffIdleAddBuff(),
        BuffFuncType.FuncMpRangeActiveBuff => new BuffMpRangeActiveBuffFunc(),
        BuffFuncType.FuncAddBianShenNum => new BuffAddBianShenNumFunc(),
        BuffFuncType.BuffUseSkillAddMpFunc => new BuffUseSkillAddMpFunc(),
        BuffFuncType.BuffFuncSkillAttrAdd => new BuffFuncSkillAttrAdd(),
        BuffFuncType.BuffFuncSkillReplace => new BuffFuncSkillReplace(),
        BuffFuncType.BuffFuncSkillAdditional => new BuffFuncSkillAdditional(),
        BuffFuncType.BuffFuncKillEnemyAddBuff => new BuffFuncKillEnemyAddBuff(),
        BuffFuncType.FuncWindEffectBuff => new BuffWindEffectFunc(),
        BuffFuncType.FuncPlayWuXueReplaceSkill => new BuffFuncPlayWuXueReplaceSkill(),
        BuffFuncType.FuncAddNoDieNumAndEffectID => new BuffFuncAddNoDieNumAndEffectID(),
        BuffFuncType.FuncCountMoveDistance => new BuffFuncCountMoveDistance(),
        _ => null,
    };
}
