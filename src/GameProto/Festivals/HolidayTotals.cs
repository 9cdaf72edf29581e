/*
 * Carries two festival reward tracks, one for money recharged and one for currency spent. Each has
 * three pairs of messages, for the tiers, for claiming a reward and for the player's progress,
 * with the answer numbered one above its request. A reader needs both tiers and progress to tell
 * what can be claimed. The recharge track identifies a tier by its amount, the spending track by a
 * tier number.
 */
namespace net;

[Message(10176)]
public partial class CSGetFestCumuChargeConfReq { public byte Reserved; }

[Message(10177)]
public partial class CSGetFestCumuChargeConfRes
{
    [Count<int>("EntryNum", 20)] public List<CSFestCumuChargeActEntry> FestCumuChargeActEntries;
}

[Record]
public partial class CSFestCumuChargeActEntry
{
    /// <summary>
    /// Being the id as well, the amount has to be unique among the tiers. A tier of 100 is claimed
    /// with CumuMoney 100, and changing the amount detaches it from claims already recorded.
    /// </summary>
    public int CumuMoneyNum; // amount to recharge; also the id of the tier in requests
    public CSBootyAwardList BootyAwardList;
    [Text(1024)] public string ShowText;
}

[Message(10178)]
public partial class CSGetFestCumuChargeAwardReq
{
    public int CumuMoney; // CumuMoneyNum of the tier
}

[Message(10179)]
public partial class CSGetFestCumuChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10180)]
public partial class CSGetFestCumuChargeDataReq { public int Reserved; }

[Message(10181)]
public partial class CSGetFestCumuChargeDataRes
{
    /// <summary>
    /// With 250 recharged, tiers of 100 and 200 are reached and one of 300 is not. A reached tier
    /// is still open if it has no entry in the list below.
    /// </summary>
    public int CumuMoneyNum; // recharged so far
    [Count<int>("RecordNum", 20)] public List<CSFestCumuChargeActAwardRecord> FestCumuChargeActAwardRecord;
}

/// <summary>A tier whose reward was claimed, and when, in server seconds.</summary>
[Record]
public partial class CSFestCumuChargeActAwardRecord { public int CumuMoney, AwardTime; }

[Message(10182)]
public partial class CSGetFestCumuConsumeConfReq { public byte Reserved; }

[Message(10183)]
public partial class CSGetFestCumuConsumeConfRes
{
    public int ActivityID;
    public int EndTime; // server seconds
    [Count<int>("EntryNum", 20)] public List<CSFestCumuConsumeActEntry> FestCumuConsumeActEntries;
}

[Record]
public partial class CSFestCumuConsumeActEntry
{
    /// <summary>
    /// Identifies the tier in requests, so two tiers may ask for the same amount in different
    /// currencies.
    /// </summary>
    public int CumuMoneyLevel; // tier
    /// <summary>
    /// Selects the total to compare: find the CSFestCumuConsumeMoneyRecord of the same type and set
    /// its CumuMoney against CumuMoneyNum.
    /// </summary>
    public byte CumuMoneyType; // currency whose spending counts
    public int CumuMoneyNum; // amount to spend
    public CSBootyAwardList BootyAwardList;
    [Text(1024)] public string ShowText;
}

[Message(10184)]
public partial class CSGetFestCumuConsumeAwardReq { public int CumuMoneyLevel; }

[Message(10185)]
public partial class CSGetFestCumuConsumeAwardRes
{
    public ProtoResult Result;
    /// <summary>
    /// The tier is repeated so that the receiver can mark it as claimed without remembering its
    /// request.
    /// </summary>
    public int ActivityID, CumuMoneyLevel;
    public CSBootyAwardList BootyAwardList;
}

[Message(10186)]
public partial class CSGetFestCumuConsumeDataReq { public byte Reserved; }

[Message(10187)]
public partial class CSGetFestCumuConsumeDataRes
{
    public int ActivityID;
    [Count<int>("AwardRecordNum", 20)] public List<CSFestCumuConsumeActAwardRecord> FestCumuConsumeActAwardRecord;
    /// <summary>
    /// Totals are per currency, not per tier, so several tiers can share one record. A lookup must
    /// also cope with a currency that has no record.
    /// </summary>
    [Count<int>("CumuRecordNum", 20)] public List<CSFestCumuConsumeMoneyRecord> FestCumuConsumeMoneyRecord;
}

[Record]
public partial class CSFestCumuConsumeActAwardRecord
{
    public int CumuMoneyLevel;
    public byte CumuMoneyType;
    public int CumuMoney, AwardTime;
}

/// <summary>What the player spent of a currency.</summary>
[Record]
public partial class CSFestCumuConsumeMoneyRecord { public byte CumuMoneyType; public int CumuMoney; }
