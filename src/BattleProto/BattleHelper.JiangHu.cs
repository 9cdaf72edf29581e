using BattleCore;
using net;

namespace Q9Game;

/// <summary>Battles on the world map, and those of the towers.</summary>
public static partial class BattleHelper
{
    public static void EscortBattleParamFromCs(EscortBattleParam param, CSBattleLevelJiangHuBiaoData record)
    {
        Read(record.SkillList, record.SkillListCnt, param.SkillList, static skill => Skill(skill.SkillID, skill.SkillLevel));
        (param.AtkAddRatio, param.HPAddRatio, param.ReduceDamageRatio) = (new(record.AtkAddRatio), new(record.HPAddRatio), new(record.ReduceDamageRatio));
        Read(record.CompensateBuffList, record.CompensateBuffCnt, param.escortBuffParams, static buff =>
            new EscortBuffParam { RoleID = buff.RoleID, CompensateBuffID = buff.CompensateBuffID });
    }

    public static void EscortBattleParamToCs(EscortBattleParam param, CSBattleLevelJiangHuBiaoData record)
    {
        record.SkillListCnt = Write(param.SkillList, record.SkillList, static (skill, to) =>
            (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));
        (record.AtkAddRatio, record.HPAddRatio) = (param.AtkAddRatio.RawValue, param.HPAddRatio.RawValue);
        record.ReduceDamageRatio = param.ReduceDamageRatio.RawValue;
        record.CompensateBuffCnt = Write(param.escortBuffParams, record.CompensateBuffList, static (buff, to) =>
            (to.RoleID, to.CompensateBuffID) = (buff.RoleID, buff.CompensateBuffID));
    }

    public static void JianghuBossBattleParamFromCs(JianghuBossParam param, CSBattleJiangHuBossData record)
    {
        (param.DamageRate, param.DamageReduceRate, param.HpRate) = (new(record.DamageRate), new(record.DamageReduceRate), new(record.HpRate));
        Read(record.SkillList, record.SkillCnt, param.SkillList, static skill => Skill(skill.SkillID, skill.SkillLevel));
    }

    public static void JianghuBossBattleParamToCs(JianghuBossParam param, CSBattleJiangHuBossData record)
    {
        (record.DamageRate, record.DamageReduceRate, record.HpRate) = (param.DamageRate.RawValue, param.DamageReduceRate.RawValue, param.HpRate.RawValue);
        record.SkillCnt = Write(param.SkillList, record.SkillList, static (skill, to) => (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));
    }

    public static void ElementTowerBattleParamFromCs(ElementTowerParam param, CSBattleElementTowerData record)
    {
        (param.LevelID, param.FloorID) = (record.LevelID, record.FloorID);
        Read(record.SkillList, record.SkillCnt, param.SkillList, static skill => Skill(skill.SkillID, skill.SkillLevel));
    }

    public static void ElementTowerBattleParamToCs(ElementTowerParam param, CSBattleElementTowerData record)
    {
        (record.LevelID, record.FloorID) = (param.LevelID, param.FloorID);
        record.SkillCnt = Write(param.SkillList, record.SkillList, static (skill, to) => (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));
    }

    public static void JiangHuTaskParamFromCs(JianghuTaskParam param, CSBattleJHTaskLevelData record) =>
        (param.AtkAddRatio, param.HPAddRatio, param.ReduceDamageRatio) = (new(record.AtkAddRatio), new(record.HPAddRatio), new(record.ReduceDamageRatio));

    public static void JiangHuTaskParamToCs(JianghuTaskParam param, CSBattleJHTaskLevelData record)
    {
        (record.AtkAddRatio, record.HPAddRatio) = (param.AtkAddRatio.RawValue, param.HPAddRatio.RawValue);
        record.ReduceDamageRatio = param.ReduceDamageRatio.RawValue;
    }
}
