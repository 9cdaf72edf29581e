/*
 * Copies battle parameters between the simulation's objects and the server's records, with one
 * FromCs and one ToCs method for each kind of battle. The methods keep no state and fill an object
 * supplied by the caller. Ratios travel as raw fixed-point numbers, and lists go through the
 * shared Read and Write helpers. Each pair must cover the same fields, or a value would be lost on
 * the way back.
 */
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Converts the parameters of battles on the world map and in the towers.</summary>
public static partial class BattleHelper
{
    public static void EscortBattleParamFromCs(EscortBattleParam param, CSBattleLevelJiangHuBiaoData record)
    {
        // Only the ID and level of a skill are in the record; CreateSkill builds the simulation's
        // entry from those two.
        Read(record.SkillList, param.SkillList, static skill => CreateSkill(skill.SkillID, skill.SkillLevel));
        // The constructor takes the raw value that the counterpart reads from RawValue, so no
        // rounding occurs. Assigning the number directly would instead treat it as a whole number,
        // as BattleAttrUtil does for int fields.
        param.AtkAddRatio = new(record.AtkAddRatio);
        param.HPAddRatio = new(record.HPAddRatio);
        param.ReduceDamageRatio = new(record.ReduceDamageRatio);
        Read(record.CompensateBuffList, param.escortBuffParams, static buff =>
            new EscortBuffParam { RoleID = buff.RoleID, CompensateBuffID = buff.CompensateBuffID });
    }

    public static void EscortBattleParamToCs(EscortBattleParam param, CSBattleLevelJiangHuBiaoData record)
    {
        // The limit passed to Write belongs to this record type; the other battles have their own
        // SkillListMax, so the constants shouldn't be interchanged when copying this code.
        Write(param.SkillList, record.SkillList, CSBattleLevelJiangHuBiaoData.SkillListMax, static (skill, to) =>
            (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));
        record.AtkAddRatio = param.AtkAddRatio.RawValue;
        record.HPAddRatio = param.HPAddRatio.RawValue;
        record.ReduceDamageRatio = param.ReduceDamageRatio.RawValue;
        Write(param.escortBuffParams, record.CompensateBuffList, CSBattleLevelJiangHuBiaoData.CompensateBuffListMax, static (buff, to) =>
            (to.RoleID, to.CompensateBuffID) = (buff.RoleID, buff.CompensateBuffID));
    }

    public static void JianghuBossBattleParamFromCs(JianghuBossParam param, CSBattleJiangHuBossData record)
    {
        // These three are raw fixed-point values as well, although they are called rates here.
        param.DamageRate = new(record.DamageRate);
        param.DamageReduceRate = new(record.DamageReduceRate);
        param.HpRate = new(record.HpRate);
        Read(record.SkillList, param.SkillList, static skill => CreateSkill(skill.SkillID, skill.SkillLevel));
    }

    public static void JianghuBossBattleParamToCs(JianghuBossParam param, CSBattleJiangHuBossData record)
    {
        record.DamageRate = param.DamageRate.RawValue;
        record.DamageReduceRate = param.DamageReduceRate.RawValue;
        record.HpRate = param.HpRate.RawValue;
        // SkillID is cast to the record's unsigned type, while the level needs no cast.
        Write(param.SkillList, record.SkillList, CSBattleJiangHuBossData.SkillListMax, static (skill, to) =>
            (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));
    }

    public static void ElementTowerBattleParamFromCs(ElementTowerParam param, CSBattleElementTowerData record)
    {
        param.LevelID = record.LevelID;
        param.FloorID = record.FloorID;
        // The level and floor are plain numbers copied unchanged; only the skills need converting.
        Read(record.SkillList, param.SkillList, static skill => CreateSkill(skill.SkillID, skill.SkillLevel));
    }

    public static void ElementTowerBattleParamToCs(ElementTowerParam param, CSBattleElementTowerData record)
    {
        record.LevelID = param.LevelID;
        record.FloorID = param.FloorID;
        Write(param.SkillList, record.SkillList, CSBattleElementTowerData.SkillListMax, static (skill, to) =>
            (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));
    }

    /// <summary>
    /// This battle's parameters consist of ratios alone, so there is no list to convert.
    /// </summary>
    public static void JiangHuTaskParamFromCs(JianghuTaskParam param, CSBattleJHTaskLevelData record)
    {
        param.AtkAddRatio = new(record.AtkAddRatio);
        param.HPAddRatio = new(record.HPAddRatio);
        param.ReduceDamageRatio = new(record.ReduceDamageRatio);
    }

    public static void JiangHuTaskParamToCs(JianghuTaskParam param, CSBattleJHTaskLevelData record)
    {
        // Writes the raw values, which the constructors in JiangHuTaskParamFromCs take back bit
        // for bit.
        record.AtkAddRatio = param.AtkAddRatio.RawValue;
        record.HPAddRatio = param.HPAddRatio.RawValue;
        record.ReduceDamageRatio = param.ReduceDamageRatio.RawValue;
    }
}
