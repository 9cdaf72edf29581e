/*
 * Translates everything a player brings into a battle between PlayerCreateParam and
 * CSBattleLevelPlayData. GetPlayerCreateParamFromCSPlayerData and PlayerCreateParamToCs are mirror
 * images: each goes through base data, companions, run data, selected skills, attributes, world
 * boss skills and god tree data, so a value added to one usually belongs in the other. Reading
 * appends to the lists of a fresh parameter object, and writing expects a fresh record. Moves are
 * held twice, as a list of all and as an array of slots, whose positions count from 1 in the
 * record.
 */
using BattleCore;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Converts a player's data for the start of a battle.</summary>
public static partial class BattleHelper
{
    /// <summary>
    /// The nested records, such as BaseData, ActorRunData and WorldBossSkillData, are used without
    /// a null check, so they must exist even if the player has nothing to put in them.
    /// </summary>
    public static PlayerCreateParam GetPlayerCreateParamFromCSPlayerData(CSBattleLevelPlayData csPlayData)
    {
        var param = new PlayerCreateParam();
        ReadBaseData(param, csPlayData.BaseData);
        ReadCompanions(param, csPlayData.BaseData);
        ReadRunData(param, csPlayData.ActorRunData);
        Read(csPlayData.SkillList, param.SelectSkillList, static id => id);
        // The source comes first and the target second, here as well as in the opposite call in
        // PlayerCreateParamToCs.
        BattleAttrUtil.CSAttrToBattleAttr(csPlayData.AttrData, param.m_baseAttrData);
        var boss = csPlayData.WorldBossSkillData;
        Read(boss.WorldBossSkillList, param.WorldBossSelectSkillList, static skill => CreateSkill(skill.SkillID, skill.SkillLevel));
        GodTreePlayerDataFromCs(param.GodTreeData, csPlayData.GodTreePlayerData);
        return param;
    }

    /// <param name="csPlayData">A new record.</param>
    public static void PlayerCreateParamToCs(PlayerCreateParam param, CSBattleLevelPlayData csPlayData)
    {
        WriteBaseData(param, csPlayData.BaseData);
        WriteCompanions(param, csPlayData.BaseData);
        WriteRunData(param, csPlayData.ActorRunData);
        Write(param.SelectSkillList, csPlayData.SkillList, CSBattleLevelPlayData.SkillListMax);
        BattleAttrUtil.BattleAttrToCSAttr(param.m_baseAttrData, csPlayData.AttrData);
        WorldBossSkillsToCs(param.WorldBossSelectSkillList, csPlayData.WorldBossSkillData);
        GodTreePlayerDataToCs(param.GodTreeData, csPlayData.GodTreePlayerData);
    }

    public static void GodTreePlayerDataFromCs(GodTreePlayerData param, CSBattleGodTreePlayerData record)
    {
        param.TeamIndex = record.TeamIndex;
        Read(record.SkillList, param.SkillList, static skill => CreateSkill(skill.SkillID, skill.Level));
        // Only the ID travels; whatever else a ShenJiEntry holds starts with its default.
        Read(record.ShenJiList, param.ShenJiList, static shenJi => new ShenJiEntry { ShenJiID = shenJi.ShenJiID });
    }

    public static void GodTreePlayerDataToCs(GodTreePlayerData param, CSBattleGodTreePlayerData record)
    {
        record.TeamIndex = param.TeamIndex;
        Write(param.SkillList, record.SkillList, CSBattleGodTreePlayerData.SkillListMax, static (skill, to) =>
            (to.SkillID, to.Level) = (skill.SkillID, skill.SkillLv));
        Write(param.ShenJiList, record.ShenJiList, CSBattleGodTreePlayerData.ShenJiListMax, static (shenJi, to) => to.ShenJiID = shenJi.ShenJiID);
    }

    /// <summary>
    /// Serves the start parameters and also the result in ResultToCs, so a change affects both
    /// messages. The cast to uint undoes the one to int in CreateSkill: without overflow checks,
    /// 3000000000 is held as -1294967296 and written as 3000000000 again.
    /// </summary>
    private static void WorldBossSkillsToCs(List<LevelBoxSkillData> skills, CSWorldBossSkillData record) =>
        Write(skills, record.WorldBossSkillList, CSWorldBossSkillData.WorldBossSkillListMax, static (skill, to) =>
            (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));

    /// <summary>Reads all but the equipment's buffs, which are always empty.</summary>
    private static void ReadBaseData(PlayerCreateParam param, CSLevelActorBaseData data)
    {
        param.roleId = data.RoleID;
        // A missing name becomes an empty string, so users of param needn't expect null. The same
        // goes for HeadURL below.
        param.roleName = data.RoleName ?? "";
        param.bodyType = data.BodyType;
        param.weaponID = data.WeaponID;
        param.clothID = data.ClothID;
        param.ModelID = data.ModelID;
        param.equipSuitStar = data.EquipSuitStarLv;
        param.horse.HorseID = data.Horse.HorseID;
        param.horse.FashionStar = data.Horse.FashionStar;
        param.wingData.WingID = data.WingData.WingID;
        param.wingData.FashionStar = data.WingData.FashionStar;
        param.playerLv = data.PlayerLevel;
        param.playerFightValue = data.PlayerFightValue;
        param.WorldID = data.WorldID;
        param.TitleID = data.TitleID;
        param.Head = data.Head;
        param.HeadSex = data.HeadSex;
        param.HeadURL = data.HeadURL ?? "";
        param.HeadFrame = data.HeadFrame;
        param.ScreenData.m_screenWidth = data.ScreenData.Width;
        param.ScreenData.m_screenHeight = data.ScreenData.Height;
        Read(data.SkillGroupList, param.SkillGroupList, static id => id);
        // The list of all moves keeps the record's order and ignores Pos, which matters only for
        // the slots below.
        Read(data.ZhaoShiTotalList, param.m_allZhaoShiList, ReadZhaoShi);
        foreach (var (i, zhaoShi) in data.ZhaoShiSkillList.Index())
        {
            // Pos counts from 1: position 1 goes to slot 0, and the last valid position equals the
            // array's length. Position 0 or one past the length is logged and skipped, and the
            // slot stays as it was. If two entries name the same position, the later one wins.
            if (zhaoShi.Pos >= 1 && zhaoShi.Pos <= param.m_zhaoShiList.Length)
                param.m_zhaoShiList[zhaoShi.Pos - 1] = ReadZhaoShi(zhaoShi);
            else
                BLogger.EditorFatal("invalid zhaoshi data {0} {1} {2}", i, zhaoShi.Pos, zhaoShi.ZhaoShiID);
        }
    }

    private static void WriteBaseData(PlayerCreateParam param, CSLevelActorBaseData data)
    {
        data.RoleID = param.roleId;
        data.RoleName = param.roleName;
        data.BodyType = (byte)param.bodyType;
        data.WeaponID = param.weaponID;
        data.ClothID = param.clothID;
        data.ModelID = param.ModelID;
        data.EquipSuitStarLv = param.equipSuitStar;
        data.Horse.HorseID = param.horse.HorseID;
        data.Horse.FashionStar = param.horse.FashionStar;
        data.WingData.WingID = param.wingData.WingID;
        data.WingData.FashionStar = param.wingData.FashionStar;
        data.PlayerLevel = param.playerLv;
        data.PlayerFightValue = param.playerFightValue;
        data.WorldID = param.WorldID;
        data.TitleID = param.TitleID;
        data.Head = param.Head;
        data.HeadSex = param.HeadSex;
        data.HeadURL = param.HeadURL;
        data.HeadFrame = param.HeadFrame;
        data.ScreenData.Width = param.ScreenData.m_screenWidth;
        data.ScreenData.Height = param.ScreenData.m_screenHeight;
        Write(param.SkillGroupList, data.SkillGroupList, CSLevelActorBaseData.SkillGroupListMax);
        Write(param.EquipBuffList, data.EquipBuffList, CSLevelActorBaseData.EquipBuffListMax);
        // Entries with ID 0 are empty. They are removed before the list is cut to its maximum, so
        // that they take no room from real moves.
        var allMoves = param.m_allZhaoShiList.FindAll(static zhaoShi => zhaoShi.m_id != 0);
        Write(allMoves, data.ZhaoShiTotalList, CSLevelActorBaseData.ZhaoShiTotalListMax, WriteZhaoShi);
        for (var i = 0; i < param.m_zhaoShiList.Length; i++)
        {
            // Empty slots get no entry, which makes the record's list shorter than the array. With
            // only slots 0 and 2 filled, two entries are written, with Pos 1 and 3.
            if (param.m_zhaoShiList[i].m_id == 0)
                continue;

            // Unlike the lists that go through Write, this one isn't cleared first. In a record
            // that was used before, the old moves would remain in front of the new ones.
            var zhaoShi = data.ZhaoShiSkillList.AddNew();
            WriteZhaoShi(param.m_zhaoShiList[i], zhaoShi);
            // Set here and not in WriteZhaoShi, because that method also writes the list of all
            // moves, where an entry has no slot.
            zhaoShi.Pos = i + 1;
        }
    }

    private static ZhaoShiEntry ReadZhaoShi(ZhaoShiSkillEntry data) => new() { m_id = data.ZhaoShiID, m_level = data.Level, m_skillID = (uint)data.SkillID };

    private static void WriteZhaoShi(ZhaoShiEntry zhaoShi, ZhaoShiSkillEntry data)
    {
        data.ZhaoShiID = zhaoShi.m_id;
        data.Level = zhaoShi.m_level;
        data.SkillID = (int)zhaoShi.m_skillID;
    }

    private static void ReadRunData(PlayerCreateParam param, CSLevelActorRunData run)
    {
        param.HP = run.Hp;
        // Mp holds the raw fixed-point value that WriteRunData takes from RawValue, so nothing is
        // rounded. Treating it as a plain number would change its scale.
        param.MP = new FP(run.Mp);
        param.AutoReliveNum = run.AutoReliveNum;
        param.Shield = run.Shield;
        param.NoDeathCount = run.NoDeathCount;
        param.InvincibleDeathNum = run.InvincibleDeathNum;
        param.TotalInvincibleDeathNum = run.TotalInvincibleDeathNum;
        param.TotalUseZhaoShiNum = run.ZhaoShiTotalUseCount;
        // Zeros and repeats are dropped: IDs 5, 0, 7, 5 add just 5 and 7. WriteRunData writes its
        // lists unfiltered, so this is the only place that does it.
        param.m_learnBianShenSkillIdList.AddRange(GetDistinctIds(run.BianShenSkillList));
        param.m_activeFiveElemSkillIdList.AddRange(GetDistinctIds(run.FiveElemActiveSkillList));
        foreach (var data in run.BianShenList)
        {
            // A form that param has no entry for is skipped without a message.
            if (param.GetBianShenEntry((uint)data.BianShenType) is not { } bianShen)
                continue;

            bianShen.m_leftBianShenCount = data.LeftBianShenCount;
            bianShen.m_addBianShenCount = data.AddBianShenCount;
            // No such flag is read from the record; being in the list is what marks a form as
            // fighting. That fits WriteRunData, which fills the list from GetFightingBianShenData.
            bianShen.m_isFighting = true;
        }
    }

    /// <summary>Returns each skill once, because the hero learns every entry.</summary>
    private static IEnumerable<uint> GetDistinctIds(List<uint> ids) => ids.Where(static id => id != 0).Distinct();

    private static void WriteRunData(PlayerCreateParam param, CSLevelActorRunData run)
    {
        run.Hp = param.HP;
        run.Mp = param.MP.RawValue;
        run.AutoReliveNum = param.AutoReliveNum;
        run.Shield = param.Shield;
        run.NoDeathCount = param.NoDeathCount;
        run.InvincibleDeathNum = param.InvincibleDeathNum;
        run.TotalInvincibleDeathNum = param.TotalInvincibleDeathNum;
        run.ZhaoShiTotalUseCount = param.TotalUseZhaoShiNum;
        Write(param.m_learnBianShenSkillIdList, run.BianShenSkillList, CSLevelActorRunData.BianShenSkillListMax);
        Write(param.m_activeFiveElemSkillIdList, run.FiveElemActiveSkillList, CSLevelActorRunData.FiveElemActiveSkillListMax);
        Write(param.GetFightingBianShenData(), run.BianShenList, CSLevelActorRunData.BianShenListMax, static (form, to) =>
        {
            to.BianShenType = form.m_bianShenType;
            to.LeftBianShenCount = form.m_leftBianShenCount;
            to.AddBianShenCount = form.m_addBianShenCount;
        });
    }
}
