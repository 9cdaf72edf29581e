namespace net;

/// <summary>A draw that climbs from layer to layer.</summary>
[Message(10371)]
public partial class CSNotifyPeakActCfg
{
    public uint CostType; // currency
    public uint OneCostCnt; // price of a draw
    public uint TenCostCnt; // price of the multiple draw
    public uint CfgCnt;
    [Count(nameof(CfgCnt), 32)] public CSPeakRewardCfgEntry[] CfgList;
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
    public int OptionalBootyCfgCnt;
    [Count(nameof(OptionalBootyCfgCnt), 5)] public CSPeakActOptionalBootyCfgEntry[] OptionalBootyCfgList;
}

[Record]
public partial class CSPeakActOptionalBootyCfgEntry { public uint BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10372)]
public partial class CSNotifyPeakActData
{
    public uint FreeResetTime; // seconds to the next free draw
    public uint FloorCnt; // the player's layer
    public uint RecordCnt;
    [Count(nameof(RecordCnt), 10)] public uint[] RecordList; // AwardNO of the latest wins
    public int Rounds; // rounds completed
    public int RoundAwardCnt;
    [Count(nameof(RoundAwardCnt), 5)] public int[] RoundAwardList; // Rounds of the claimed boxes
    public int OptionalBootyCnt;
    [Count(nameof(OptionalBootyCnt), 30)] public CSPeakActOptionalBootyEntry[] OptionalBootyList;
}

[Record]
public partial class CSPeakActOptionalBootyEntry { public uint AwardNO, BootyID; }

[Message(10375)]
public partial class CSNotifyPeakActRoundsCfg
{
    public int CfgCnt;
    [Count(nameof(CfgCnt), 10)] public CSPeakSuperAwardCfgEntry[] CfgList;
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
