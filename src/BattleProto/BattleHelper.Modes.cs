using System.Reflection;
using BattleCore;
using net;

namespace Q9Game;

/// <summary>What the server says of a game mode's battle.</summary>
public static partial class BattleHelper
{
    /// <summary>What an enter-level push and a battle's record call by the same names.</summary>
    private static readonly (FieldInfo Push, FieldInfo Record)[] s_sharedFields =
    [
        .. from push in typeof(CSNotifyEnterLevel).GetFields()
           let record = typeof(CSBattleLevelStartParam).GetField(push.Name)
           where record?.FieldType == push.FieldType
           select (push, record),
    ];

    public static void ModesFromCs(StartLevelParam param, CSNotifyEnterLevel push)
    {
        var record = new CSBattleLevelStartParam();
        foreach (var field in s_sharedFields) field.Record.SetValue(record, field.Push.GetValue(push));
        ModesFromCs(param, record);
    }

    /// <summary>Reads the modes that the record has.</summary>
    public static void ModesFromCs(StartLevelParam param, CSBattleLevelStartParam record)
    {
        if (record.HasWuJing != 0) WuJingParamFromCs(param.m_WuJingParam = new(), record.WuJingData);
        if (record.HasWorldBoss != 0) WorldBossParamFromCs(param.m_worldBossParam = new(), record.WorldBossData);
        if (record.HasWuGuan != 0) WuGuanZhengBaParamFromCs(param.m_wuGuanZhengBaParam = new(), record.WuGuanData);
        if (record.HasMysticalGrotto != 0) MysticalGrottoParamFromCs(param.m_mysticalGrottoCsParam = new(), record.MysticalGrottoData);
        if (record.HasGodTree != 0) GodTreeParamFromCs(param.m_godTreeParam = new(), record.GodTreeData);
        if (record.HasRoyalBattle != 0) RoyalBattleParamFromCs(param.m_royalBattleParam = new(), record.RoyalBattleData);
        if (record.HasJiangHuBiao != 0) EscortBattleParamFromCs(param.m_ecortBattleParam = new(), record.JiangHuBiaoData);
        if (record.HasJiangHuBoss != 0) JianghuBossBattleParamFromCs(param.m_jianghuBossParam = new(), record.JiangHuBossData);
        if (record.HasElementTowerData != 0) ElementTowerBattleParamFromCs(param.m_elementTowerParam = new(), record.ElementTowerData);
        if (record.HasJHTaskLevelData != 0) JiangHuTaskParamFromCs(param.m_jianghuTaskParam = new(), record.JHTaskLevelData);
    }

    /// <param name="record">A new one.</param>
    public static void ModesToCs(StartLevelParam param, CSBattleLevelStartParam record)
    {
        record.HasWuJing = Put(param.m_WuJingParam, record.WuJingData, WuJingParamToCs);
        record.HasWorldBoss = Put(param.m_worldBossParam, record.WorldBossData, WorldBossParamToCs);
        record.HasWuGuan = Put(param.m_wuGuanZhengBaParam, record.WuGuanData, WuGuanZhengBaParamToCs);
        record.HasMysticalGrotto = Put(param.m_mysticalGrottoCsParam, record.MysticalGrottoData, MysticalGrottoParamToCs);
        record.HasGodTree = Put(param.m_godTreeParam, record.GodTreeData, GodTreeParamToCs);
        record.HasRoyalBattle = Put(param.m_royalBattleParam, record.RoyalBattleData, RoyalBattleParamToCs);
        record.HasJiangHuBiao = Put(param.m_ecortBattleParam, record.JiangHuBiaoData, EscortBattleParamToCs);
        record.HasJiangHuBoss = Put(param.m_jianghuBossParam, record.JiangHuBossData, JianghuBossBattleParamToCs);
        record.HasElementTowerData = Put(param.m_elementTowerParam, record.ElementTowerData, ElementTowerBattleParamToCs);
        record.HasJHTaskLevelData = Put(param.m_jianghuTaskParam, record.JHTaskLevelData, JiangHuTaskParamToCs);
    }

    public static void WuJingParamFromCs(WuJingParam param, CSBattleLevelWuJingData record) =>
        (param.BeginWave, param.ReRandomSkillCount, param.IsJumpWave, param.RecordWave) =
            (record.BeginWave, record.WJReRandSkillNum, (byte)record.IsJumpWave, record.RecordWave);

    public static void WuJingParamToCs(WuJingParam param, CSBattleLevelWuJingData record) =>
        (record.BeginWave, record.WJReRandSkillNum, record.IsJumpWave, record.RecordWave) =
            (param.BeginWave, param.ReRandomSkillCount, param.IsJumpWave, param.RecordWave);

    public static void WorldBossParamFromCs(WorldBossParam param, CSBattleLevelWorldBossData record)
    {
        (param.HpMaxRecordCnt, param.HP, param.MaxHpMaxRecordCnt, param.MaxHP) = (record.HpMaxRecordCnt, record.HP, record.MaxHpMaxRecordCnt, record.MaxHP);
        (param.Damage, param.DamageReduce, param.BattleTime) = (record.Damage, record.DamageReduce, record.BattleTime);
        (param.WorldBossBuyReRandSkillCnt, param.WorldBossStartSkillCnt) = (record.WorldBossBuyReRandSkillCnt, record.WorldBossStartSkillCnt);
        Read(record.SkillList, record.SkillCount, param.WorldBossSkillList, static skill => Skill(skill.SkillID, skill.Level));
    }

    public static void WorldBossParamToCs(WorldBossParam param, CSBattleLevelWorldBossData record)
    {
        (record.HpMaxRecordCnt, record.HP, record.MaxHpMaxRecordCnt, record.MaxHP) = (param.HpMaxRecordCnt, param.HP, param.MaxHpMaxRecordCnt, param.MaxHP);
        (record.Damage, record.DamageReduce, record.BattleTime) = (param.Damage, param.DamageReduce, param.BattleTime);
        (record.WorldBossBuyReRandSkillCnt, record.WorldBossStartSkillCnt) = (param.WorldBossBuyReRandSkillCnt, param.WorldBossStartSkillCnt);
        record.SkillCount = Write(param.WorldBossSkillList, record.SkillList, static (skill, to) => (to.SkillID, to.Level) = (skill.SkillID, skill.SkillLv));
    }

    public static void MysticalGrottoParamFromCs(MysticalGrottoCsParam param, CSBattleLevelMysticalGrottoData record)
    {
        (param.Tier, param.FightRatioID, param.WeaponLevel) = (record.Tier, record.FightRatioID, record.WeaponLevel);
        Read(record.BuffList, record.BuffCnt, param.BuffList, static id => id);
        Read(record.SkillList, record.SkillCnt, param.SkillList, static skill => Skill(skill.SkillID, skill.Level));
    }

    public static void MysticalGrottoParamToCs(MysticalGrottoCsParam param, CSBattleLevelMysticalGrottoData record)
    {
        (record.Tier, record.FightRatioID, record.WeaponLevel) = (param.Tier, param.FightRatioID, param.WeaponLevel);
        record.BuffCnt = (uint)Write(param.BuffList, record.BuffList);
        record.SkillCnt = (uint)Write(param.SkillList, record.SkillList, static (skill, to) => (to.SkillID, to.Level) = (skill.SkillID, skill.SkillLv));
    }

    public static void GodTreeParamFromCs(GodTreeParam param, CSBattleGodTreeData record)
    {
        (param.AtkRatio, param.HPRatio) = (FP.FromFloat(record.AtkRatio), FP.FromFloat(record.HPRatio));
        (param.ReduceDamageRatio, param.ShenJiLibraryID, param.PlanID) = (FP.FromFloat(record.ReduceDamageRatio), record.ShenJiLibraryID, record.PlanID);
    }

    public static void GodTreeParamToCs(GodTreeParam param, CSBattleGodTreeData record)
    {
        (record.AtkRatio, record.HPRatio) = (param.AtkRatio.AsFloat(), param.HPRatio.AsFloat());
        (record.ReduceDamageRatio, record.ShenJiLibraryID, record.PlanID) = (param.ReduceDamageRatio.AsFloat(), param.ShenJiLibraryID, param.PlanID);
    }

    private static byte Put<TParam, TRecord>(TParam? param, TRecord record, Action<TParam, TRecord> write) where TParam : class
    {
        if (param is null) return 0;
        write(param, record);
        return 1;
    }
}
