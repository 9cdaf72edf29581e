/*
 * Rewards the total spending of a currency in tiers. The configuration answer lists the tiers, and
 * the data answer lists the claimed ones together with the amounts spent, so progress can only be
 * shown once both have arrived. A claim names its tier by CumuMoneyLevel, not by the amount.
 */
namespace net;

[Message(10001)]
public partial class CSGetCumuConsumeConfReq { public byte Reserved; }

[Message(10002)]
public partial class CSGetCumuConsumeConfRes
{
    public int ActivityID;
    public int EndTime; // server seconds
    [Count<int>("EntryNum", 20)] public List<CSCumuConsumeActEntry> CumuConsumeActEntries;
}

[Record]
public partial class CSCumuConsumeActEntry
{
    public int CumuMoneyLevel; // tier
    public byte CumuMoneyType; // currency whose spending counts
    public int CumuMoneyNum; // amount to spend
    public CSBootyAwardList BootyAwardList;
}

[Message(10003)]
public partial class CSGetCumuConsumeAwardReq { public int CumuMoneyLevel; }

[Message(10004)]
public partial class CSGetCumuConsumeAwardRes
{
    public ProtoResult Result;
    public int ActivityID, CumuMoneyLevel;
    public CSBootyAwardList BootyAwardList;
}

[Message(10005)]
public partial class CSGetCumuConsumeDataReq { public byte Reserved; }

[Message(10006)]
public partial class CSGetCumuConsumeDataRes
{
    public int ActivityID;
    [Count<int>("AwardRecordNum", 20)] public List<CSCumuConsumeActAwardRecord> CumuConsumeActAwardRecord;
    /// <summary>
    /// Kept per currency because each tier names the one it counts: a tier with CumuMoneyType 2 and
    /// CumuMoneyNum 500 is measured against the CumuMoney of the entry with type 2.
    /// </summary>
    [Count<int>("CumuRecordNum", 20)] public List<CSCumuConsumeMoneyRecord> CumuConsumeMoneyRecord;
}

[Record]
public partial class CSCumuConsumeActAwardRecord
{
    public int CumuMoneyLevel;
    public byte CumuMoneyType;
    public int CumuMoney, AwardTime;
}

/// <summary>What the player spent of a currency.</summary>
[Record]
public partial class CSCumuConsumeMoneyRecord { public byte CumuMoneyType; public int CumuMoney; }
