namespace net;

[Message(10062)]
public partial class CSGetCumuChargeConfReq { public byte Reserved; }

[Message(10063)]
public partial class CSGetCumuChargeConfRes
{
    [Count<int>("EntryNum", 20)] public List<CSCumuChargeActEntry> CumuChargeActEntries;
}

[Record]
public partial class CSCumuChargeActEntry
{
    public int CumuMoneyNum; // amount to recharge; also the id of the tier in requests
    public CSBootyAwardList BootyAwardList;
}

[Message(10064)]
public partial class CSGetCumuChargeAwardReq
{
    public int CumuMoney; // CumuMoneyNum of the tier
}

[Message(10065)]
public partial class CSGetCumuChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10066)]
public partial class CSGetCumuChargeDataReq { public int Reserved; }

[Message(10067)]
public partial class CSGetCumuChargeDataRes
{
    public int CumuMoneyNum; // recharged so far
    [Count<int>("RecordNum", 20)] public List<CSCumuChargeActAwardRecord> CumuChargeActAwardRecord;
}

/// <summary>A tier whose reward was claimed, and when, in server seconds.</summary>
[Record]
public partial class CSCumuChargeActAwardRecord { public int CumuMoney, AwardTime; }
