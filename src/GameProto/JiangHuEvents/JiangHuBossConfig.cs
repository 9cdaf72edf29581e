namespace ResDef;

[Record]
public partial class JiangHuBossConfig
{
    public uint ModelID;
    [Text(256)] public string MonsterName;
    public uint LevelID;
    [Fixed(3), Text(256)] public string[] BuffIcons;
    [Fixed(3), Text(256)] public string[] BuffDescs;
}

[Record]
public partial class JiangHuBossMonsterConfig
{
    public uint MonsterLibID, Weight, MonsterID;
    public uint MonsterType; // 1, 2: shown as a grade
    [Text(256)] public string MonsterName;
    public uint LevelID;
    [Text(1024)] public string MonsterTypeDesc, MonsterAttrDesc, ClearStageDesc;
    public float RefreshPosX, RefreshPosY, RefreshDistX, RefreshDistY, DamageRate, DamageReduceRate, HpRate;
    public uint BootyID;
    public uint MonsterUIID; // JiangHuBossMonsterUIConfig
}

/// <summary>Where one model of a monster group stands on the page.</summary>
[Record]
public partial class JiangHuBossMonsterUIConfig { public uint ID; public float Param, ScaleSize, PosX, PosY; }

[Record]
public partial class JiangHuBossParamConfig
{
    public uint ID; // JiangHuBossParamID
    public float Param;
}

[Record]
public partial class JiangHuBossPhaseConfig
{
    public uint Phase, MonsterAI;
    public ulong BossDamageMin;
    public ulong BossDamageMax; // exclusive
    public uint BootyID;
    [Fixed(5)] public uint[] Skill;
}

[Record]
public partial class JiangHuBossProgressConfig
{
    public uint Progress;
    public uint DistrictBattleBossCnt; // boss battles of the district that start the stage
    public uint MonsterLibID, DistrictMonsterCnt, ShowMonsterCnt, RefreshTime;
    [Text(128)] public string ProgressIcon;
    public uint SceneEffect;
    [Text(256)] public string CornerMark;
    public uint SceneEft_x, SceneEft_y;
}

[Record]
public partial class JiangHuBossRankConfig { public uint RankingMin, RankingMax, BootyID; }

public enum JiangHuBossParamID
{
    JiangHuBossOneDayBossBattleCnt = 1,
    JiangHuBossOneProgressBattleCnt = 2,
    JiangHuBossBroadcastRequiredRank = 3,
    JiangHuBossOneDayBattleCnt = 5,
    MonsterRefreshDistX = 6,
    MonsterRefreshDistY = 7,
    MonsterRefreshPosX = 8,
    MonsterRefreshPosY = 9,
    MonsterIntervalX = 10,
    MonsterIntervalY = 11,
    MonsterOffestX = 12,
    MonsterOffestY = 13,
    JiangHuNormalAddBuff = 14,
    JiangHuBossAddBuff = 15,
}
