namespace net;

[Message(10850)]
public partial class CSWeekendGiftCfgNotify
{
    public int GoodsID; // id of the product that is sold for money
    public CSBootyAwardList PrizeList; // the big prize
    public int MaxBuyCnt; // purchases allowed
    [Count<int>("GiftContentCnt", 4)] public List<int> GiftContentList; // GiftID of what the pack holds
    [Count<int>("ContentCfgNum", 8)] public List<CSWeekendGiftContentCfgEntry> ContentCfgList;
}

[Record]
public partial class CSWeekendGiftContentCfgEntry
{
    public int GiftID;
    public int GiftType; // 1: the player chooses from the list
    [Count<int>("BootyAwardNum", 8)] public List<CSWeekendGiftBootyCfgEntry> BootyAwardList;
}

[Record]
public partial class CSWeekendGiftBootyCfgEntry { public int BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10851)]
public partial class CSWeekendGiftDataNotify
{
    public uint ActID, ActSubID;
    public uint BuyCnt; // purchases made
    [Count<int>("GiftContentCnt", 4)] public List<CSWeekendGiftContentEntry> GiftContentList;
}

[Record]
public partial class CSWeekendGiftContentEntry { public int GiftID, BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10852)]
public partial class CSWeekendGiftSetGiftReq
{
    [Count<int>("GiftContentCnt", 4)] public List<CSWeekendGiftSetGiftEntry> GiftContentList;
}

[Record]
public partial class CSWeekendGiftSetGiftEntry { public int GiftID, BootyID; }

[Message(10853)]
public partial class CSWeekendGiftSetGiftRes { public ProtoResult Result; }

[Message(10854)]
public partial class CSWeekendGiftBuyGiftNotify { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10855)]
public partial class CSWeekendGiftWinnerDataNotify
{
    public uint GetAwardTime; // server seconds, 0: not claimed
    public CSRoleBaseShowData RoleBaseData; // RoleID 0: no winner yet
}

[Message(10856)]
public partial class CSWeekendGiftGetPrizeReq { public byte Reserved; }

[Message(10857)]
public partial class CSWeekendGiftGetPrizeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

/// <summary>Asks for a page of the server's purchases.</summary>
[Message(10858)]
public partial class CSWeekendGiftBuyInfoListReq
{
    public byte Index; // position of the page; only its low byte is sent
}

[Message(10859)]
public partial class CSWeekendGiftBuyInfoListRes
{
    public ProtoResult Result;
    public byte Index;
    [Count<int>("BuyInfoLen", 20)] public List<CSWeekendGiftBuyInfoEntry> BuyInfoList;
}

[Record]
public partial class CSWeekendGiftBuyInfoEntry { [Text(64)] public string RoleName; public uint BuyTime; }

[Message(10870)]
public partial class CSWeekendGiftBuyTotalNum
{
    public int TotalBuyNum; // of the whole server
}

[Message(10860)]
public partial class CSWeekendFreeGiftCfgNotify
{
    [Count<int>("FreeGiftCfgNum", 10)] public List<CSWeekendFreeGiftEntry> FreeGiftCfgList;
}

[Record]
public partial class CSWeekendFreeGiftEntry
{
    public int DayNum; // from 1
    [Count<int>("BootyAwardNum", 3)] public List<CSBootyAwardList> BootyAwardList;
}

[Message(10861)]
public partial class CSWeekendFreeGiftDataNotify
{
    public uint ActID, ActSubID;
    [Count<int>("FreeAwardCnt", 7)] public List<uint> FreeAwardTimeList; // server seconds of the claims
}

[Message(10862)]
public partial class CSWeekendFreeGiftGetAwardReq { public byte Reserved; }

[Message(10863)]
public partial class CSWeekendFreeGiftGetAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
