using BattleCore;
using net;

namespace Q9Game;

/// <summary>Battles against another player's lineup.</summary>
public static partial class BattleHelper
{
    public static void WuGuanZhengBaParamFromCs(WuGuanZhengBaParam param, CSBattleLevelWuGuanData record)
    {
        param.RivalRoleID = record.RivalRoleID;
        Read(record.BattleList, record.BattleCnt, param.BattleUnitList, static unit =>
            new BattleUnitEntry { SlotID = unit.SlotID, SlotType = unit.SlotType, ID = unit.ID });
        (param.AtkAddRatio, param.HPAddRatio) = (FP.FromFloat(record.AtkAddRatio), FP.FromFloat(record.HPAddRatio));
        param.ReduceDamageRatio = FP.FromFloat(record.ReduceDamageRatio);
    }

    public static void WuGuanZhengBaParamToCs(WuGuanZhengBaParam param, CSBattleLevelWuGuanData record)
    {
        record.RivalRoleID = param.RivalRoleID;
        record.BattleCnt = Write(param.BattleUnitList, record.BattleList, static (unit, to) =>
            (to.SlotID, to.SlotType, to.ID) = (unit.SlotID, unit.SlotType, unit.ID));
        (record.AtkAddRatio, record.HPAddRatio) = (param.AtkAddRatio.AsFloat(), param.HPAddRatio.AsFloat());
        record.ReduceDamageRatio = param.ReduceDamageRatio.AsFloat();
    }

    public static void RoyalBattleParamFromCs(RoyalBattleParam param, CSBattleLevelRoyalBattleData record)
    {
        param.RivalRoleID = record.RivalRoleID;
        Read(record.BattleList, record.BattleCnt, param.BattleUnitList, static unit =>
            new BattleUnitEntry { SlotID = unit.SlotID, SlotType = unit.SlotType, ID = unit.ID });
        (param.AtkAddRatio, param.HPAddRatio, param.ReduceDamageRatio) = (new(record.AtkAddRatio), new(record.HPAddRatio), new(record.ReduceDamageRatio));
        (param.RivalMaxHP, param.RivalDamage, param.RivalDamageReduce) = (record.RivalMaxHP, record.RivalDamage, record.RivalDamageReduce);
        (param.AtkDamageBuffID, param.AtkDamageReduceBuffID) = (record.AtkDamageBuffID, record.AtkDamageReduceBuffID);
        ShowDataFromCs(param.RivalShowData, record.RivalShowData);
    }

    public static void RoyalBattleParamToCs(RoyalBattleParam param, CSBattleLevelRoyalBattleData record)
    {
        record.RivalRoleID = param.RivalRoleID;
        record.BattleCnt = Write(param.BattleUnitList, record.BattleList, static (unit, to) =>
            (to.SlotID, to.SlotType, to.ID) = (unit.SlotID, unit.SlotType, unit.ID));
        (record.AtkAddRatio, record.HPAddRatio) = (param.AtkAddRatio.RawValue, param.HPAddRatio.RawValue);
        record.ReduceDamageRatio = param.ReduceDamageRatio.RawValue;
        (record.RivalMaxHP, record.RivalDamage, record.RivalDamageReduce) = (param.RivalMaxHP, param.RivalDamage, param.RivalDamageReduce);
        (record.AtkDamageBuffID, record.AtkDamageReduceBuffID) = (param.AtkDamageBuffID, param.AtkDamageReduceBuffID);
        ShowDataToCs(param.RivalShowData, record.RivalShowData);
    }

    /// <summary>How the rival looks; his title isn't told.</summary>
    private static void ShowDataFromCs(MiniRoleBaseShowData data, CSMiniRoleBaseShowData record)
    {
        (data.RoleID, data.RoleName, data.WorldID) = (record.RoleID, record.RoleName ?? "", record.WorldID);
        (data.Sex, data.BodyType) = (record.Sex, record.BodyType);
        (data.Head, data.HeadSex, data.HeadURL, data.HeadFrame) = (record.Head, record.HeadSex, record.HeadURL ?? "", record.HeadFrame);
        (data.FightVal, data.ChatFrame) = ((int)record.FightVal, record.ChatFrame);
        (data.ClothID, data.WeaponID, data.HorseID, data.WingID) = ((uint)record.ClothID, (uint)record.WeaponID, record.HorseID, record.WingID);
    }

    private static void ShowDataToCs(MiniRoleBaseShowData data, CSMiniRoleBaseShowData record)
    {
        (record.RoleID, record.RoleName, record.WorldID) = (data.RoleID, data.RoleName, (ushort)data.WorldID);
        (record.Sex, record.BodyType) = (data.Sex, data.BodyType);
        (record.Head, record.HeadSex, record.HeadURL, record.HeadFrame) = (data.Head, data.HeadSex, data.HeadURL, data.HeadFrame);
        (record.FightVal, record.ChatFrame) = ((uint)data.FightVal, data.ChatFrame);
        (record.ClothID, record.WeaponID, record.HorseID, record.WingID) = ((int)data.ClothID, (int)data.WeaponID, data.HorseID, data.WingID);
    }
}
