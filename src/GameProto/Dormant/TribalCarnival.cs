/*
 * Carries the player's side of the carnival event, which has four parts: sign-in, gift packs,
 * lottery and score exchange. One push brings the state of all four, and each part has its own
 * requests. The state holds ids and counters, while names, prices and most awards are in
 * CSNotifyTribalCarnivalCfg, so both messages are needed to show the event. Claims and purchases
 * return awards with their result; signing for a missed day, choosing box contents and reporting a
 * click return the result only.
 */
namespace net;

[Message(10398)]
public partial class CSNotifyTribalCarnivalData
{
    public byte bIsAll; // 1: the whole state, 0: only what changed
    public byte bGfitRed;
    public CSTCLoginData LoginData;
    public CSTCGiftData GiftData;
    public CSTCLotteryData LotteryData;
    public CSTCExchangeBootyData ExchangeBootyData;
}

[Record]
public partial class CSTCLoginData
{
    /// <summary>
    /// Entries are matched to the sign-in config by LoginDay, which is also what both sign-in
    /// requests send.
    /// </summary>
    [Count<int>("LoginSignCnt", 10)] public List<CSTCLoginEntry> LoginSignList;
}

[Record]
public partial class CSTCLoginEntry { public int LoginDay; public byte Status; }

[Record]
public partial class CSTCGiftData { [Count<int>("GiftCnt", 10)] public List<CSTCGiftEntry> GiftList; }

[Record]
public partial class CSTCGiftEntry
{
    public int GiftID, BuyCnt;
    /// <summary>
    /// Shows what the player's boxes hold: CSTribalCarnivalSetBootyBoxReq picks a BootyID for one
    /// box of one gift, and the entry here gives the awards themselves, not that BootyID.
    /// </summary>
    [Count<int>("BootyBoxCnt", 6)] public List<CSTCGiftBootyEntry> BootyBoxList;
}

[Record]
public partial class CSTCGiftBootyEntry { public int BootyBoxID; public CSBootyAwardList BootyList; }

[Record]
public partial class CSTCLotteryData
{
    public int LotteryTicket;
    public int AllLotteryCnt; // draws made in all
    public int Mileage;
    /// <summary>
    /// Milestone is both the key and the threshold, so an entry is reached when Mileage is at least
    /// that number; HaveReceive tells whether it was claimed.
    /// </summary>
    [Count<int>("MilestoneCnt", 6)] public List<CSTCMilestoneEntry> MilestoneList;
    [Count<int>("TaskCnt", 15)] public List<CSTCTaskEntry> TaskList;
}

[Record]
public partial class CSTCMilestoneEntry { public int Milestone; public byte HaveReceive; }

[Record]
public partial class CSTCTaskEntry
{
    public int TaskID, Progress, CompleteTime;
    public byte HaveReceive;
    /// <summary>
    /// The task config carries a MaxProgress too, as a uint, so comparing or copying between them
    /// mixes signed and unsigned values.
    /// </summary>
    public int MaxProgress;
}

[Record]
public partial class CSTCExchangeBootyData
{
    public int ExchangeScore;
    /// <summary>
    /// ExchangeCnt in an entry is the player's own count, to be held against the limit of the same
    /// name in CSTCExchangeAwardCfgEntry.
    /// </summary>
    [Count<int>("ExchangeBootyCnt", 100)] public List<CSTCExchangeBootyEntry> ExchangeBootyList;
}

[Record]
public partial class CSTCExchangeBootyEntry { public int BootyID, ExchangeCnt; }

/// <summary>Signs for a day that was missed.</summary>
[Message(10399)]
public partial class CSTribalCarnivalSuppSignReq { public int LoginDay; }

[Message(10400)]
public partial class CSTribalCarnivalSuppSignRes { public ProtoResult Result; }

[Message(10401)]
public partial class CSTribalCarnivalRecvSignReq { public int LoginDay; }

[Message(10402)]
public partial class CSTribalCarnivalRecvSignRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10403)]
public partial class CSTribalCarnivalSetBootyBoxReq { public int GiftID, BootyBoxID, BootyID; }

[Message(10404)]
public partial class CSTribalCarnivalSetBootyBoxRes { public ProtoResult Result; }

[Message(10405)]
public partial class CSTribalCarnivalBuyGiftReq { public int GiftID; }

[Message(10406)]
public partial class CSTribalCarnivalBuyGiftRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10407)]
public partial class CSTribalCarnivalLotteryReq { public uint LotteryCnt; }

[Message(10408)]
public partial class CSTribalCarnivalLotteryRes
{
    public ProtoResult Result;
    public CSTribalCarnivalHitGridDataList HitGridData;
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSTribalCarnivalHitGridDataList
{
    /// <summary>
    /// Limited to 20, the same as the number of grids in the lottery config, so a change to either
    /// limit should consider the other.
    /// </summary>
    [Count<uint>("HitGridCnt", 20)] public List<uint> HitGridList;
}

[Message(10409)]
public partial class CSTribalCarnivalRecvTaskReq { public int TaskID; }

[Message(10410)]
public partial class CSTribalCarnivalRecvTaskRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10411)]
public partial class CSTribalCarnivalExchangeReq { public int iBootyID; }

[Message(10412)]
public partial class CSTribalCarnivalExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10413)]
public partial class CSTribalCarnivalMilestoneReq { public int Milestone; }

[Message(10414)]
public partial class CSTribalCarnivalMilestoneRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10415)]
public partial class CSTribalCarnivalClickGiftReq { public byte Reserve; }

[Message(10416)]
public partial class CSTribalCarnivalClickGiftRes { public ProtoResult Result; }
