using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Cell of a card in the exchange, with a mark if a bond needs it. A touch on the card or the price buys it.</summary>
public sealed class QunYingChangeItem : UIWindowWidget
{
    [Child] private CardItem m_card;
    private Button m_btnBuy;
    private Image m_imgCostIcon;
    private ZorText m_textCostNum;
    private SceneObject m_goDone, m_goNeedQuick;
    private CSExchangeShopItemData m_offer;

    private bool IsDone => m_offer.BuyCnt >= m_offer.BuyLimitCnt;

    public void SetValue(CSExchangeShopItemData offer)
    {
        m_offer = offer;
        if (QunYingDataMgr.Instance.GetCardEntryById(offer.ItemID) is { } card)
            m_card.SetIcon(card, offer.ItemCnt);

        m_card.BindClickEvent(_ => BuyCard());
        UICommonCfg.SetSprite(m_imgCostIcon, UICommonCfg.GetCurrencyIconName((CurrencyType)offer.CurrencyType));
        m_textCostNum.Text = $"{offer.CurrencyCount}";
        m_goDone.SetActive(IsDone);
        m_btnBuy.SceneObject.SetActive(!IsDone);
        ShowIfNeeded();
    }

    /// <summary>Marks the card if an unfinished bond needs it. That changes with the player's cards, too.</summary>
    public void ShowIfNeeded() => m_goNeedQuick.SetActive(!IsDone && QunYingDataMgr.Instance.IsNeedCardById(m_offer.ItemID));

    protected override void BindMemberProperty() => m_btnBuy.Clicked.Add(BuyCard);

    private void BuyCard()
    {
        if (!IsDone)
            ExchangeShopType.EXCHANGE_SHOP_CARD.StartPurchase(m_offer);
    }
}
