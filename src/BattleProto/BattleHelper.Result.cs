/*
 * Builds the records that describe a battle at its start and at its end. StartParamToCs combines
 * the level's settings with its players and modes, using PlayerCreateParamToCs and ModesToCs, and
 * LevelFromCs reads the level and modes back. For the result, SnapToCs passes each player in the
 * snapshot to ResultToCs, which adds the loot through BootyToCs.
 */
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Converts a battle's start parameters and its result, which the server checks.</summary>
public static partial class BattleHelper
{
    /// <summary>Converts the start parameters to the server's record.</summary>
    public static CSBattleLevelStartParam StartParamToCs(StartLevelParam startParam, int fps, byte skipFrameMode, int randomSeed)
    {
        var record = new CSBattleLevelStartParam();
        record.LevelID = startParam.m_levelID;
        record.LevelDiffcult = startParam.m_levelDiffcult;
        record.BattleType = (int)startParam.LevelType;
        // The frame rate, skip mode and seed come from the caller and have no place in
        // StartLevelParam. LevelFromCs doesn't return them, so whoever replays a record must take
        // them from it directly.
        record.Fps = fps;
        record.SkipFrameMode = skipFrameMode;
        record.RandomSeed = randomSeed;
        record.IsAutoFin = (byte)(startParam.m_isAutoFinish ? 1 : 0);
        // PlayerData is an array whose elements already exist, and PlayerCount serves as the next
        // free index: two players fill elements 0 and 1 and leave the count at 2. Players beyond
        // the array's length are logged and left out.
        foreach (var player in TakeFitting(startParam.m_playerCreateParam, record.PlayerData.Length))
            PlayerCreateParamToCs(player, record.PlayerData[record.PlayerCount++]);

        ModesToCs(startParam, record);
        return record;
    }

    /// <summary>Reads the start parameters except for the players.</summary>
    public static StartLevelParam LevelFromCs(CSBattleLevelStartParam record)
    {
        var startParam = new StartLevelParam
        {
            m_levelID = record.LevelID,
            m_levelDiffcult = record.LevelDiffcult,
            LevelType = (LevelLogicType)record.BattleType,
            m_isAutoFinish = record.IsAutoFin != 0,
        };
        ModesFromCs(startParam, record);
        return startParam;
    }

    public static void SnapToCs(BattleRuntimeCheckSnap snap, CSBattlePlayerRunCheckData record)
    {
        record.IsWin = snap.m_isWin;
        record.MonsterCount = snap.m_monsterCount;
        // The array may be longer than the number of players, so only its first m_playerCount
        // elements are written. The segment is a view, not a copy, and its constructor throws if
        // the count exceeds the array.
        var players = new ArraySegment<BattlePlayRuntimeData>(snap.m_playerData, 0, snap.m_playerCount);
        Write(players, record.PlayerRunData, CSBattlePlayerRunCheckData.PlayerRunDataMax, ResultToCs);
    }

    public static void SkillsToCs(List<SkillData> skills, List<CSLevelSkillEntry> records) =>
        Write(skills, records, CSLevelFinStageClientData.SkillDataMax, static (skill, to) => (to.SkillID, to.SkillLvl) = (skill.SkillID, (uint)skill.SkillLv));

    private static void ResultToCs(BattlePlayRuntimeData data, CSBattlePlayerRunData record)
    {
        record.RoleID = data.m_roleID;
        record.HP = data.m_HP;
        record.MP = data.m_MP.RawValue;
        record.KillMonsterNum = data.m_killMonsterNum;
        record.AutoReliveNum = data.m_autoReliveNum;
        record.TotalReliveNum = data.m_totalReliveNum;
        record.MaxDamageCount = data.m_maxDamageCount;
        record.Damage = data.m_damage;
        record.InvincibleDeathNum = data.InvincibleDeathNum;
        record.TotalInvincibleDeathNum = data.TotalInvincibleDeathNum;
        BootyToCs(data, record.BootyAwardList);

        // The modes' blocks are filled whatever mode was played, since no Has flags are set here.
        var (endless, tree) = (data.m_wujinExtraData, data.m_godTreeExtraData);
        record.WuJingData.Wave = endless.Wave;
        record.WuJingData.WJReRandSkillNum = endless.ReRandomSkillCount;
        record.WuJingData.CurBattleWaveCnt = endless.CurLevelPlayerWaveCount;
        record.GodTreeData.BuildingTaCnt = tree.BuildingTaCnt;
        record.GodTreeData.NextWaveButtonCnt = tree.NextWaveButtonCnt;
        record.GodTreeData.UseTaKind = tree.UseTaKind;
        record.XianDaoData.StageID = data.m_XianDaoXunDanExtraData.StageID;
        record.JHBossBattleData.BossPhase = data.m_jianghuBossExtraData.BossPhase;
        WorldBossSkillsToCs(data.m_worldBossExtraData.m_skillDatas, record.WorldBossSkillData);
        // ModesToCs uses these two converters for the start parameters as well, so a change to
        // them can reach both messages.
        WuGuanZhengBaParamToCs(data.m_wuGuanExtraData, record.WuGuanData);
        RoyalBattleParamToCs(data.m_royalBattleExtraData, record.RoyalBattleData);
    }

    private static void BootyToCs(BattlePlayRuntimeData data, CSBootyAwardList list)
    {
        for (var i = 0; i < data.GetBootyCnt() && list.AwardItemCnt < CSBootyAwardList.AwardItemMax; i++)
        {
            // Loot that can't be read is skipped before an entry is added, so it leaves no blank
            // award.
            if (!data.GetBootyInfo(i, out var itemId, out var itemCnt, out var itemType, out var itemParam))
                continue;

            var award = list.AwardItem.AddNew();
            award.AwardItemID = itemId;
            award.AwardItemCnt = itemCnt;
            award.AwardItemType = itemType;
            // Without parameters the new entry keeps its initial ones. Otherwise they must fit
            // into AwardItemParam, because CopyTo throws if the target is too short.
            itemParam?.CopyTo(award.AwardItemParam, 0);
        }
    }
}
