/*
 * Lists the configured gifts as packs and buys the one that is tapped. RefreshUI builds all packs
 * anew, so purchases left and prices follow the current data when the gift or shop events arrive.
 */
using net;

namespace Q9Game;

/// <summary>Sells packs of dice: free, for a currency or for real money.</summary>
public sealed class GreatAdventureGiftPackPage : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IGreatAdventureUI_Event.RefreshGiftShow, IShopLogicEvent_Event.OnShopDataChange];

    protected override void RefreshUI() => GiftPackRow.FillInOrder(m_rows, GreatAdventureConfigMgr.Instance.Gifts.Select(CreatePack));

    private static GiftPack CreatePack(CSJHActivityGiftCfg gift) => new(
        G.R(GreatAdventureDataMgr.IsFree(gift) ? TextDefine.ID_ADVENTURE_FREE_PACK : TextDefine.ID_LABEL_GREAT_ADVENTURE_TITLE_GIFT), gift.BootyList,
        GreatAdventureDataMgr.Instance.GetPurchasesLeft(gift), gift.LimitBuyCnt, Cost.Money(gift.CurrencyType, gift.CurrencyCnt), () => Buy(gift))
    {
        // A CommodityID of 0 means that the pack has no price in real money; the null leaves the
        // currency cost passed above.
        Money = gift.CommodityID == 0 ? null : Offers.PriceText(gift.CommodityID),
        Tag = GiftPackRow.TagOf(gift.GiftType, gift.Discount, gift.CurrencyType),
        Activity = GreatAdventureDataMgr.Activity,
    };

    private static void Buy(CSJHActivityGiftCfg gift)
    {
        // Goods found in the shop data go to the charge check under their own GoodsID. Otherwise
        // the server is asked by GiftID, and the listener in GreatAdventureNetMgr shows the
        // rewards.
        if (ShopDataMgr.Instance.GetGoodInfo((uint)gift.CommodityID) is { } goods) ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID);
        else GreatAdventureNetMgr.Instance.GreatAdventureGetGiftAwardReq(gift.GiftID);
    }
}
