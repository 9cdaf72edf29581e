/*
 * Fills a grid with the quick offers, each opening its buy window on a tap. The base class calls
 * ShowGoods only while HasGoods lets the group be visible.
 */
using ResDef;

namespace Q9Game;

/// <summary>Lists all quick offers.</summary>
public sealed class ShopGroupMarketUI : ShopGroupItemBase
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    protected override int[] Events => [IShopLogicEvent_Event.OnShopDirectedBuyItemChange];

    protected override bool HasGoods => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SHOP_HOT) && Data.QuickBuyOffers.Count > 0;

    /// <summary>
    /// The card's index is the offer's index in QuickBuyOffers, so count and lookup must use the
    /// same list.
    /// </summary>
    protected override void ShowGoods() => m_goods.SetItems(Data.QuickBuyOffers.Count, static (card, i) =>
    {
        var offer = Data.QuickBuyOffers[i];
        card.ShowItem(
            BuyDialog.Describe(offer.m_itemID, 1),
            () => GameEvent.Get<IShopUI>().ShowShopNewBuyGoddsUIById((int)offer.m_itemID, (int)offer.m_limitCnt, buyCount: 1));
        // An offer whose limit is 0 gets no note about how many are left.
        if (offer.m_limitCnt > 0)
            card.Note = G.R(TextDefine.ID_LABEL_SHOP_LEFT_CNT, offer.GetCanBuyCnt(int.MaxValue));

        card.Price.ShowPrice(Cost.Money(offer.m_currencyType, offer.m_currencyNum));
        card.SetMarks(offer.IsSoldOut);
    });
}
