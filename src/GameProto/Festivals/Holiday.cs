namespace net;

/// <summary>The look of the festival event: names of sprites and colours.</summary>
[Message(10201)]
public partial class CSNotifyFestActCfg
{
    public uint ActivityID;
    [Text(256)] public string EntranceName;
    [Text(128)] public string EntranceIcon;
    [Text(128)] public string BottomFrame; // prefix of the window's sprites
    [Text(128)] public string Banner, BottomBanner, ForegroundRes, SelectTextColor, SelectStrokeColor, UnSelectTextColor;
    [Text(128)] public string UnSelectStrokeColor;
    public int ChangeTextYOffset;
}

[Message(10193)]
public partial class CSNotifyFestLevelLimitGiftCfg
{
    [Count<int>("GiftCnt", 50)] public List<CSFestLevelLimitGiftCfgEntry> GiftDataList;
}

[Record]
public partial class CSFestLevelLimitGiftCfgEntry
{
    public uint DangWei; // tier
    public uint BuyType; // 0: free, 1: for currency, 2: for money
    public uint CurrencyType, CurrencyCnt; // price
    public uint GoodsID; // id of the product that is sold for money
    public CSBootyAwardList BootyAwardList;
    public uint MaxBuyCnt;
    [Text(256)] public string Title;
    public uint Discount; // for money the worth in percent of the price, for currency the tenths of the price that are left to pay
}

[Message(10194)]
public partial class CSNotifyFestLevelLimitGiftData
{
    [Count<int>("GiftCnt", 50)] public List<CSFestLevelLimitGiftEntry> LevelLimitGiftList;
}

/// <summary>How often the player bought the gift of a tier.</summary>
[Record]
public partial class CSFestLevelLimitGiftEntry { public uint DangWei, BuyCnt; }

[Message(10195)]
public partial class CSFestLevelLimitGiftBuyReq { public uint DangWei; }

[Message(10196)]
public partial class CSFestLevelLimitGiftBuyRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
