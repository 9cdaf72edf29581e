using System.Globalization;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the goods of an exchange shop, and the player's money for it. Bound to an <c>ExchangeShelf</c> node of the template.</summary>
public sealed class ExchangeShelf : UIWindowWidget
{
    private const string c_inStockColor = "258952", c_soldOutColor = "E53937";

    [Child] private GoodsGrid<ExchangeCard> m_goods;
    private Image m_imgMoney;
    private ZorText m_textMoney, m_textTip;
    private Button m_btnMoney;
    private ExchangeShopType m_type;

    /// <summary>
    /// Whether it stands in the general store on the map. There the server's last offer comes first, in place of the shop's own order, and a tap on sold-out
    /// goods only tells that none are left.
    /// </summary>
    public bool IsInGeneralStore { get; set; }

    private Cost Money => Cost.Money(m_type.Currency(), 0);

    public void ShowShop(ExchangeShopType type)
    {
        m_type = type;
        m_textTip.Text = ShopConfigMgr.Instance.GetExchangeShopConfig(type)?.Desc ?? "";
        ShowOffers([]);
        if (GameClient.Instance.IsEntered)
            ShopNetMsgMgr.Instance.QueryExchangeShopReq(type);
    }

    protected override void BindMemberProperty() => m_btnMoney.Clicked.Add(() => EquipItem.SimpleClickFunc(Money.ShownItemId));

    protected override void RegisterEvent()
    {
        AddUIEvent<CSQueryExchangeShopRes>(IShopLogicEvent_Event.OnExchangeShopChange, OnExchangeShopChange);
        this.OnBelongingsChange(ShowMoney);
    }

    private void OnExchangeShopChange(CSQueryExchangeShopRes shop)
    {
        if (shop.Type_ != (byte)m_type)
            return;

        var all = shop.ExchangeShopData.AllItemData;
        var offers = all.ExchangeShopItemData.CopyAll();
        ShowOffers(IsInGeneralStore ? offers : [.. m_type.SelectOffers(offers)]);
    }

    private void ShowOffers(CSExchangeShopItemData[] offers)
    {
        if (IsInGeneralStore)
            Array.Reverse(offers);

        m_goods.SetItems(offers.Length, (card, i) => ShowOffer(card, offers[i]));
        ShowMoney();
    }

    private void ShowOffer(ExchangeCard card, CSExchangeShopItemData offer)
    {
        var left = offer.GetCountLeft();
        card.ShowItem(BuyDialog.Describe(offer.ItemID, (int)offer.ItemCnt), () =>
        {
            // In some shops sold-out goods can be tapped, see ChecksPriceOfSoldOut. Then the purchase only tells what the player lacks to pay.
            if (left == 0)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_EXCHANGE_NO_CNT);

            m_type.StartPurchase(offer);
        });
        card.Note = G.R(TextDefine.ID_LABEL_MENPAI_EXCHANGE_CNT_LEFT, $"<color=#{(left > 0 ? c_inStockColor : c_soldOutColor)}>{left}</color>");
        card.SoldOutTip = !IsInGeneralStore && m_type.ChecksPriceOfSoldOut() ? null : TextDefine.ID_TIPS_MENPAI_EXCHANGE_NO_CNT;
        card.Price.ShowPrice(offer.Price());
        card.SetMarks(left == 0, hasStamp: false);
    }

    private void ShowMoney()
    {
        var hasMoney = Money.Currency != default;
        m_btnMoney.SceneObject.SetActive(hasMoney);
        var have = Money.Have.ToString(m_type == ExchangeShopType.EXCHANGE_SHOP_CARD ? "N0" : "D", CultureInfo.InvariantCulture);
        m_textMoney.Text = hasMoney ? G.R(TextDefine.ID_LABEL_NAMED, UICommonCfg.GetCurrencyName(Money.Currency), have) : "";
        if (hasMoney)
            UICommonCfg.SetSprite(m_imgMoney, UICommonCfg.GetCurrencyIconName(Money.Currency));
    }
}
