namespace net;

[Message(9400)]
public partial class CSNotifyJiangHuBossData
{
    public int BossLevelID; // `JiangHuBossConfig`
    public int BattleBossCnt; // today's fights of all heroes against the boss
    public int ProgressBattleBossCnt;
    public uint NextProgressBattleBossCnt; // the fights that start the next stage
    public ushort Progress; // number of the stage, from 0
    public ushort MaxProgress;
    public uint LastRefreshTime; // server seconds of the next invasion
    public ushort ShowMonsterCnt;
    public int MonsterLibID; // `JiangHuBossMonsterConfig`
    [Count<ushort>("MonsterTypeCnt", 15)] public List<CSJiangHuBossMonsterEntry> MonsterTypeList;
}

[Record]
public partial class CSJiangHuBossMonsterEntry
{
    public uint MonsterID, LevelID;
    public int Count; // followers that the player can still defeat
}

[Message(9401)]
public partial class CSNotifyJiangHuBossPlayerData
{
    public ushort ProgressBattleCnt, ProgressBattleMaxCnt; // fights against followers in this stage, and their limit
    public ushort TodayBattleCnt, TodayBattleMaxCnt; // those of today
    public ushort TodayBattleBossCnt; // fights against the boss
    public uint TodayMaxDamageCount; // in units of the parameter RecordMaxDamage
    public uint TodayMaxDamage; // the rest below one unit
    public uint TodayMaxBossPhase;
    public int ItemAddBossBattleCnt, ItemAddMonsterBattleCnt; // additional fights of today, by items
}

[Message(9402)]
public partial class CSQueryJiangHuBossRandSkillReq { public byte Reserve; }

[Message(9403)]
public partial class CSQueryJiangHuBossRandSkillRes
{
    public ProtoResult Result;
    public CSJiangHuBossRandSkillData SkillData;
}

[Record]
public partial class CSJiangHuBossRandSkillData
{
    [Count<int>("SkillCount", 16)] public List<CSJiangHuBossSkillEntry> SkillList;
}

[Record]
public partial class CSJiangHuBossSkillEntry { public uint SkillID; public int SkillLevel; }

[Message(9404)]
public partial class CSNotifyJiangHuBossActTime
{
    public int OpenTime; // server seconds
    public int EndTime;
}
