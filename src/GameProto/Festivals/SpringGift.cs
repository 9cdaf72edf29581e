/*
 * Carries the sale of gifts with a purchase limit. The client asks for the configuration and for
 * its own purchases with requests that hold only a reserved byte, and it buys by `BagID`. Rewards
 * can come in the answer to the purchase or in a separate success notification, so a receiver has
 * to handle both.
 */
namespace net;

[Message(10245)]
public partial class CSXinChunLimitGiftCfgReq { public byte Reserve; }

[Message(10222)]
public partial class CSNotifyXinChunLimitGiftCfg
{
    [Count<int>("GiftCnt", 50)] public List<CSXinChunLimitGiftCfgEntry> GiftDataList;
}

[Record]
public partial class CSXinChunLimitGiftCfgEntry
{
    public uint BagID; // id of the product that is sold for money
    public uint MaxBuyCnt;
}

[Message(10227)]
public partial class CSNotifyXinChunGiftBuySuccAward
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10223)]
public partial class CSXinChunLimitGiftDataReq { public byte Reserve; }

[Message(10224)]
public partial class CSXinChunLimitGiftDataRes
{
    public ProtoResult Result;
    public uint PurchasedCnt;
    /// <summary>
    /// Takes up to 20 entries against 50 in the configuration, so join the two by `BagID` and
    /// expect gifts without an entry.
    /// </summary>
    [Count<uint>("BuyBagCnt", 20)] public List<CSXinChunLimitGiftEntry> BuyBagData;
}

[Record]
public partial class CSXinChunLimitGiftEntry
{
    public uint BagID, Price;
    public int LimitBuyCnt, BuyCnt;
    public uint BuyTime, ItemID;
}

[Message(10225)]
public partial class CSXinChunLimitGiftBuyReq { public uint BagID; }

[Message(10226)]
public partial class CSXinChunLimitGiftBuyRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
