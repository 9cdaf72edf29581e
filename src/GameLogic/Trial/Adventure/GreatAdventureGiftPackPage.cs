/*
 * Turns each configured gift into a pack row, and refills the rows when gift purchases or shop
 * data change. Buying only sends a request: the remaining purchases change once the data manager
 * has stored the server's new counts and raised RefreshGiftShow.
 */
using net;

namespace Q9Game;

/// <summary>Offers packs of dice, free or for a price.</summary>
public sealed class GreatAdventureGiftPackPage : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IGreatAdventureUI_Event.RefreshGiftShow, IShopLogicEvent_Event.OnShopDataChange];

    protected override void RefreshUI() => GiftPackRow.FillInOrder(m_rows, GreatAdventureConfigMgr.Instance.Gifts.Select(CreatePack));

    private static GiftPack CreatePack(CSJHActivityGiftCfg gift) => new(
        GreatAdventureDataMgr.IsFree(gift)
            ? G.R(TextDefine.ID_ADVENTURE_FREE_PACK)
            : G.R(TextDefine.ID_ADVENTURE_PACK, gift.BootyList.FirstAward()?.AwardItemCnt ?? 0),
        gift.BootyList,
        GreatAdventureDataMgr.Instance.GetPurchasesLeft(gift), gift.LimitBuyCnt, Cost.Money(gift.CurrencyType, gift.CurrencyCnt), () => Buy(gift))
    {
        // An empty or null price text both end up as null, so Money holds either a text to show or
        // nothing.
        Money = Offers.PriceText(gift.CommodityID) is { Length: > 0 } price ? price : null,
        Tag = GiftPackRow.TagOf(gift.GiftType, gift.Discount, gift.CurrencyType),
        Activity = GreatAdventureDataMgr.Activity,
    };

    /// <summary>
    /// A gift whose commodity the shop finds is charged through the shop, by the ID of its goods.
    /// If the lookup gives null, the gift is requested by its own ID from the adventure's server
    /// messages.
    /// </summary>
    private static void Buy(CSJHActivityGiftCfg gift)
    {
        if (ShopDataMgr.Instance.GetGoodInfo((uint)gift.CommodityID) is { } goods)
            ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID);
        else
            GreatAdventureNetMgr.Instance.GreatAdventureGetGiftAwardReq(gift.GiftID);
    }
}
