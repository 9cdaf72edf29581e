namespace net;

[Message(10880)]
public partial class CSNotifySuperLimitGiftCfg
{
    [Count<int>("GiftCnt", 50)] public List<CSSuperLimitGiftCfgEntry> GiftDataList;
}

[Record]
public partial class CSSuperLimitGiftCfgEntry
{
    public uint DangWei; // tier
    public uint BuyType; // format of Discount: 1: currency discount, 2: percentage
    public uint CurrencyType, CurrencyCnt; // price
    public uint GoodsID; // id of the product that is sold for money; 0: paid with the currency
    public CSBootyAwardList BootyAwardList;
    public uint MaxBuyCnt;
    [Text(256)] public string Title;
    public uint Discount; // 0: none
}

[Message(10881)]
public partial class CSNotifySuperLimitGiftData
{
    [Count<int>("GiftCnt", 50)] public List<CSSuperLimitGiftEntry> SuperLimitGiftList;
}

/// <summary>How often the player bought the gift of a tier.</summary>
[Record]
public partial class CSSuperLimitGiftEntry { public uint DangWei, BuyCnt; }

[Message(10882)]
public partial class CSSuperLimitGiftBuyReq { public uint DangWei; }

[Message(10883)]
public partial class CSSuperLimitGiftBuyRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
