namespace net;

[Message(10850)]
public partial class CSWeekendGiftCfgNotify
{
    public int GoodsID; // id of the product that is sold for money
    public CSBootyAwardList PrizeList; // the big prize
    public int MaxBuyCnt; // purchases allowed
    public int GiftContentCnt;
    [Count(nameof(GiftContentCnt), 4)] public int[] GiftContentList; // GiftID of what the pack holds
    public int ContentCfgNum;
    [Count(nameof(ContentCfgNum), 8)] public CSWeekendGiftContentCfgEntry[] ContentCfgList;
}

[Record]
public partial class CSWeekendGiftContentCfgEntry
{
    public int GiftID;
    public int GiftType; // 1: the player chooses from the list
    public int BootyAwardNum;
    [Count(nameof(BootyAwardNum), 8)] public CSWeekendGiftBootyCfgEntry[] BootyAwardList;
}

[Record]
public partial class CSWeekendGiftBootyCfgEntry { public int BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10851)]
public partial class CSWeekendGiftDataNotify
{
    public uint ActID, ActSubID;
    public uint BuyCnt; // purchases made
    public int GiftContentCnt;
    [Count(nameof(GiftContentCnt), 4)] public CSWeekendGiftContentEntry[] GiftContentList;
}

[Record]
public partial class CSWeekendGiftContentEntry { public int GiftID, BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10852)]
public partial class CSWeekendGiftSetGiftReq
{
    public int GiftContentCnt;
    [Count(nameof(GiftContentCnt), 4)] public CSWeekendGiftSetGiftEntry[] GiftContentList;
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
    public int BuyInfoLen;
    [Count(nameof(BuyInfoLen), 20)] public CSWeekendGiftBuyInfoEntry[] BuyInfoList;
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
    public int FreeGiftCfgNum;
    [Count(nameof(FreeGiftCfgNum), 10)] public CSWeekendFreeGiftEntry[] FreeGiftCfgList;
}

[Record]
public partial class CSWeekendFreeGiftEntry
{
    public int DayNum; // from 1
    public int BootyAwardNum;
    [Count(nameof(BootyAwardNum), 3)] public CSBootyAwardList[] BootyAwardList;
}

[Message(10861)]
public partial class CSWeekendFreeGiftDataNotify
{
    public uint ActID, ActSubID;
    public int FreeAwardCnt;
    [Count(nameof(FreeAwardCnt), 7)] public uint[] FreeAwardTimeList; // server seconds of the claims
}

[Message(10862)]
public partial class CSWeekendFreeGiftGetAwardReq { public byte Reserved; }

[Message(10863)]
public partial class CSWeekendFreeGiftGetAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
