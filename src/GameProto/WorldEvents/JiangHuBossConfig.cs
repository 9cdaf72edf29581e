namespace ResDef;

[Record]
public partial class JiangHuBossConfig
{
    public uint ModelID;
    [Text(256)] public string MonsterName;
    public uint LevelID;
    [Fixed(3), Text(256)] public string[] BuffIcons; // sprites of his buffs
    [Fixed(3), Text(256)] public string[] BuffDescs; // descriptions of his buffs
}

[Record]
public partial class JiangHuBossMonsterConfig
{
    public uint MonsterLibID; // id of the group
    public uint Weight; // number of these monsters that a player can defeat until the next invasion
    public uint MonsterID;
    public uint MonsterType; // 1, 2: shown as a grade
    [Text(256)] public string MonsterName;
    public uint LevelID;
    [Text(1024)] public string MonsterTypeDesc, MonsterAttrDesc, ClearStageDesc; // nothing reads them
    public float RefreshPosX, RefreshPosY, RefreshDistX, RefreshDistY; // nothing reads them
    public float DamageRate; // factor on the attack bonus from `JiangHuBossDifficultConfig`
    public float DamageReduceRate; // factor on its defence bonus
    public float HpRate; // factor on its HP bonus
    public uint BootyID;
    public uint MonsterUIID; // `JiangHuBossMonsterUIConfig`
}

/// <summary>Where one model of a monster group stands on the page.</summary>
[Record]
public partial class JiangHuBossMonsterUIConfig
{
    public uint ID;
    public float Param; // nothing reads it
    public float ScaleSize;
    public float PosX, PosY;
}

[Record]
public partial class JiangHuBossParamConfig
{
    public uint ID; // `JiangHuBossParamID`
    public float Param;
}

[Record]
public partial class JiangHuBossPhaseConfig
{
    public uint Phase; // number of the phase, from 1
    public uint MonsterAI; // AI in the phase: row of `AITaskConfig`
    public ulong BossDamageMin; // damage to the boss that starts the phase
    public ulong BossDamageMax; // maximum (exclusive)
    public uint BootyID;
    [Fixed(5)] public uint[] Skill; // skills in the phase
}

[Record]
public partial class JiangHuBossProgressConfig
{
    public uint Progress; // number of the stage, from 0
    public uint DistrictBattleBossCnt; // the stage starts after this number of boss battles of all players of the server
    public uint MonsterLibID; // `MonsterLibID` of `JiangHuBossMonsterConfig`: monsters of the stage
    public uint DistrictMonsterCnt; // nothing reads it
    public uint ShowMonsterCnt; // number of shown monsters
    public uint RefreshTime; // nothing reads it
    [Text(128)] public string ProgressIcon;
    public uint SceneEffect;
    [Text(256)] public string CornerMark; // label of the stage
    public uint SceneEft_x, SceneEft_y; // position of the effect
}

[Record]
public partial class JiangHuBossRankConfig
{
    public uint RankingMin; // first rank of the row
    public uint RankingMax; // last rank of the row
    public uint BootyID;
}

public enum JiangHuBossParamID
{
    JiangHuBossOneDayBossBattleCnt = 1, // fights against the boss
    JiangHuBossOneProgressBattleCnt = 2, // fights against followers in a stage
    JiangHuBossBroadcastRequiredRank = 3,
    JiangHuBossOneDayBattleCnt = 5, // fights against followers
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
