namespace net;

[Message(4254)]
public partial class CSFinLevelReq
{
    public byte IsFin; // 0: the player left before its end
    public byte IsWin;
    public ulong BattleGID;
    public CSLevelFinStageClientData ClientData;
}

[Message(4255)]
public partial class CSFinLevelRes
{
    public ProtoResult Result;
    public uint LevelID;
    public byte IsWin;
    public uint BattleDurationTime; // seconds
    public CSBootyAwardList BootyList;
    [Count<int>("PlayerCount", 6)] public List<CSFinLevelStatDataEntry> PlayerStatDataList;

    // All of them are sent; the level's mode determines which one is used.
    public CSWuJingResultData WuJingResult;
    public CSWorldBossResultData WorldBossResult;
    public CSWuGuanResultData WuGuanResult;
    public CSXianDaoResultData XianDaoResult;
    public CSRoyalBattleResultData RoyalBattleResultData;
    public CSJiangHuBossResultData JiangHuBossResultData;
}

[Record]
public partial class CSFinLevelStatDataEntry
{
    public ulong RoleID;
    [Text(64)] public string RoleName;
    public byte BodyType; // `RoleBodyType`
    public int Head;
    public byte HeadSex;
    [Text(60)] public string HeadURL;
    public int HeadFrame, WorldID, KillMonsterNum;
}

[Record]
public partial class CSWuJingResultData
{
    public int Wave;
    public byte IsWaveRecord;
    public int CurBattleWaveCnt; // waves fought in this battle
}

/// <summary>Damage of more than 32 bits: the number of whole <c>RecordMaxDamage</c>, and the remainder.</summary>
[Record]
public partial class CSWorldBossResultData
{
    public int MaxWorldBossDamageCnt, WorldBossTotalDamage; // so far
    public int MaxDamageCount, TotalDamage; // in this battle
}

[Record]
public partial class CSWuGuanResultData
{
    public int Rank, RivalRank; // before the fight
    public byte IsTimeout;
}

[Record]
public partial class CSXianDaoResultData { public int StageID; }

[Record]
public partial class CSJiangHuBossResultData
{
    public int BossPhase;
    public uint TodayMaxDamageCount, TodayMaxDamage; // a count of whole RecordMaxDamage and the rest
    public int DamageCount; // damage in this battle: a count of whole RecordMaxDamage, and the rest in Damage
    public uint Damage;
}
