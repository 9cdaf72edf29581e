/*
 * Covers the MiJing mode: pushed standings and award tables, a request for the player's data, and
 * battle reports. The finish request and the plain report share MiJingBattleResult, but only the
 * finish has a response to wait for.
 */
namespace net;

[Message(5700)]
public partial class CSNotifyPlayerMiJingData
{
    public int FreeBattleNum; // remaining free battles
    public int BattleCount;
    public uint BestScoreToday, BestScoreHis;
    public ushort Ranking;
    public uint MiJingScore;
}

[Message(5701)]
public partial class CSMiJingRankAwardConfigNotify
{
    /// <summary>
    /// One entry serves a whole span of ranks, so a rank of 7 is found in the entry from 4 to 10,
    /// not by indexing the list.
    /// </summary>
    [Count<uint>("ConfigCnt", 10)] public List<CSMiJingRankAwardEntry> ConfigList;
}

[Record]
public partial class CSMiJingRankAwardEntry { public int MinRank, MaxRank; public CSBootyAwardList BootyAwardList; }

[Message(5702)]
public partial class CSMiJingScoreAwardConfigNotify
{
    [Count<uint>("ConfigCnt", 100)] public List<CSMiJingScoreAwardEntry> ConfigList;
}

[Record]
public partial class CSMiJingScoreAwardEntry { public int MinScore, MaxScore; public CSBootyAwardList BootyAwardList; }

[Message(5703)]
public partial class CSPlayerMiJingDataReq { public byte Reserve; }

[Record]
public partial class MiJingBattleResult { public int MiJingMaxWave, MiJingScore; }

[Message(5704)]
public partial class CSMiJingBattleFinReq { public MiJingBattleResult BattleResult; }

[Message(5705)]
public partial class CSMiJingBattleFinRes { public ProtoResult Result; }

[Message(5706)]
public partial class CSMiJingReportBattle { public MiJingBattleResult BattleResult; }

/// <summary>
/// Numbering starts at 1, so a field left at its default of 0 matches no named tip.
/// </summary>
public enum MiJingTipsType
{
    ShowBossTipsType = 1,
    ShowEliteTipsType = 2,
    ShowBossFuriousTipsType = 3,
    ShowZhaoShiTipsType = 4,
    ShowCollectItemTipsType = 5,
}
