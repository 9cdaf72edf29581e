namespace net;

/// <summary>The treasury's wheel.</summary>
[Message(10211)]
public partial class CSNotifyXianJunActCfg
{
    public uint XianJunActCfgCnt;
    [Count(nameof(XianJunActCfgCnt), 12)] public CSXianJunActCfgEntry[] XianJunActCfgList;
    public uint WeeklyCumuBootyCfgCnt;
    [Count(nameof(WeeklyCumuBootyCfgCnt), 10)] public CSWeeklyCumuBootyCfgEntry[] WeeklyCumuBootyCfgList;
    public uint XianJunActParamCfgCnt;
    [Count(nameof(XianJunActParamCfgCnt), 20)] public CSXianJunActParamCfgEntry[] XianJunActParamCfgList;
}

[Record]
public partial class CSXianJunActCfgEntry
{
    public uint CellID, CellType;
    public CSBootyAwardList BootyList;
    [Text(256)] public string ShowRate; // displayed probability
}

[Record]
public partial class CSWeeklyCumuBootyCfgEntry
{
    public uint CumuCnt; // turns this week; also the id of the box in requests
    [Text(128)] public string Icon;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSXianJunActParamCfgEntry
{
    public uint FuncID; // 100 currency, 101 and 102 prices, 103 seconds between free turns, 107 turns at once, 108 guarantee
    public uint FuncValue;
}

[Message(10212)]
public partial class CSNotifyXianJunActData
{
    public uint TotalTurnCnt; // total of this week
    public uint XianYunValue; // luck, up to the guarantee
    public uint AwardCumuBootyCnt;
    [Count(nameof(AwardCumuBootyCnt), 10)] public uint[] AwardCumuBootyList; // CumuCnt of the claimed boxes
    public uint LastFreeTime; // server seconds
    public uint NextWeekTime; // server seconds
}

/// <summary>The latest winners, in a ring.</summary>
[Message(10217)]
public partial class CSNotifyGlobalXianJunActData
{
    public uint Idx; // slot of the next one
    public uint GlobalDataCnt;
    [Count(nameof(GlobalDataCnt), 10)] public CSGlobalXianJunActDataEntry[] GlobalDataList;
}

[Record]
public partial class CSGlobalXianJunActDataEntry { [Text(64)] public string Name; public CSBootyAwardList AwardList; }

[Message(10213)]
public partial class CSXianJunActTurnReq { public uint TurnCnt; }

[Message(10214)]
public partial class CSXianJunActTurnRes
{
    public ProtoResult Result;
    public CSXianJunActHitCellList HitCellList;
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSXianJunActHitCellList
{
    public uint HitCellCnt;
    [Count(nameof(HitCellCnt), 32)] public uint[] HitCellID;
}

[Message(10215)]
public partial class CSGetXianJunActBoxAwardReq { public uint CumuCnt; }

[Message(10216)]
public partial class CSGetXianJunActBoxAwardRes
{
    public ProtoResult Result;
    public uint CumuCnt;
    public CSBootyAwardList BootyAwardList;
}
