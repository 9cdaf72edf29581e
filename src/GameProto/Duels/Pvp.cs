/*
 * Defines the data exchanged about player duels: reward tables, progress and claims, the area's
 * worlds, revival, battle results, statistics and likes. The types only hold fields. Message types
 * are sent on their own under their number, while Record types are nested inside them. Each Req
 * here has its Res under the next number, as 6417 and 6418. Reward tables and progress arrive in
 * separate messages, so a reader has to join them by id.
 */
namespace net;

[Message(6415)]
public partial class CSPvpNotifyAwardCfg
{
    [Count<int>("DailyCfgCnt", 20)] public List<CSPvpAwardDailyBattleCfgEntry> DailyCfgList;
    [Count<int>("DivisionCfgCnt", 20)] public List<CSPvpAwardDivisionCfgEntry> DivisionCfgList;
    [Count<int>("SeasonBattleCfgCnt", 20)] public List<CSPvpAwardSeasonBattleCfgEntry> SeasonBattleCfgList;
    /// <summary>
    /// Uses the same entry type as DivisionCfgList, so a DivisionID alone does not tell which of
    /// the two rewards is meant; keep the lists apart when reading them.
    /// </summary>
    [Count<int>("SeasonDivisionCfgCnt", 20)] public List<CSPvpAwardDivisionCfgEntry> SeasonDivisionCfgList;
}

[Record]
public partial class CSPvpAwardDailyBattleCfgEntry
{
    /// <summary>
    /// Signed here but unsigned as FuncID in the daily data entry. C# widens both to long when
    /// comparing them, so a negative id matches nothing there.
    /// </summary>
    public int PvpDailyFuncID;
    public uint FuncVal;
    [Text(1024)] public string FuncName;
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSPvpAwardDivisionCfgEntry { public uint DivisionID; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSPvpAwardSeasonBattleCfgEntry
{
    public uint SeasonBattleNum;
    public CSBootyAwardList BootyAwardList;
}

/// <summary>The season so far, and the rewards already claimed.</summary>
[Message(6416)]
public partial class CSPvpNotifyAwardData
{
    public int Score, DivisionID, DailyBattleNum;
    public uint DailyDamage;
    public int DailyKillNum, DailyAssistNum, SeasonBattleNum;
    /// <summary>
    /// An entry here means the reward was claimed. There is no flag for it, so an unclaimed reward
    /// is recognised by its missing entry.
    /// </summary>
    [Count<int>("DailyDataCnt", 20)] public List<CSPvpAwardDailyBattleDataEntry> DailyDataList;
    [Count<int>("DivisionDataCnt", 20)] public List<CSPvpAwardDivisionDataEntry> DivisionDataList;
    [Count<int>("SeasonBattleDataCnt", 20)] public List<CSPvpAwardSeasonBattleDataEntry> SeasonBattleDataList;
    public int BestDivisionID;
}

[Record]
public partial class CSPvpAwardDailyBattleDataEntry { public uint FuncID, FuncValue; }

[Record]
public partial class CSPvpAwardDivisionDataEntry { public uint DivisionID; }

[Record]
public partial class CSPvpAwardSeasonBattleDataEntry { public uint SeasonBattleNum; }

[Message(6417)]
public partial class CSPvpGetAwardReq { public byte AwardType; public uint AwardParam, AwardParamValue; }

[Message(6418)]
public partial class CSPvpGetAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(6419)]
public partial class CSPvpAllAwardReq
{
    /// <summary>
    /// Holds types alone, without the parameters that CSPvpGetAwardReq adds, so one request covers
    /// whole types. The count is a single byte.
    /// </summary>
    [Count<byte>("AwardTypeCnt", 3)] public List<byte> AwardTypeList;
}

[Message(6420)]
public partial class CSPvpAllAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

/// <summary>The worlds that play against each other, and their champion.</summary>
[Message(6422)]
public partial class CSPvpNotifyAreaInfo
{
    public int AreaID;
    [Count<uint>("WorldCnt", 20)] public List<CSPvpWorldInfoEntry> WorldList;
    /// <summary>
    /// Check this before using WuliZhiZunPlayer. That field has no Present attribute tying it to
    /// this byte, so its being there does not prove that a champion exists.
    /// </summary>
    public byte HasWuliZhiZun;
    public CSPlayerRankData WuliZhiZunPlayer;
    public uint EndTime;
}

[Record]
public partial class CSPvpWorldInfoEntry { public int WorldID; }

[Message(6423)]
public partial class CSPvpReliveReq { public byte Reverse; }

[Message(6424)]
public partial class CSPvpReliveRes { public ProtoResult Result; }

[Message(6425)]
public partial class CSPvpBattleFinReq { public PvpBattleResult BattleResult; }

[Message(6426)]
public partial class CSPvpBattleFinRes { public ProtoResult Result; public PvpBattleStatisticResult StatisticResult; }

[Record]
public partial class PvpBattleResult
{
    [Count<int>("PlayerCount", 10)] public List<PvpBattlePlayerData> PlayerData;
}

[Record]
public partial class PvpBattleStatisticResult
{
    /// <summary>
    /// Match these entries to those of PvpBattleResult by RoleID, not by position; nothing in the
    /// two records promises the same order.
    /// </summary>
    [Count<int>("PlayerCount", 10)] public List<PvpBattlePlayerStatisticData> PlayerData;
}

[Record]
public partial class PvpBattlePlayerStatisticData
{
    public ulong RoleID;
    /// <summary>
    /// ScoreDelta is signed because a battle can also cost score: 1200 with a delta of -15 becomes
    /// 1185.
    /// </summary>
    public int ScoreDelta, Rank, AssistCnt;
    public uint Damage;
    public int KillCnt;
}

[Message(6433)]
public partial class CSPvpNotifyStatisticData
{
    public uint Rank1stCnt, WinCnt, KillCnt, MaxCumuWin;
    /// <summary>
    /// The 20 belongs to the message format and is independent of the parameter
    /// PvpHisBattleDataMaxCnt; raising only the parameter makes no more room here.
    /// </summary>
    [Count<int>("HisBattleDataCnt", 20)] public List<CsPvpHisBattleDataEntry> HisBattleDataList;
}

[Record]
public partial class CsPvpHisBattleDataEntry
{
    public int KillCnt, DiedCnt, Score, ScoreDelta, Rank;
    public uint RecordTime; // server seconds
}

[Message(6434)]
public partial class CSPvpStatueLikeReq { public byte Reserved; }

[Message(6435)]
public partial class CSPvpStatueLikeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(6436)]
public partial class CSPvpStatueLikeDataReq { public byte Reserved; }

[Message(6437)]
public partial class CSPvpStatueLikeDataRes { public uint LikeNum; }

[Message(6438)]
public partial class CSPvpPlayerLikeDataReq { public byte Reserved; }

[Message(6439)]
public partial class CSPvpPlayerLikeDataRes { public byte CanLike; }

[Record]
public partial class CSPvpDataInfo { public int DivisionID; }

[Record]
public partial class PvpBattlePlayerData
{
    /// <summary>
    /// The battle report in CSPvpBattleFinReq has no rank or score change. Those come back in
    /// PvpBattlePlayerStatisticData under the same RoleID.
    /// </summary>
    public ulong RoleID;
    public int KillCnt, DiedCnt, Level, AssistCnt;
    public uint Damage;
}
