namespace net;

[Message(4307)]
public partial class CSQueryGoodsInfoReq { public byte Reverse; }

/// <summary>The charge goods.</summary>
[Message(4308)]
public partial class CSQueryGoodsInfoRes
{
    public ProtoResult Result;
    [Count<uint>("GoodsCount", 128)] public List<CSGoodsInfoEntry> GoodsList;
}

/// <summary>Asks for the goods of a shop, one of <see cref="ResDef.ShopTypeEnum"/>.</summary>
[Message(4314)]
public partial class CSGetShopItemReq { public byte ShopType; }

[Message(4315)]
public partial class CSGetShopItemRes
{
    public ProtoResult Result;
    public byte ShopType;
    [Count<int>("ShopItemCount", 512)] public List<CSOneShopItemData> ShopItemList;
}

[Record]
public partial class CSOneShopItemData
{
    public uint ShopID, ItemID;
    public int ItemCount; // pieces on offer
    public int BuyItemCount; // pieces bought
    public int CurrencyType;
    public int CurrencyNum; // 0: free
    public int Discount; // tenths of the price to pay, 0: full price
    public byte IsRare, IsSpecial, IsBuy;
    public uint RefreshTime; // server seconds at which it appeared
    public uint DurationTime; // seconds it stays, 0: no limit
}

[Message(4322)]
public partial class CSShopRefreshItemNumNotify
{
    public byte ShopType;
    public uint Count; // refreshes made
    public uint NextMoneyType, NextMoney; // price of the next one; type 0: there is none
}

[Message(4302)]
public partial class CSBuyShopItemReq
{
    public int ShopID;
    public uint Idx; // place in the shop's list, from 0
}

[Message(4303)]
public partial class CSBuyShopItemRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4312)]
public partial class CSBossBuyItemReq { public int BossEventID, BuyIdx; }

[Message(4313)]
public partial class CSBossBuyItemRes { public ProtoResult Result; public int BossEventID, BuyIdx; }

[Message(4316)]
public partial class CSBuyGoldReq { public int GoldID; }

[Message(4317)]
public partial class CSBuyGoldRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4320)]
public partial class CSShopRefreshItemReq { public byte ShopType; }

[Message(4321)]
public partial class CSShopRefreshItemRes { public ProtoResult Result; }

[Message(2022)]
public partial class CSBuyStmaReq { public byte Reserve; }

[Message(2023)]
public partial class CSBuyStmaRes { public ProtoResult Result; }

[Message(4007)]
public partial class CSItemUseReq
{
    public uint ItemGID; // the item's own id in the bag
    public uint ItemNum, ItemID;
    [Count<uint>("ParamCnt", 30)] public List<int> Param;
}

[Message(4008)]
public partial class CSItemUseRes
{
    public ProtoResult Result;
    public uint ItemGID, ItemID, ItemNum;
    public byte ItemFuncID;
    public CSBootyAwardList BootyAwardList;
}

[Message(2054)]
public partial class CSNotifyCreateRoleBuyCnt { public byte Reserved; }

[Message(2055)]
public partial class CSNotifyLevelGiftFirstBuy { public byte Reserved; }

[Record]
public partial class CSChooseBootyEntry { public uint BootyID; public CSBootyAwardList BootyList; }
