namespace net;

/// <summary>Data of an item that is plain goods, in addition to the data of all items.</summary>
[Record]
public partial class CSGoodsDetail
{
    public uint LastUseTime;
}

/// <summary>A product that is sold for money.</summary>
[Record]
public partial class CSGoodsInfoEntry
{
    public uint GoodsID;

    /// <summary>The store's product ids, one for each published package of the game.</summary>
    [Fixed(5), Text(128)] public string[] PlatformID;

    public int SortID;
    [Text(256)] public string Name, Desc, ExtraDesc, FirstTimeDesc, Icon, BG;

    /// <summary>The price in coupons, while they are accepted.</summary>
    public int Coupon;

    public int Price;

    /// <summary>How much more than its price a gift pack is worth, in percent.</summary>
    public int DiscountRate;

    /// <summary>One of <see cref="ChargeGoods"/>.</summary>
    public byte GoodType;

    /// <summary>For premium currency: the amount, and the extra amount of the first purchase.</summary>
    public int Param1, Param2, Param3;

    /// <summary>How often it can be bought, each day and ever.</summary>
    public int DailyLimitNum, HisLimitNum;

    public CSBootyAwardList BootyList;

    /// <summary>The chapter that unlocks it.</summary>
    public int ChapterLimit;

    [Text(32)] public string ShowPrice1, ShowPrice2;
}
