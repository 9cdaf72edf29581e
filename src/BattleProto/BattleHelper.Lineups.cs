/*
 * Converts the rival's lineup, ratios and appearance between simulation parameters and server
 * records. Both kinds of battle send the lineup as slot, slot type and ID, but they encode ratios
 * differently: one as floats, the other as raw fixed-point numbers. The royal battle also carries
 * the rival's totals, buffs and appearance, the last through ShowDataFromCs and ShowDataToCs.
 * Reading and writing must stay symmetrical, field by field.
 */
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Converts the parameters of battles against another player's lineup.</summary>
public static partial class BattleHelper
{
    public static void WuGuanZhengBaParamFromCs(WuGuanZhengBaParam param, CSBattleLevelWuGuanData record)
    {
        param.RivalRoleID = record.RivalRoleID;
        Read(record.BattleList, param.BattleUnitList, static unit =>
            new BattleUnitEntry { SlotID = unit.SlotID, SlotType = unit.SlotType, ID = unit.ID });
        // This record stores its ratios as floats, so they need FromFloat; the raw constructor
        // used for the royal battle would misread them.
        param.AtkAddRatio = FP.FromFloat(record.AtkAddRatio);
        param.HPAddRatio = FP.FromFloat(record.HPAddRatio);
        param.ReduceDamageRatio = FP.FromFloat(record.ReduceDamageRatio);
    }

    public static void WuGuanZhengBaParamToCs(WuGuanZhengBaParam param, CSBattleLevelWuGuanData record)
    {
        record.RivalRoleID = param.RivalRoleID;
        Write(param.BattleUnitList, record.BattleList, CSBattleLevelWuGuanData.BattleListMax, static (unit, to) =>
        {
            to.SlotID = unit.SlotID;
            to.SlotType = unit.SlotType;
            to.ID = unit.ID;
        });
        // A float has 24 significant bits, so a ratio that needs more comes back slightly changed
        // after a round trip.
        record.AtkAddRatio = param.AtkAddRatio.AsFloat();
        record.HPAddRatio = param.HPAddRatio.AsFloat();
        record.ReduceDamageRatio = param.ReduceDamageRatio.AsFloat();
    }

    public static void RoyalBattleParamFromCs(RoyalBattleParam param, CSBattleLevelRoyalBattleData record)
    {
        param.RivalRoleID = record.RivalRoleID;
        Read(record.BattleList, param.BattleUnitList, static unit =>
            new BattleUnitEntry { SlotID = unit.SlotID, SlotType = unit.SlotType, ID = unit.ID });
        // Here the ratios are raw fixed-point values and survive a round trip exactly.
        param.AtkAddRatio = new(record.AtkAddRatio);
        param.HPAddRatio = new(record.HPAddRatio);
        param.ReduceDamageRatio = new(record.ReduceDamageRatio);
        // The rival's totals and buff IDs are copied as they are, without the fixed-point
        // conversion that the ratios need.
        param.RivalMaxHP = record.RivalMaxHP;
        param.RivalDamage = record.RivalDamage;
        param.RivalDamageReduce = record.RivalDamageReduce;
        param.AtkDamageBuffID = record.AtkDamageBuffID;
        param.AtkDamageReduceBuffID = record.AtkDamageReduceBuffID;
        // The appearance is filled in place, so RivalShowData must already exist on both sides.
        ShowDataFromCs(param.RivalShowData, record.RivalShowData);
    }

    public static void RoyalBattleParamToCs(RoyalBattleParam param, CSBattleLevelRoyalBattleData record)
    {
        record.RivalRoleID = param.RivalRoleID;
        Write(param.BattleUnitList, record.BattleList, CSBattleLevelRoyalBattleData.BattleListMax, static (unit, to) =>
        {
            to.SlotID = unit.SlotID;
            to.SlotType = unit.SlotType;
            to.ID = unit.ID;
        });
        record.AtkAddRatio = param.AtkAddRatio.RawValue;
        record.HPAddRatio = param.HPAddRatio.RawValue;
        record.ReduceDamageRatio = param.ReduceDamageRatio.RawValue;
        record.RivalMaxHP = param.RivalMaxHP;
        record.RivalDamage = param.RivalDamage;
        record.RivalDamageReduce = param.RivalDamageReduce;
        record.AtkDamageBuffID = param.AtkDamageBuffID;
        record.AtkDamageReduceBuffID = param.AtkDamageReduceBuffID;
        ShowDataToCs(param.RivalShowData, record.RivalShowData);
    }

    /// <summary>Reads the rival's appearance. His title isn't sent.</summary>
    private static void ShowDataFromCs(MiniRoleBaseShowData data, CSMiniRoleBaseShowData record)
    {
        data.RoleID = record.RoleID;
        // A missing name becomes an empty string, as does a missing picture address below, so the
        // simulation's copy holds no null after reading.
        data.RoleName = record.RoleName ?? "";
        data.WorldID = record.WorldID;
        data.Sex = record.Sex;
        data.BodyType = record.BodyType;
        data.Head = record.Head;
        data.HeadSex = record.HeadSex;
        data.HeadURL = record.HeadURL ?? "";
        data.HeadFrame = record.HeadFrame;
        // By default this cast keeps the bits, so values above 2,147,483,647 turn negative:
        // 3,000,000,000 becomes -1,294,967,296. The cast back in ShowDataToCs restores the number,
        // but code that compares or shows it in between sees the negative one.
        data.FightVal = (int)record.FightVal;
        data.ChatFrame = record.ChatFrame;
        data.ClothID = (uint)record.ClothID;
        data.WeaponID = (uint)record.WeaponID;
        data.HorseID = record.HorseID;
        data.WingID = record.WingID;
    }

    /// <summary>
    /// Mirrors ShowDataFromCs, except that the texts are passed on without replacing null.
    /// </summary>
    private static void ShowDataToCs(MiniRoleBaseShowData data, CSMiniRoleBaseShowData record)
    {
        record.RoleID = data.RoleID;
        record.RoleName = data.RoleName;
        // The record has only 16 bits for the world, so an ID above 65,535 would lose its upper
        // part: 70,000 would be written as 4,464.
        record.WorldID = (ushort)data.WorldID;
        record.Sex = data.Sex;
        record.BodyType = data.BodyType;
        record.Head = data.Head;
        record.HeadSex = data.HeadSex;
        record.HeadURL = data.HeadURL;
        record.HeadFrame = data.HeadFrame;
        record.FightVal = (uint)data.FightVal;
        record.ChatFrame = data.ChatFrame;
        // Reverses the unsigned cast made on reading; -1 is held as 4,294,967,295 and becomes -1
        // again here.
        record.ClothID = (int)data.ClothID;
        record.WeaponID = (int)data.WeaponID;
        record.HorseID = data.HorseID;
        record.WingID = data.WingID;
    }
}
