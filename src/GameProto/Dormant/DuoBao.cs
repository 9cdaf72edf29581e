namespace net;

/// <summary>Prizes that the players draw lots for with tickets.</summary>
[Message(10142)]
public partial class CSNotifyDuoBaoActCfg
{
    [Count<uint>("CfgCnt", 20)] public List<CSDuoBaoActCfgEntry> CfgList;
    public uint RmbToTicket, DiamondToTicket;
}

[Record]
public partial class CSDuoBaoActCfgEntry
{
    public uint CellID;
    public CSBootyAwardList BootyList;
    public uint Round;
    public uint TotalTicketNum; // number of tickets in a round
    public uint MinTicketNum; // minimum number of tickets for an input
    public uint MaxTicketNum;
}

[Message(10143)]
public partial class CSNotifyDuoBaoActData
{
    [Count<uint>("CurrCellDataCnt", 6)] public List<CSDuoBaoActCellDataEntry> CurrCellDataList;
    [Count<uint>("NextCellIdCnt", 20)] public List<int> NextCellIdList; // the cells to come
}

[Record]
public partial class CSDuoBaoActCellDataEntry
{
    public uint CellID, CurrRound;
    public uint TicketNum; // tickets put in by all
    public uint PlayerTicketNum; // tickets put in by the player
    public uint AwardTime, NextRoundTime;
    [Text(64)] public string RoleName;
    public uint WorldID;
}

[Message(10145)]
public partial class CSNotifyDuoBaoActPlayerRecord
{
    [Count<uint>("RecordCnt", 200)] public List<CsDuoBaoPlayerRecordEntry> RecordList;
}

[Record]
public partial class CsDuoBaoPlayerRecordEntry
{
    public uint CellID, Round;
    [Count<uint>("RandNumCnt", 1024)] public List<int> RandNumList; // the player's numbers
    public byte IsAward; // 1: the prize was drawn
    public byte IsPlayerAward; // 1: the player has won it
    public uint TotalTicketNum, AwardNum;
}

[Message(10146)]
public partial class CSNotifyDuoBaoActRecord
{
    [Count<uint>("RecordCnt", 200)] public List<CsDuoBaoRecordEntry> RecordList;
}

[Record]
public partial class CsDuoBaoRecordEntry
{
    public uint CellID, Round, AwardNum;
    public ulong AwardRoleID;
    [Text(64)] public string AwardRoleName;
    public uint AwardWorldID;
}

[Message(10147)]
public partial class CSDuoBaoActInputReq { public uint CellID, TicketNum; }

[Message(10148)]
public partial class CSDuoBaoActInputRes
{
    public ProtoResult Result;
    public uint DuoBaoPoint;
    [Count<uint>("RandNumCnt", 1024)] public List<int> RandNumList; // the numbers received
}

[Message(10149)]
public partial class CSDuoBaoActFetchTicketReq { public byte Reserve; }

[Message(10150)]
public partial class CSDuoBaoActFetchTicketRes { public ProtoResult Result; }

[Message(10151)]
public partial class CSDuoBaoActDataReq { public byte Reserve; }

[Message(10152)]
public partial class CSDuoBaoActPlayerRecordReq { public byte Reserve; }

[Message(10153)]
public partial class CSDuoBaoActRecordReq { public byte Reserve; }
