namespace net;

[Message(11500)]
public partial class CSQueryExchangeShopReq
{
    public byte Type_; // `ExchangeShopType`
}

[Message(11501)]
public partial class CSQueryExchangeShopRes
{
    public byte Type_;
    public CSExchangeShopData ExchangeShopData;
    public int RefreshTime; // seconds of the day, 0: the day's end
}

[Record]
public partial class CSExchangeShopData
{
    public uint RefreshCount; // manual refreshes made
    public CSExchangeShopAllItemData AllItemData;
}

[Record]
public partial class CSExchangeShopAllItemData
{
    [Count<short>("ExchangeShopItemCnt", 512)] public List<CSExchangeShopItemData> ExchangeShopItemData;
}

[Record]
public partial class CSExchangeShopItemData
{
    public uint ExchangeShopItemNO, ItemID;
    public uint ItemCnt; // number of items per exchange
    public byte CurrencyType;
    public uint CurrencyCount; // price of one exchange
    public uint BuyCnt, BuyLimitCnt; // exchanges made, and allowed
    public byte BuyLimitType; // unused
}

[Message(11502)]
public partial class CSExchangeShopBuyReq
{
    public uint ExchangeShopItemNO;
    public byte Type_;
    public int ExchangeShopItemNum; // number of exchanges
}

[Message(11503)]
public partial class CSExchangeShopBuyRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(11504)]
public partial class CSExchangeShopRefreshReq { public byte Type_; }

[Message(11505)]
public partial class CSExchangeShopRefreshRes { public ProtoResult Result; public byte Type_; }
