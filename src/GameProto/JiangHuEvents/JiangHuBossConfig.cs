namespace ResDef;

[Record]
public partial class JiangHuBossConfig
{
    public uint ModelID;
    [Text(256)] public string MonsterName;
    public uint LevelID;
    [Fixed(3), Text(256)] public string[] BuffIcons; // drawings of what helps him
    [Fixed(3), Text(256)] public string[] BuffDescs; // what players read of it
}

[Record]
public partial class JiangHuBossMonsterConfig
{
    public uint MonsterLibID; // which followers come together
    public uint Weight; // so many of them a hero can beat until the next invasion
    public uint MonsterID;
    public uint MonsterType; // 1, 2: shown as a grade
    [Text(256)] public string MonsterName;
    public uint LevelID;
    [Text(1024)] public string MonsterTypeDesc, MonsterAttrDesc, ClearStageDesc;
    public float RefreshPosX, RefreshPosY, RefreshDistX, RefreshDistY;
    public float DamageRate; // its share of what `JiangHuBossDifficultConfig` adds to the attack
    public float DamageReduceRate; // its share of what that adds to the defence
    public float HpRate; // its share of what that adds to the health
    public uint BootyID;
    public uint MonsterUIID; // JiangHuBossMonsterUIConfig
}

/// <summary>Where one model of a monster group stands on the page.</summary>
[Record]
public partial class JiangHuBossMonsterUIConfig
{
    public uint ID;
    public float Param; // nothing reads it
    public float ScaleSize; // its size, 1 as drawn
    public float PosX, PosY;
}

[Record]
public partial class JiangHuBossParamConfig
{
    public uint ID; // JiangHuBossParamID
    public float Param;
}

[Record]
public partial class JiangHuBossPhaseConfig
{
    public uint Phase; // which phase, from 1
    public uint MonsterAI; // how he behaves in it: a row of `AITaskConfig`
    public ulong BossDamageMin;
    public ulong BossDamageMax; // exclusive
    public uint BootyID;
    [Fixed(5)] public uint[] Skill; // the skills that he has then
}

[Record]
public partial class JiangHuBossProgressConfig
{
    public uint Progress; // which of his stages, from 1
    public uint DistrictBattleBossCnt; // boss battles of the district that start the stage
    public uint MonsterLibID; // the followers that come: `MonsterLibID` of `JiangHuBossMonsterConfig`
    public uint DistrictMonsterCnt;
    public uint ShowMonsterCnt; // so many of them
    public uint RefreshTime; // nothing reads it
    [Text(128)] public string ProgressIcon;
    public uint SceneEffect;
    [Text(256)] public string CornerMark; // what stands at the step
    public uint SceneEft_x, SceneEft_y; // where the effect is
}

[Record]
public partial class JiangHuBossRankConfig
{
    public uint RankingMin; // the first place that the row is for
    public uint RankingMax; // the last place that the row is for
    public uint BootyID;
}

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
