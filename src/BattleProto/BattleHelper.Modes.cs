/*
 * Moves the settings of the game modes between StartLevelParam and the server's records, in both
 * directions. A mode that isn't played is a null parameter object on one side and a Has flag of 0
 * on the other. ModesFromCs creates an object for each flagged mode and lets that mode's FromCs
 * method fill it, while ModesToCs runs the ToCs methods through WriteIfPresent and stores the
 * flags it returns. An enter-level push is first copied into a temporary record, so both messages
 * share one reading path. A new mode needs a line in both methods and a pair of converters.
 */
using System.Reflection;
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Converts the parameters of the game modes.</summary>
public static partial class BattleHelper
{
    /// <summary>Fields that an enter-level push and a battle's record have in common, matched by name.</summary>
    private static readonly (FieldInfo Push, FieldInfo Record)[] s_sharedFields =
    [
        .. from push in typeof(CSNotifyEnterLevel).GetFields()
           let record = typeof(CSBattleLevelStartParam).GetField(push.Name)
           where record?.FieldType == push.FieldType
           select (push, record),
    ];

    /// <summary>
    /// Copies the shared fields by reflection and then reads the copy like any record. Only public
    /// fields that agree in name and exact type take part; the record keeps its constructor's value
    /// for others, so renaming a field in one class drops its data without an error. Objects and
    /// lists aren't cloned: the temporary record refers to the push's own.
    /// </summary>
    public static void ModesFromCs(StartLevelParam param, CSNotifyEnterLevel push)
    {
        var record = new CSBattleLevelStartParam();
        foreach (var field in s_sharedFields)
            field.Record.SetValue(record, field.Push.GetValue(push));

        // The type of the second argument selects the overload for records, so this is no
        // recursion.
        ModesFromCs(param, record);
    }

    /// <summary>Reads the parameters of the modes that the record contains.</summary>
    public static void ModesFromCs(StartLevelParam param, CSBattleLevelStartParam record)
    {
        // For each mode, the new object is stored in param first and then filled. With a flag of 0
        // the property stays as it was, normally null, which ModesToCs turns back into 0. Any flag
        // but 0 counts as set, though WriteIfPresent only returns 1.
        if (record.HasWuJing != 0)
            WuJingParamFromCs(param.m_WuJingParam = new(), record.WuJingData);

        if (record.HasWorldBoss != 0)
            WorldBossParamFromCs(param.m_worldBossParam = new(), record.WorldBossData);

        if (record.HasWuGuan != 0)
            WuGuanZhengBaParamFromCs(param.m_wuGuanZhengBaParam = new(), record.WuGuanData);

        if (record.HasMysticalGrotto != 0)
            MysticalGrottoParamFromCs(param.m_mysticalGrottoCsParam = new(), record.MysticalGrottoData);

        if (record.HasGodTree != 0)
            GodTreeParamFromCs(param.m_godTreeParam = new(), record.GodTreeData);

        if (record.HasRoyalBattle != 0)
            RoyalBattleParamFromCs(param.m_royalBattleParam = new(), record.RoyalBattleData);

        // The two sides name this mode differently. ModesToCs has to keep the same pairing, or the
        // data won't survive a round trip.
        if (record.HasJiangHuBiao != 0)
            EscortBattleParamFromCs(param.m_ecortBattleParam = new(), record.JiangHuBiaoData);

        if (record.HasJiangHuBoss != 0)
            JianghuBossBattleParamFromCs(param.m_jianghuBossParam = new(), record.JiangHuBossData);

        if (record.HasElementTowerData != 0)
            ElementTowerBattleParamFromCs(param.m_elementTowerParam = new(), record.ElementTowerData);

        if (record.HasJHTaskLevelData != 0)
            JiangHuTaskParamFromCs(param.m_jianghuTaskParam = new(), record.JHTaskLevelData);
    }

    /// <param name="record">A new one.</param>
    public static void ModesToCs(StartLevelParam param, CSBattleLevelStartParam record)
    {
        // The record should be new because a missing mode only gets its flag set to 0; its data
        // block isn't cleared. If only m_godTreeParam is set, HasGodTree becomes 1 and the nine
        // other flags 0.
        record.HasWuJing = WriteIfPresent(param.m_WuJingParam, record.WuJingData, WuJingParamToCs);
        record.HasWorldBoss = WriteIfPresent(param.m_worldBossParam, record.WorldBossData, WorldBossParamToCs);
        record.HasWuGuan = WriteIfPresent(param.m_wuGuanZhengBaParam, record.WuGuanData, WuGuanZhengBaParamToCs);
        record.HasMysticalGrotto = WriteIfPresent(param.m_mysticalGrottoCsParam, record.MysticalGrottoData, MysticalGrottoParamToCs);
        record.HasGodTree = WriteIfPresent(param.m_godTreeParam, record.GodTreeData, GodTreeParamToCs);
        record.HasRoyalBattle = WriteIfPresent(param.m_royalBattleParam, record.RoyalBattleData, RoyalBattleParamToCs);
        record.HasJiangHuBiao = WriteIfPresent(param.m_ecortBattleParam, record.JiangHuBiaoData, EscortBattleParamToCs);
        record.HasJiangHuBoss = WriteIfPresent(param.m_jianghuBossParam, record.JiangHuBossData, JianghuBossBattleParamToCs);
        record.HasElementTowerData = WriteIfPresent(param.m_elementTowerParam, record.ElementTowerData, ElementTowerBattleParamToCs);
        record.HasJHTaskLevelData = WriteIfPresent(param.m_jianghuTaskParam, record.JHTaskLevelData, JiangHuTaskParamToCs);
    }

    public static void WuJingParamFromCs(WuJingParam param, CSBattleLevelWuJingData record)
    {
        param.BeginWave = record.BeginWave;
        param.ReRandomSkillCount = record.WJReRandSkillNum;
        // The cast keeps values from 0 to 255 intact; the way back in WuJingParamToCs needs none.
        param.IsJumpWave = (byte)record.IsJumpWave;
        param.RecordWave = record.RecordWave;
    }

    public static void WuJingParamToCs(WuJingParam param, CSBattleLevelWuJingData record)
    {
        record.BeginWave = param.BeginWave;
        record.WJReRandSkillNum = param.ReRandomSkillCount;
        record.IsJumpWave = param.IsJumpWave;
        record.RecordWave = param.RecordWave;
    }

    public static void WorldBossParamFromCs(WorldBossParam param, CSBattleLevelWorldBossData record)
    {
        param.HpMaxRecordCnt = record.HpMaxRecordCnt;
        param.HP = record.HP;
        param.MaxHpMaxRecordCnt = record.MaxHpMaxRecordCnt;
        param.MaxHP = record.MaxHP;
        param.Damage = record.Damage;
        param.DamageReduce = record.DamageReduce;
        param.BattleTime = record.BattleTime;
        param.WorldBossBuyReRandSkillCnt = record.WorldBossBuyReRandSkillCnt;
        param.WorldBossStartSkillCnt = record.WorldBossStartSkillCnt;
        // Read appends without clearing, so param must be new: reading a record of two skills
        // twice would leave four in the list. The plain values above would just be overwritten.
        Read(record.SkillList, param.WorldBossSkillList, static skill => CreateSkill(skill.SkillID, skill.Level));
    }

    public static void WorldBossParamToCs(WorldBossParam param, CSBattleLevelWorldBossData record)
    {
        record.HpMaxRecordCnt = param.HpMaxRecordCnt;
        record.HP = param.HP;
        record.MaxHpMaxRecordCnt = param.MaxHpMaxRecordCnt;
        record.MaxHP = param.MaxHP;
        record.Damage = param.Damage;
        record.DamageReduce = param.DamageReduce;
        record.BattleTime = param.BattleTime;
        record.WorldBossBuyReRandSkillCnt = param.WorldBossBuyReRandSkillCnt;
        record.WorldBossStartSkillCnt = param.WorldBossStartSkillCnt;
        // Write empties the record's list first, then adds an entry for each skill and lets the
        // lambda fill it. Beyond SkillListMax, the first skills are kept and the excess is logged.
        Write(param.WorldBossSkillList, record.SkillList, CSBattleLevelWorldBossData.SkillListMax, static (skill, to) =>
            (to.SkillID, to.Level) = (skill.SkillID, skill.SkillLv));
    }

    public static void MysticalGrottoParamFromCs(MysticalGrottoCsParam param, CSBattleLevelMysticalGrottoData record)
    {
        param.Tier = record.Tier;
        param.FightRatioID = record.FightRatioID;
        param.WeaponLevel = record.WeaponLevel;
        Read(record.BuffList, param.BuffList, static id => id);
        Read(record.SkillList, param.SkillList, static skill => CreateSkill(skill.SkillID, skill.Level));
    }

    public static void MysticalGrottoParamToCs(MysticalGrottoCsParam param, CSBattleLevelMysticalGrottoData record)
    {
        record.Tier = param.Tier;
        record.FightRatioID = param.FightRatioID;
        record.WeaponLevel = param.WeaponLevel;
        // Buffs are bare IDs, so the overload without a converter copies them. Skills need one,
        // because the classes name the level differently.
        Write(param.BuffList, record.BuffList, CSBattleLevelMysticalGrottoData.BuffListMax);
        Write(param.SkillList, record.SkillList, CSBattleLevelMysticalGrottoData.SkillListMax, static (skill, to) =>
            (to.SkillID, to.Level) = (skill.SkillID, skill.SkillLv));
    }

    public static void GodTreeParamFromCs(GodTreeParam param, CSBattleGodTreeData record)
    {
        // The ratios travel as floats and become FP here, so a round trip is only as exact as
        // FromFloat and AsFloat. MP in a player's run data travels as FP's raw value instead.
        param.AtkRatio = FP.FromFloat(record.AtkRatio);
        param.HPRatio = FP.FromFloat(record.HPRatio);
        param.ReduceDamageRatio = FP.FromFloat(record.ReduceDamageRatio);
        param.ShenJiLibraryID = record.ShenJiLibraryID;
        param.PlanID = record.PlanID;
    }

    public static void GodTreeParamToCs(GodTreeParam param, CSBattleGodTreeData record)
    {
        record.AtkRatio = param.AtkRatio.AsFloat();
        record.HPRatio = param.HPRatio.AsFloat();
        record.ReduceDamageRatio = param.ReduceDamageRatio.AsFloat();
        record.ShenJiLibraryID = param.ShenJiLibraryID;
        record.PlanID = param.PlanID;
    }

    /// <summary>Writes the mode's parameters if there are any. Returns the record's flag: 1 or 0.</summary>
    private static byte WriteIfPresent<TParam, TRecord>(TParam? param, TRecord record, Action<TParam, TRecord> write) where TParam : class
    {
        // The caller has already evaluated record, so it gets the mode's block even if nothing is
        // written to it.
        if (param is null)
            return 0;

        write(param, record);
        return 1;
    }
}
