namespace net;

[Message(5505)]
public partial class CSNotifyWorldBossActTime
{
    public int OpenTime, EndTime; // server seconds
}

public enum WorldBossStatus
{
    WORLD_BOSS_STATUS_INIT = 0,
    WORLD_BOSS_STATUS_PREPARE = 1,
    WORLD_BOSS_STATUS_START = 2,
    WORLD_BOSS_STATUS_END = 3, // all bosses are beaten
    WORLD_BOSS_STATUS_FIN = 4, // treated like END
}

[Message(4183)]
public partial class CSNotifyWorldBossData
{
    public int Status; // `WorldBossStatus`
    public int CurrStage; // the current boss's place in the list, from 1
    [Count<int>("BossCount", 12)] public List<CSWorldBossDataEntry> BossList;
}

[Record]
public partial class CSWorldBossDataEntry
{
    public uint LevelID, MonsterID;
    public int BossHpMaxRecordCnt, BossHp; // bars left, and what is left of the current one
    public int BossMaxHpMaxRecordCnt, BossMaxHp; // bars in all, and the size of one
}

[Message(5500)]
public partial class CSNotifyPlayerWorldBossData
{
    public int MaxDamageCount, TotalDamage; // damage dealt: how often `RecordMaxDamage`, and the rest
    public int BuyBattleNum; // tries bought today
    public int BattleCount; // battles fought today
    public int WatchAdNum; // tries earned by videos today
    public int LeftBattleCnt; // tries left
}

[Message(5501)]
public partial class CSBuyBossBattleCountReq { public byte Reserve; }

[Message(5502)]
public partial class CSBuyBossBattleCountRes { public ProtoResult Result; }

[Message(5506)]
public partial class CSQueryWorldBossRandSkillReq { public byte Reserve; }

[Message(5507)]
public partial class CSQueryWorldBossRandSkillRes
{
    public ProtoResult Result;
    public CSWorldBossRandSkillData SkillData;
}

[Record]
public partial class CSWorldBossRandSkillData
{
    [Count<int>("SkillCount", 20)] public List<CSBattleLevelWorldSkillEntry> SkillList;
}

[Message(5503)]
public partial class CSBossReRandSkillReq { public byte Reserve; }

[Message(5504)]
public partial class CSBossReRandSkillRes
{
    public ProtoResult Result;
    public int WorldBossBuyReRandSkillCnt; // rerolls bought
}
