using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The goods of any exchange shop, and what the player has to pay with. Lives on an <c>ExchangeShelf</c> of the template.</summary>
public sealed class ExchangeShelf : UIWindowWidget
{
    [Child] private GoodsGrid<GoodsCard> m_goods;
    [Child] private PriceTag m_refreshPrice;
    private Image m_imgMoney;
    private ZorText m_textMoney, m_textTip;
    private Button m_btnRefresh;
    private ExchangeShopType m_type;
    private CSExchangeShopItemData[] m_offers = [];
    private Cost m_refreshCost;

    /// <summary>Shows the last offer first.</summary>
    public bool IsReversed { get; set; }

    public void ShowShop(ExchangeShopType type)
    {
        m_type = type;
        m_textTip.Text = ShopConfigMgr.Instance.GetExchangeShopConfig(type)?.Desc ?? "";
        m_btnRefresh.SceneObject.SetActive(false);
        ShowOffers([]);
        if (GameClient.Instance.IsEntered) ShopNetMsgMgr.Instance.QueryExchangeShopReq(type);
    }

    protected override void BindMemberProperty() => m_btnRefresh.Clicked.Add(() =>
    {
        if (m_refreshCost.Check()) ShopNetMsgMgr.Instance.ExchangeShopRefreshReq(m_type);
    });

    protected override void RegisterEvent()
    {
        AddUIEvent<CSQueryExchangeShopRes>(IShopLogicEvent_Event.OnExchangeShopChange, OnExchangeShopChange);
        this.OnBelongingsChange(ShowMoney);
    }

    private void OnExchangeShopChange(CSQueryExchangeShopRes shop)
    {
        if (shop.Type_ != (byte)m_type) return;
        var all = shop.ExchangeShopData.AllItemData;
        ShowOffers([.. InOrder(all.ExchangeShopItemData.Kept(all.ExchangeShopItemCnt))]);
        if (ShopConfigMgr.Instance.GetExchangeShopRefrshCfg(m_type, shop.ExchangeShopData.RefreshCount) is not { } price) return;
        m_btnRefresh.SceneObject.SetActive(true);
        m_refreshPrice.ShowPrice(m_refreshCost = Cost.Money(price.CurrencyType, price.CostCount));
    }

    private IEnumerable<CSExchangeShopItemData> InOrder(CSExchangeShopItemData[] offers) => m_type switch
    {
        ExchangeShopType.EXCHANGE_SHOP_MIJING => offers.OrderBy(static offer => (offer.BuyCnt >= offer.BuyLimitCnt, offer.ExchangeShopItemNO)),
        ExchangeShopType.EXCHANGE_SHOP_FENJIE => offers.OrderBy(static offer => offer.ExchangeShopItemNO),
        _ => offers,
    };

    private void ShowOffers(CSExchangeShopItemData[] offers)
    {
        if (IsReversed) Array.Reverse(offers);
        m_offers = offers;
        m_goods.SetItems(offers.Length, (card, i) => ShowOffer(card, offers[i]));
        ShowMoney();
    }

    private void ShowOffer(GoodsCard card, CSExchangeShopItemData offer)
    {
        var (left, price) = (Math.Max(0, (int)offer.BuyLimitCnt - (int)offer.BuyCnt), Cost.Money(offer.CurrencyType, offer.CurrencyCount));
        card.ShowItem(BuyDialog.Describe(offer.ItemID, (int)offer.ItemCnt), () =>
            ShopBuyNewGoodsUI.Open(offer.ItemID, (int)offer.ItemCnt, left, price, count => ShopNetMsgMgr.Instance.ExchangeShopBuyReq(offer.ExchangeShopItemNO, m_type, count)));
        card.Note = G.R(TextDefine.ID_LABEL_SHOP_LEFT_CNT, left);
        card.Price.ShowPrice(price);
        card.Mark(left == 0);
    }

    private void ShowMoney()
    {
        m_imgMoney.SceneObject.SetActive(m_offers.Length > 0);
        m_textMoney.Text = "";
        if (m_offers.Length == 0) return;
        var money = Cost.Money(m_offers[0].CurrencyType, 0);
        UICommonCfg.SetSprite(m_imgMoney, UICommonCfg.GetCurrencyIconName(money.Currency));
        m_textMoney.Text = $"{UICommonCfg.GetCurrencyName(money.Currency)}: {money.Have}";
    }
}
