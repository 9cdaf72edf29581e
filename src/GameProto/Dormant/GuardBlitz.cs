/*
 * Carries a score activity with difficulties, daily score awards and a treasury with a free and a
 * senior tier. Message 9000 brings the configuration and 9001 the player's state, whose award
 * lists refer to the configuration by ID. The requests claim awards, change the difficulty or
 * report a click, and the id of each result is one above that of its request.
 */
namespace net;

[Message(9000)]
public partial class CSNotifyGuardBlitzCfg
{
    [Count<uint>("DifficultCnt", 10)] public List<CSGuardBlitzDifficultEntry> DifficultList;
    [Count<uint>("ScoreAwardCnt", 200)] public List<CSGuardBlitzScoreAwardEntry> ScoreAwardList;
    [Count<uint>("TreasuryAwardCnt", 50)] public List<CSGuardBlitzTreasuryAwardEntry> TreasuryAwardList;
    /// <summary>
    /// The parameters are pairs of FuncID and FuncValue, so a value has to be searched for by
    /// FuncID rather than taken by position.
    /// </summary>
    [Count<uint>("ParamCnt", 20)] public List<CSGuardBlitzParamEntry> ParamList;
}

[Record]
public partial class CSGuardBlitzDifficultEntry
{
    public int Difficult;
    /// <summary>
    /// Measured against MaxScore, not DailyMaxScore: with 500 needed, a MaxScore of 600 is enough
    /// even if the best score of the day is 200.
    /// </summary>
    public uint NeedMaxScore; // the best score it needs
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSGuardBlitzScoreAwardEntry
{
    public uint ID, NeedDailyMaxScore;
    [Text(1024)] public string Desc;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSGuardBlitzTreasuryAwardEntry
{
    public uint ID;
    public int NeedToken; // tokens it needs
    public CSBootyAwardList FreeBootyList;
    /// <summary>
    /// Belongs to the tier that IsSeniorTreasury opens, so one ID stands for two separate rewards.
    /// </summary>
    public CSBootyAwardList SeniorBootyList;
}

[Record]
public partial class CSGuardBlitzParamEntry { public uint FuncID, FuncValue; }

[Message(9001)]
public partial class CSNotifyGuardBlitzData
{
    public uint MaxScore, DailyMaxScore;
    public byte IsSeniorTreasury; // 1: the senior tier is open
    public uint NextWeekTime;
    public int Difficult;
    public byte IsClick;
    [Count<uint>("ScoreAwardCnt", 200)] public List<uint> ScoreAwardList; // the IDs of daily-score rewards taken
    /// <summary>
    /// The tier is part of the key, because both tiers share the same ID. An entry with ID 3 and
    /// IsSenior 0 says nothing about the senior reward of 3.
    /// </summary>
    [Count<uint>("TreasuryAwardCnt", 50)] public List<CSGuardBlitzTreasuryEntry> TreasuryAwardList;
}

[Record]
public partial class CSGuardBlitzTreasuryEntry
{
    public uint ID;
    public byte IsSenior; // 1: of the senior tier
}

[Message(9002)]
public partial class CSGuardBlitzScoreAwardReq { public uint ID; public byte IsAll; }

[Message(9003)]
public partial class CSGuardBlitzScoreAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9004)]
public partial class CSGuardBlitzTreasuryAwardReq { public uint ID; }

[Message(9005)]
public partial class CSGuardBlitzTreasuryAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9006)]
public partial class CSGuardBlitzChangeDifficultReq { public int Difficult; }

[Message(9007)]
public partial class CSGuardBlitzChangeDifficultRes { public ProtoResult Result; }

[Message(9008)]
public partial class CSGuardBlitzClickReq { public byte Reserve; }

[Message(9009)]
public partial class CSGuardBlitzClickRes { public ProtoResult Result; }
