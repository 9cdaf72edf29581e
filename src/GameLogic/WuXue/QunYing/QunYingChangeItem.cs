/*
 * Shows one offer of the card exchange and lets the player buy it. SetValue keeps the offer, and
 * Ask reads it from there when the button is clicked. Ask first checks the currency, then puts a
 * question, and the request is sent only from the action of that question. Once the limit is
 * reached, a mark takes the place of the button.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A card on offer, marked when a bond still lacks it.</summary>
public sealed class QunYingChangeItem : UIWindowWidget
{
    [Child] private CardItem m_card;
    private Button m_btnBuy;
    private Image m_imgCostIcon;
    private ZorText m_textCostNum;
    private SceneObject m_goDone, m_goNeedQuick;
    private CSExchangeShopItemData m_offer;

    public void SetValue(CSExchangeShopItemData offer)
    {
        m_offer = offer;
        var isDone = offer.BuyCnt >= offer.BuyLimitCnt;
        if (QunYingDataMgr.Instance.GetCardEntryById(offer.ItemID) is { } card) m_card.SetIcon(card, offer.ItemCnt);
        UICommonCfg.SetSprite(m_imgCostIcon, UICommonCfg.GetCurrencyIconName((CurrencyType)offer.CurrencyType));
        m_textCostNum.Text = $"{offer.CurrencyCount}";
        m_goDone.SetActive(isDone);
        m_btnBuy.SceneObject.SetActive(!isDone);
        // A card that can no longer be bought is not marked as needed, even if a bond lacks it.
        m_goNeedQuick.SetActive(!isDone && QunYingDataMgr.Instance.IsNeedCardById(offer.ItemID));
    }

    protected override void BindMemberProperty() => m_btnBuy.Clicked.Add(Ask);

    private void Ask()
    {
        // Both are taken before the question is shown, so the purchase keeps to the offer that was
        // asked about, even if SetValue has since put another one into this item.
        var (currency, number) = ((CurrencyType)m_offer.CurrencyType, m_offer.ExchangeShopItemNO);
        if (!ActorHelper.CheckCurrencyEnough(currency, m_offer.CurrencyCount)) return;
        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_QYL_CARD_TIP),
            m_content = G.R(TextDefine.ID_LABEL_QYL_CARD_EXCHANGE_TIP, m_offer.CurrencyCount, UICommonCfg.GetCurrencyName(currency)),
            m_showOnceTag = "QunYingChange",
            m_showOnceText = G.R(TextDefine.ID_COLOR_COMM_CONFIRM_SHOW_ONCE),
            m_defaultIsOn = false,
        };
        question.SetClickAction(1, () => ShopNetMsgMgr.Instance.ExchangeShopBuyReq(number, ExchangeShopType.EXCHANGE_SHOP_CARD, 1));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
