/*
 * Carries the state of the boss event as plain data. Notifications 9400, 9401 and 9404 report the
 * event with its followers, a player's own battle counts and damage, and the opening times, while
 * 9402 and 9403 form a request for random skills and its answer.
 */
namespace net;

[Message(9400)]
public partial class CSNotifyJiangHuBossData
{
    public int BossLevelID; // `JiangHuBossConfig`
    public int BattleBossCnt, ProgressBattleBossCnt;
    public uint NextProgressBattleBossCnt;
    public ushort Progress, MaxProgress;
    public uint LastRefreshTime; // server seconds of the next invasion
    public ushort ShowMonsterCnt;
    public int MonsterLibID; // `JiangHuBossMonsterConfig`
    public ushort MonsterTypeCnt;
    /// <summary>
    /// MonsterTypeCnt gives the number of entries, so the two must be set together; 15 is the
    /// limit.
    /// </summary>
    [Count(nameof(MonsterTypeCnt), 15)] public CSJiangHuBossMonsterEntry[] MonsterTypeList;
}

[Record]
public partial class CSJiangHuBossMonsterEntry { public uint MonsterID, LevelID; public int Count; }

[Message(9401)]
public partial class CSNotifyJiangHuBossPlayerData
{
    public ushort ProgressBattleCnt, ProgressBattleMaxCnt, TodayBattleCnt, TodayBattleMaxCnt, TodayBattleBossCnt;
    /// <summary>
    /// The full damage is this count times RecordMaxDamage plus TodayMaxDamage: if the unit were
    /// 1,000,000, damage of 2,500,000 would be 2 here and 500,000 there.
    /// </summary>
    public uint TodayMaxDamageCount; // in units of the parameter RecordMaxDamage
    public uint TodayMaxDamage; // the rest below one unit
    public uint TodayMaxBossPhase;
    public int ItemAddBossBattleCnt, ItemAddMonsterBattleCnt;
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
    public int SkillCount;
    [Count(nameof(SkillCount), 16)] public CSJiangHuBossSkillEntry[] SkillList;
}

[Record]
public partial class CSJiangHuBossSkillEntry { public uint SkillID; public int SkillLevel; }

[Message(9404)]
public partial class CSNotifyJiangHuBossActTime
{
    public int OpenTime; // server seconds
    public int EndTime;
}
