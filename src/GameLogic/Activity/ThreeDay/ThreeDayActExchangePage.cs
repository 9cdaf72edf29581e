using Engine;
using net;

namespace Q9Game;

/// <summary>The event's stall.</summary>
public sealed class ThreeDayActExchangePage : GrowthPage
{
    private const int c_onShelf = 3, c_shelfHeight = 348, c_margins = 12;

    private readonly List<ThreeDayActExchangeBarItem> m_barItemList = [];
    [Child] private GoodsGrid<ExchangeCard> m_goods;
    [Child] private HeldItems m_held;
    private RectTransform m_rectShelves, m_rectBarContent;
    private SceneObject m_itemBar;

    protected override int[] Changes => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    protected override void RefreshUI()
    {
        var offers = ThreeDayDataMgr.Instance.Offers.Where(static offer => offer.BootyAwardList.AwardItemCnt > 0).OrderBy(static offer => offer.DangWei).ToList();
        m_held.ShowItems(offers.Select(static offer => offer.NeedItemID));
        m_goods.SetItems(offers.Count, (card, i) => ShowOffer(card, offers[i]));
        AdjustIconNum(m_barItemList, (offers.Count + c_onShelf - 1) / c_onShelf, m_rectBarContent, m_itemBar);
        m_rectShelves.Height = (m_barItemList.Count * c_shelfHeight) + c_margins;
    }

    private static void ShowOffer(ExchangeCard card, CSThreeDayActExchangeCfgEntry offer)
    {
        var goods = BootyHelper.GetBaseShowData(offer.BootyAwardList.AwardItem[0]);
        var (left, price) = (ThreeDayDataMgr.Instance.GetExchangesLeft(offer), Cost.Item(offer.NeedItemID, offer.NeedItemCnt));
        card.ShowItem(goods, () => ShopBuyNewGoodsUI.Open((uint)goods.ItemId, goods.Num, left, price, count => ThreeDayNetMgr.Instance.ThreeDayActExchangeReq(offer.DangWei, count)));
        card.Note = Offers.LimitText(left, offer.LimitCnt);
        card.SoldOutTip = TextDefine.ID_LABEL_THREEDAY_LIMIT;
        card.Price.ShowPrice(price);
        card.Mark(left <= 0, isRed: price.IsMet);
    }
}

/// <summary>The board that a row of goods stands on.</summary>
public sealed class ThreeDayActExchangeBarItem : UIWindowWidget;
