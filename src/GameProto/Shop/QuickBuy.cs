/*
 * Lets the player buy items directly for currency: one message gives the offers with their
 * conditions, another today's counts, matched by ItemID, and a request makes the purchase. Gold
 * has its own request and answer.
 */
namespace net;

[Message(4323)]
public partial class CSQuickBuyConfigNotify
{
    [Count<uint>("CfgNum", 128)] public List<CSQuickBuyConfigEntry> ConfigList;
}

[Record]
public partial class CSQuickBuyConfigEntry
{
    public uint ItemID;
    /// <summary>
    /// Test for 0 before subtracting BuyedCnt: both are unsigned, so 0 minus 3 would wrap to
    /// 4294967293.
    /// </summary>
    public uint limitCnt; // 0: no limit
    public int RequiredLevel, RequiredDifficult, RequiredChapter;
    public int CurrencyType, CurrencyNum; // price
}

[Message(4324)]
public partial class CSQuickBuyData
{
    [Count<uint>("Num", 128)] public List<CSQuickBuyItemData> BuyedItemList;
}

/// <summary>How many of an item the player bought today.</summary>
[Record]
public partial class CSQuickBuyItemData { public uint ItemID, BuyedCnt; }

[Message(4325)]
public partial class CSQuickBuyReq { public uint ItemID, Cnt; }

[Message(4326)]
public partial class CSQuickBuyRes { public CSBootyAwardList BootyList; public ProtoResult Result; }

[Message(4310)]
public partial class CSQuickBuyGoldReq { public int Diamond; }

[Message(4311)]
public partial class CSQuickBuyGoldRes { public ProtoResult Result; public int Gold; }
