namespace net;

/// <summary>The treasury's wheel.</summary>
[Message(10211)]
public partial class CSNotifyXianJunActCfg
{
    [Count<uint>("XianJunActCfgCnt", 12)] public List<CSXianJunActCfgEntry> XianJunActCfgList;
    [Count<uint>("WeeklyCumuBootyCfgCnt", 10)] public List<CSWeeklyCumuBootyCfgEntry> WeeklyCumuBootyCfgList;
    [Count<uint>("XianJunActParamCfgCnt", 20)] public List<CSXianJunActParamCfgEntry> XianJunActParamCfgList;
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
    [Count<uint>("AwardCumuBootyCnt", 10)] public List<uint> AwardCumuBootyList; // CumuCnt of the claimed boxes
    public uint LastFreeTime; // server seconds
    public uint NextWeekTime; // server seconds
}

/// <summary>The latest winners, in a ring.</summary>
[Message(10217)]
public partial class CSNotifyGlobalXianJunActData
{
    public uint Idx; // slot of the next one
    [Count<uint>("GlobalDataCnt", 10)] public List<CSGlobalXianJunActDataEntry> GlobalDataList;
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
    [Count<uint>("HitCellCnt", 32)] public List<uint> HitCellID;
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
