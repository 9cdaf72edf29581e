/*
 * Holds three independent exchanges: items for money, one currency for another, and a request for
 * extra stamina. Each result carries a ProtoResult and a list of awards.
 */
namespace net;

[Message(4009)]
public partial class CSItemSellReq
{
    [Count<short>("SellItemCnt", 32)] public List<CSSingleItemSellData> SellItemData;
}

[Record]
public partial class CSSingleItemSellData
{
    public uint ItemGID; // the item's own id in the bag
    /// <summary>
    /// Counts units of the one item that ItemGID names, not of other items of the same kind.
    /// </summary>
    public uint ItemNum;
}

[Message(4010)]
public partial class CSItemSellRes
{
    public ProtoResult Result;
    public uint Yin, Tong;
    public CSBootyAwardList BootyList;
}

[Message(4033)]
public partial class CSMoneyExchangeReq { public uint GetMoneyType, GetMoneyCnt, CostMoneyType; }

[Message(4034)]
public partial class CSMoneyExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(4502)]
public partial class CSExchangeExtraStmaReq { public uint Reserve; }

[Message(4503)]
public partial class CSExchangeExtraStmaRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
