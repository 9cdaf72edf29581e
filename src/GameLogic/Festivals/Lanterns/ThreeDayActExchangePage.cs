/*
 * Shows the exchange offers in the order of DangWei, together with the player's stock of the items
 * they cost. A card opens ShopBuyNewGoodsUI, and the count chosen there is sent with the offer's
 * DangWei.
 */
using net;

namespace Q9Game;

/// <summary>The event's exchange shop.</summary>
public sealed class ThreeDayActExchangePage : GrowthPage
{
    [Child] private GoodsGrid<ExchangeCard> m_goods;
    [Child] private HeldItems m_held;

    protected override int[] Events => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    protected override void RefreshUI()
    {
        // Offers without an award are left out, as their cards would have no goods to show. ToList
        // fixes the order, since the cards fetch their offers by index.
        var offers = ThreeDayDataMgr.Instance.Offers
            .Where(static offer => offer.BootyAwardList.AwardItemCnt > 0)
            .OrderBy(static offer => offer.DangWei)
            .ToList();
        m_held.ShowItems(offers.Select(static offer => offer.NeedItemID));
        m_goods.SetItems(offers.Count, (card, i) => ShowOffer(card, offers[i]));
    }

    private static void ShowOffer(ExchangeCard card, CSThreeDayActExchangeCfgEntry offer)
    {
        var goods = BootyHelper.GetBaseShowData(offer.BootyAwardList);
        var left = ThreeDayDataMgr.Instance.GetExchangesLeft(offer);
        var price = Cost.Item(offer.NeedItemID, offer.NeedItemCnt);
        // The callback keeps the goods, price and remaining count of this refresh.
        card.ShowItem(goods, () => ShopBuyNewGoodsUI.Open(
            (uint)goods.ItemId, goods.Num, left, price, count => ThreeDayNetMgr.Instance.ThreeDayActExchangeReq(offer.DangWei, count)));
        card.Note = Offers.LimitText(left, offer.LimitCnt);
        card.SoldOutTip = TextDefine.ID_LABEL_THREEDAY_LIMIT;
        card.Price.ShowPrice(price);
        card.SetMarks(left <= 0, isRed: price.IsMet);
    }
}
