using BattleCore;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>What a player brings into a battle.</summary>
public static partial class BattleHelper
{
    public static PlayerCreateParam GetPlayerCreateParamFromCSPlayerData(CSBattleLevelPlayData csPlayData)
    {
        var param = new PlayerCreateParam();
        ReadBase(param, csPlayData.BaseData);
        ReadCompanions(param, csPlayData.BaseData);
        ReadRun(param, csPlayData.ActorRunData);
        Read(csPlayData.SkillList, csPlayData.SkillCount, param.SelectSkillList, static id => id);
        BattleAttrUtil.CSAttrToBattleAttr(csPlayData.AttrData, param.m_baseAttrData);
        var boss = csPlayData.WorldBossSkillData;
        Read(boss.WorldBossSkillList, boss.WorldBossSkillCnt, param.WorldBossSelectSkillList, static skill => Skill(skill.SkillID, skill.SkillLevel));
        GodTreePlayerDataFromCs(param.GodTreeData, csPlayData.GodTreePlayerData);
        return param;
    }

    /// <param name="csPlayData">A new record.</param>
    public static void PlayerCreateParamToCs(PlayerCreateParam param, CSBattleLevelPlayData csPlayData)
    {
        WriteBase(param, csPlayData.BaseData);
        WriteCompanions(param, csPlayData.BaseData);
        WriteRun(param, csPlayData.ActorRunData);
        csPlayData.SkillCount = Write(param.SelectSkillList, csPlayData.SkillList);
        BattleAttrUtil.BattleAttrToCSAttr(param.m_baseAttrData, csPlayData.AttrData);
        WorldBossSkillsToCs(param.WorldBossSelectSkillList, csPlayData.WorldBossSkillData);
        GodTreePlayerDataToCs(param.GodTreeData, csPlayData.GodTreePlayerData);
    }

    public static void GodTreePlayerDataFromCs(GodTreePlayerData param, CSBattleGodTreePlayerData record)
    {
        param.TeamIndex = record.TeamIndex;
        Read(record.SkillList, record.SkillCnt, param.SkillList, static skill => Skill(skill.SkillID, skill.Level));
        Read(record.ShenJiList, record.ShenJiCnt, param.ShenJiList, static shenJi => new ShenJiEntry { ShenJiID = shenJi.ShenJiID });
    }

    public static void GodTreePlayerDataToCs(GodTreePlayerData param, CSBattleGodTreePlayerData record)
    {
        record.TeamIndex = param.TeamIndex;
        record.SkillCnt = (uint)Write(param.SkillList, record.SkillList, static (skill, to) => (to.SkillID, to.Level) = (skill.SkillID, skill.SkillLv));
        record.ShenJiCnt = (uint)Write(param.ShenJiList, record.ShenJiList, static (shenJi, to) => to.ShenJiID = shenJi.ShenJiID);
    }

    private static void WorldBossSkillsToCs(List<LevelBoxSkillData> skills, CSWorldBossSkillData record) =>
        record.WorldBossSkillCnt = Write(skills, record.WorldBossSkillList, static (skill, to) =>
            (to.SkillID, to.SkillLevel) = ((uint)skill.SkillID, skill.SkillLv));

    private static void ReadBase(PlayerCreateParam param, CSLevelActorBaseData data)
    {
        (param.roleId, param.roleName, param.bodyType) = (data.RoleID, data.RoleName ?? "", data.BodyType);
        (param.weaponID, param.clothID, param.ModelID, param.equipSuitStar) = (data.WeaponID, data.ClothID, data.ModelID, data.EquipSuitStarLv);
        (param.horse.HorseID, param.horse.FashionStar) = (data.Horse.HorseID, data.Horse.FashionStar);
        (param.wingData.WingID, param.wingData.FashionStar) = (data.WingData.WingID, data.WingData.FashionStar);
        (param.playerLv, param.playerFightValue, param.WorldID, param.TitleID) = (data.PlayerLevel, data.PlayerFightValue, data.WorldID, data.TitleID);
        (param.Head, param.HeadSex, param.HeadURL, param.HeadFrame) = (data.Head, data.HeadSex, data.HeadURL ?? "", data.HeadFrame);
        (param.ScreenData.m_screenWidth, param.ScreenData.m_screenHeight) = (data.ScreenData.Width, data.ScreenData.Height);
        Read(data.SkillGroupList, data.SkillGroupCnt, param.SkillGroupList, static id => id);
        Read(data.ZhaoShiTotalList, data.ZhaoShiTotalCount, param.m_allZhaoShiList, ReadZhaoShi);
        for (var i = 0; i < data.ZhaoShiSkillCount; i++)
        {
            var zhaoShi = data.ZhaoShiSkillList[i];
            if (zhaoShi.Pos >= 1 && zhaoShi.Pos <= param.m_zhaoShiList.Length) param.m_zhaoShiList[zhaoShi.Pos - 1] = ReadZhaoShi(zhaoShi);
            else BLogger.EditorFatal("invalid zhaoshi data {0} {1} {2}", i, zhaoShi.Pos, zhaoShi.ZhaoShiID);
        }
    }

    private static void WriteBase(PlayerCreateParam param, CSLevelActorBaseData data)
    {
        (data.RoleID, data.RoleName, data.BodyType) = (param.roleId, param.roleName, (byte)param.bodyType);
        (data.WeaponID, data.ClothID, data.ModelID, data.EquipSuitStarLv) = (param.weaponID, param.clothID, param.ModelID, param.equipSuitStar);
        (data.Horse.HorseID, data.Horse.FashionStar) = (param.horse.HorseID, param.horse.FashionStar);
        (data.WingData.WingID, data.WingData.FashionStar) = (param.wingData.WingID, param.wingData.FashionStar);
        (data.PlayerLevel, data.PlayerFightValue, data.WorldID, data.TitleID) = (param.playerLv, param.playerFightValue, param.WorldID, param.TitleID);
        (data.Head, data.HeadSex, data.HeadURL, data.HeadFrame) = (param.Head, param.HeadSex, param.HeadURL, param.HeadFrame);
        (data.ScreenData.Width, data.ScreenData.Height) = (param.ScreenData.m_screenWidth, param.ScreenData.m_screenHeight);
        data.SkillGroupCnt = Write(param.SkillGroupList, data.SkillGroupList);
        data.EquipBuffCount = Write(param.EquipBuffList, data.EquipBuffList);
        data.ZhaoShiTotalCount = Write(param.m_allZhaoShiList.FindAll(static zhaoShi => zhaoShi.m_id != 0), data.ZhaoShiTotalList, WriteZhaoShi);
        for (var i = 0; i < param.m_zhaoShiList.Length; i++)
        {
            if (param.m_zhaoShiList[i].m_id == 0) continue;
            var zhaoShi = data.ZhaoShiSkillList[data.ZhaoShiSkillCount++];
            WriteZhaoShi(param.m_zhaoShiList[i], zhaoShi);
            zhaoShi.Pos = i + 1;
        }
    }

    private static ZhaoShiEntry ReadZhaoShi(ZhaoShiSkillEntry data) => new() { m_id = data.ZhaoShiID, m_level = data.Level, m_skillID = (uint)data.SkillID };

    private static void WriteZhaoShi(ZhaoShiEntry zhaoShi, ZhaoShiSkillEntry data) =>
        (data.ZhaoShiID, data.Level, data.SkillID) = (zhaoShi.m_id, zhaoShi.m_level, (int)zhaoShi.m_skillID);

    private static void ReadRun(PlayerCreateParam param, CSLevelActorRunData run)
    {
        (param.HP, param.MP, param.AutoReliveNum, param.Shield) = (run.Hp, new FP(run.Mp), run.AutoReliveNum, run.Shield);
        (param.NoDeathCount, param.InvincibleDeathNum, param.TotalInvincibleDeathNum) = (run.NoDeathCount, run.InvincibleDeathNum, run.TotalInvincibleDeathNum);
        param.TotalUseZhaoShiNum = run.ZhaoShiTotalUseCount;
        param.m_learnBianShenSkillIdList.AddRange(SkillIds(run.BianShenSkillList, run.BianShenSkillCount));
        param.m_activeFiveElemSkillIdList.AddRange(SkillIds(run.FiveElemActiveSkillList, run.FiveElemActiveSkillCount));
        foreach (var data in run.BianShenList.AsSpan(0, run.BianShenCount))
        {
            if (param.GetBianShenEntry((uint)data.BianShenType) is not { } bianShen) continue;
            (bianShen.m_leftBianShenCount, bianShen.m_addBianShenCount, bianShen.m_isFighting) = (data.LeftBianShenCount, data.AddBianShenCount, true);
        }
    }

    /// <summary>Each skill once, as the hero learns every entry.</summary>
    private static IEnumerable<uint> SkillIds(uint[] ids, int count) => ids.Take(count).Where(static id => id != 0).Distinct();

    private static void WriteRun(PlayerCreateParam param, CSLevelActorRunData run)
    {
        (run.Hp, run.Mp, run.AutoReliveNum, run.Shield) = (param.HP, param.MP.RawValue, param.AutoReliveNum, param.Shield);
        (run.NoDeathCount, run.InvincibleDeathNum, run.TotalInvincibleDeathNum) = (param.NoDeathCount, param.InvincibleDeathNum, param.TotalInvincibleDeathNum);
        run.ZhaoShiTotalUseCount = param.TotalUseZhaoShiNum;
        run.BianShenSkillCount = Write(param.m_learnBianShenSkillIdList, run.BianShenSkillList);
        run.FiveElemActiveSkillCount = Write(param.m_activeFiveElemSkillIdList, run.FiveElemActiveSkillList);
        run.BianShenCount = Write(param.GetFightingBianShenData(), run.BianShenList, static (form, to) =>
            (to.BianShenType, to.LeftBianShenCount, to.AddBianShenCount) = (form.m_bianShenType, form.m_leftBianShenCount, form.m_addBianShenCount));
    }
}
