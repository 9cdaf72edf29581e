namespace net;

public enum TurnTableType { TURN_TABLE_TYPE_LUCKY = 1, TURN_TABLE_TYPE_DAREN = 2, TURN_TABLE_TYPE_CHARGE = 3 }

[Message(10010)]
public partial class CSNotifyTurnTableParamCfg
{
    [Count<uint>("TurnTableTypeCnt", 3)] public List<CSTurnTableParamCfgEntry> TurnTableParamCfgList;
}

[Record]
public partial class CSTurnTableParamCfgEntry
{
    public uint TurnTableType;
    public uint MultyTurnCnt; // number of turns of the multiple turn
    public uint CostMoneyType; // currency
    public uint CostMoneyCntOnce, CostMoneyCntMulty;
    public int FreeInterval; // seconds between free turns
}

[Message(10011)]
public partial class CSNotifyTurnTableBoxCfg
{
    [Count<uint>("TurnTableBoxBootyCfgCnt", 64)] public List<CSTurnTableBoxBootyCfgEntry> TurnTableBoxBootyCfgList;
}

[Record]
public partial class CSTurnTableBoxBootyCfgEntry
{
    public uint TurnTableType;
    public uint NeedTurnCnt; // number of turns that opens the box; also its id in requests
    public CSBootyAwardList BootyList;
    [Text(128)] public string BoxIcon;
}

[Message(10012)]
public partial class CSNotifyTurnTableCellCfg
{
    [Count<uint>("CellCnt", 64)] public List<CSTurnTableCellEntry> TurnTableCellList;
}

[Record]
public partial class CSTurnTableCellEntry
{
    public uint TurnTableType, CellID;
    public CSBootyAwardList BootyList;
    [Text(256)] public string ShowRate; // displayed probability
    public byte IsFinalReward;
    public int MinimumCntMin;
    public int MinimumCntMax; // number of turns that guarantees the grand prize
    public int CellType; // 1: marked as the grand prize, 2: as rare
}

/// <summary>The boxes already claimed.</summary>
[Message(10013)]
public partial class CSNotifyTurnTableAwardData
{
    public byte Total; // 1: the list is the whole state, 0: additions
    [Count<uint>("TurnTableTypeCnt", 3)] public List<CSTurnTableAwardEntry> TurnTableAwardList;
}

[Record]
public partial class CSTurnTableAwardEntry
{
    public uint TurnTableType;
    [Count<uint>("AwardBoxCnt", 64)] public List<uint> AwardBoxList; // NeedTurnCnt
}

[Message(10014)]
public partial class CSNotifyTurnTableTurnData
{
    public byte Total; // 1: the list is the whole state, 0: only what changed
    [Count<uint>("TurnTableTypeCnt", 3)] public List<CSTurnTableEntry> TurnTableList;
}

[Record]
public partial class CSTurnTableEntry
{
    public uint TurnTableType;
    public uint TotalTurnCnt; // turns made
    public uint LastFreeTime; // server seconds
    public byte IsHitFinalReward; // 1: the grand prize was won
}

[Message(10019)]
public partial class CSGetNotifyChargeTurnTableCfg
{
    [Count<uint>("CfgCnt", 32)] public List<CSChargeTurnTableCfgEntry> ChargeTurnTableCfgList;
    public uint CircleUnit; // diamonds for each turn beyond the tiers
    public uint StartCircleBuyDiamondVal; // diamonds from which CircleUnit counts, 0: never
}

[Record]
public partial class CSChargeTurnTableCfgEntry
{
    public uint BuyDiamondVal; // diamonds charged
    public uint TurnCnt; // turns they give in all
}

[Message(10020)]
public partial class CSNotifyTurnTableBuyDiamond
{
    public uint ActBuyDiamond; // charged during the event
}

[Message(10015)]
public partial class CSTurntableTurnReq { public uint TurnTableType, TurnCnt; }

[Message(10016)]
public partial class CSTurntableTurnRes
{
    public ProtoResult Result;
    public uint TurnTableType;
    public CSTurnTableHitCellList HitCellList;
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSTurnTableHitCellList
{
    [Count<uint>("HitCellCnt", 32)] public List<uint> HitCellID;
}

[Message(10017)]
public partial class CSGetTurnTableBoxAwardReq { public uint TurnTableType, NeedTurnCnt; }

[Message(10018)]
public partial class CSGetTurnTableBoxAwardRes
{
    public ProtoResult Result;
    public uint TurnTableType, NeedTurnCnt;
    public CSBootyAwardList BootyAwardList;
}
