namespace net;

/// <summary>A draw that climbs from layer to layer.</summary>
[Message(10371)]
public partial class CSNotifyPeakActCfg
{
    public uint CostType; // currency
    public uint OneCostCnt; // price of a draw
    public uint TenCostCnt; // price of the multiple draw
    [Count<uint>("CfgCnt", 32)] public List<CSPeakRewardCfgEntry> CfgList;
    public uint MultiDrawCnt;
}

[Record]
public partial class CSPeakRewardCfgEntry
{
    public uint DangWei; // layer, 1 at the bottom
    public uint AwardNO; // unique over all layers
    public uint IsEnterNext; // leads to the next layer
    [Text(256)] public string ShowRate; // displayed probability
    public byte IsOptional; // 1: the player chooses the prize
    [Count<int>("OptionalBootyCfgCnt", 5)] public List<CSPeakActOptionalBootyCfgEntry> OptionalBootyCfgList;
}

[Record]
public partial class CSPeakActOptionalBootyCfgEntry { public uint BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10372)]
public partial class CSNotifyPeakActData
{
    public uint FreeResetTime; // seconds to the next free draw
    public uint FloorCnt; // the player's layer
    [Count<uint>("RecordCnt", 10)] public List<uint> RecordList; // AwardNO of the latest wins
    public int Rounds; // rounds completed
    [Count<int>("RoundAwardCnt", 5)] public List<int> RoundAwardList; // Rounds of the claimed boxes
    [Count<int>("OptionalBootyCnt", 30)] public List<CSPeakActOptionalBootyEntry> OptionalBootyList;
}

[Record]
public partial class CSPeakActOptionalBootyEntry { public uint AwardNO, BootyID; }

[Message(10375)]
public partial class CSNotifyPeakActRoundsCfg
{
    [Count<int>("CfgCnt", 10)] public List<CSPeakSuperAwardCfgEntry> CfgList;
}

[Record]
public partial class CSPeakSuperAwardCfgEntry
{
    public uint ActivitySubID;
    public int Rounds; // number of rounds that opens the box
    [Text(128)] public string ICON; // sprite
    public uint AwardID;
    public CSBootyAwardList BootyAwardList;
}

[Message(10373)]
public partial class CSPeakActDrawReq { public uint DrawCnt; }

[Message(10374)]
public partial class CSPeakActDrawRes
{
    public ProtoResult Result;
    public int AwardNO; // where the draw ended
    public CSBootyAwardList BootyAwardList;
}

[Message(10505)]
public partial class CSPeakActRoundsReq { public int Rounds; }

[Message(10506)]
public partial class CSPeakActRoundsRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10507)]
public partial class CSPeakActSetOptionalBootyReq { public uint DangWei, AwardNO, BootyID; }

[Message(10508)]
public partial class CSPeakActSetOptionalBootyRes { public ProtoResult Result; }
