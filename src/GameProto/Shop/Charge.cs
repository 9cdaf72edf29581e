/*
 * Covers purchases for money: the player's purchase history, the check before a payment, buying
 * with coupons and the notice of a payment's result. The answer to the check echoes both goods ids
 * and can carry the address of a web page for paying.
 */
namespace net;

/// <summary>All purchases of the player for money.</summary>
[Message(4304)]
public partial class CSChargeDataRes
{
    public int Rmb; // notes spent
    [Count<short>("DataNum", 200)] public List<CSChargeDataEntry> ChargeData;
}

[Record]
public partial class CSChargeDataEntry
{
    public int GoodID;
    /// <summary>
    /// Does not identify a kind of product by itself, because kinds can share a number: 9 is both
    /// Hamper and CelebrationPack, so GoodID must tell those apart.
    /// </summary>
    public byte GoodType; // one of `ChargeGoods`
    public int BuyNum, TodayBuyNum; // purchases ever, and today
    public int LastBuyTime; // server seconds
}

[Message(4305)]
public partial class CSChargeCheckReq { public uint GoodId, GoodTrueId; }

[Message(4306)]
public partial class CSChargeCheckRes
{
    public ProtoResult Result;
    public uint GoodId, GoodTrueId;
    public byte IsWebPay;
    [Text(512)] public string WebPayUrl;
}

[Message(4335)]
public partial class CSUseCouponBuyGoodsReq { public uint GoodsID; }

[Message(4336)]
public partial class CSUseCouponBuyGoodsRes { public ProtoResult Result; public int CostCoupon, LeftCoupon; }

[Message(4309)]
public partial class CSNotifyChargeSucc
{
    public ProtoResult Result;
    public uint GoodID;
    [Text(64)] public string OrderID;
    public int AddDiamond, AddExtraDiamond, Money;
    [Text(256)] public string GoodName;
    [Text(16)] public string CurrencyType; // currency code of the payment
    public byte IsCoupon;
    public ulong OrderNo;
    public int PayType;
}
