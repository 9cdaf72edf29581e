namespace net;

[Record]
public partial class CSLevelFinStageClientData
{
    public CSBattleLevelStartParam StartParam;
    public CSBattlePackData InputData;
    public CSBattlePlayerRunCheckData PlayerRunCheckData;
    public int BattleVersion; // FuncIdDef.BattleVersion
    public uint LastTime; // seconds the battle lasted
    public uint PauseTime; // seconds
    public uint RemainTime; // seconds left
    [Count<int>("SkillCount", 50)] public List<CSLevelSkillEntry> SkillData;
}

[Record]
public partial class CSLevelSkillEntry { public uint SkillID, SkillLvl; }

/// <summary>The players' recorded commands.</summary>
[Record]
public partial class CSBattlePackData
{
    public int DataSize;
    [Count(nameof(DataSize), 204_800)] public byte[] Data;
}

/// <summary>The result of a battle, which the server compares with its own replay.</summary>
[Record]
public partial class CSBattlePlayerRunCheckData
{
    public byte IsWin;
    public int MonsterCount; // monsters alive at the end
    [Count<int>("PlayerCount", 6)] public List<CSBattlePlayerRunData> PlayerRunData;
}

[Record]
public partial class CSBattlePlayerRunData
{
    public ulong RoleID;
    public int HP;
    public long MP; // raw fixed-point number
    public CSBootyAwardList BootyAwardList;
    public int AutoReliveNum, TotalReliveNum; // revivals left that need no request, and revivals made
    public int MaxDamageCount, Damage; // a count of whole RecordMaxDamage and the rest
    public CSLevelAcotrWuJingData WuJingData;
    public ulong KillMonsterNum;
    public CSWorldBossSkillData WorldBossSkillData;
    public CSBattleLevelWuGuanData WuGuanData;
    public CSBattleLevelXianDaoData XianDaoData;
    public CSBattleGodTreePlayerRunData GodTreeData;
    public int InvincibleDeathNum, TotalInvincibleDeathNum; // deaths that another buff prevents: left, and at its start
    public CSBattleLevelRoyalBattleData RoyalBattleData;
    public CSBattleJiangHuBossRunData JHBossBattleData;
}

[Record]
public partial class CSLevelAcotrWuJingData
{
    public int Wave; // number of the last wave
    public int WJReRandSkillNum; // re-rolls made
    public int CurBattleWaveCnt; // waves fought in this battle
}

[Record]
public partial class CSBattleGodTreePlayerRunData
{
    public int BuildingTaCnt, NextWaveButtonCnt, UseTaKind; // machines built, rest waves ended early, and kinds of machines used
}

/// <summary>A recorded battle, with everything needed to replay it.</summary>
[Message(4119)]
public partial class CSLevelVerifyBattleReq
{
    public int Uin;
    public ulong RoleID; // id of the first player
    public uint BattleGID;
    public int LevelID;
    public CSBattleLevelStartParam StartParam;
    public CSBattlePackData InputData;
    public CSBattlePlayerRunCheckData PlayerRunCheckData;
    public int BattleVersion;
    public byte IsBattleFin, IsDump;
    public int SrcBusAddr;
}

[Message(4120)]
public partial class CSLevelVerifyBattleRes
{
    public int Uin;
    public ulong RoleID;
    public uint BattleGID;
    public int LevelID, VerifyResult;
    public CSBattlePlayerRunCheckData PlayerRunCheckData;
    public byte IsBattleFin;
    [Text(256)] public string VerifyLogFile;
    public int SrcBusAddr;
}

[Message(4161)]
public partial class CSLevelSendBattleFailReq { public CSLevelVerifyBattleReq VerifyData; }

[Message(8001)]
public partial class CSGmTestBattleReq
{
    public uint Uin;
    public CSBattleLevelStartParam StartParam;
    public CSBattlePackData InputData;
    public CSBattlePlayerRunCheckData PlayerRunCheckData;
    public int BattleVersion;
}

[Message(8002)]
public partial class CSGmTestBattleRes
{
    public uint Uin, BattleID;
    public int CheckResult; // `CSBattleCheckResult`
}

public enum CSBattleCheckResult
{
    CS_BATTLE_CHECK_OK = 0, CS_BATTLE_CHECK_INPUT_INVALID, CS_BATTLE_CHECK_CREATE_BATTLE_FAILED,
    CS_BATTLE_CHECK_FRAMECOUNT_ERR = 3, CS_BATTLE_CHECK_PLAYER_HP_ERR,
    CS_BATTLE_CHECK_PLAYER_MONSTERCNT_ERR = 5, CS_BATTLE_CHECK_SYS_ERROR, CS_BATTLE_CHECK_SYS_TIMEOUT,
    CS_BATTLE_CHECK_PLAYER_AUTORELIVE_NUM = 8, CS_BATTLE_CHECK_PLAYER_COUNT,
    CS_BATTLE_CHECK_PLAYER_AWARD_COUNT = 10, CS_BATTLE_CHECK_PLAYER_AWARD_ID,
    CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_COUNT = 12, CS_BATTLE_CHECK_BATTLE_VERSION_FAIL,
    CS_BATTLE_CHECK_BATTLE_NOT_FIN = 14, CS_BATTLE_CHECK_PLAYER_MP_ERR,
    CS_BATTLE_CHECK_PLAYER_MAX_DAMAGE_CNT_ERR = 16, CS_BATTLE_CHECK_PLAYER_DAMAGE_ERR,
    CS_BATTLE_CHECK_PLAYER_KILL_MONSTER_ERR = 18, CS_BATTLE_CHECK_WUJIN_WAVE_ERR,
    CS_BATTLE_CHECK_WUJIN_RE_RANDOM_SKILL_ERR = 20, CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH,
    CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_TYPE = 22, CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_PARAM,
    CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_RUN_PARAM = 24, CS_BATTLE_CHECK_PLAYER_INVINCIBLE_DEATH_NUM,
    CS_BATTLE_CHECK_PLAYER_TOTAL_INVINCIBLE_DEATH_NUM = 26, CS_BATTLE_CHECK_LEVEL_RESULT_ERROR,
    CS_BATTLE_CHECK_CLIENT_PUSH_LEVEL_RESULT_ERROR = 28,
}
