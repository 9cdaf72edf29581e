/*
 * Offers one kind of draw, single or multiple, with its cost in tokens and currency. Init stores
 * the kind and fills the labels, and the watched events run Refresh again. The draw itself is not
 * kept: labels and click each ask CardDraw.Create anew, so both follow the state at that moment.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Button to draw cards, with the price.</summary>
public sealed class CardDrawButton : UIWindowWidget
{
    private Button m_btnDraw;
    private ZorText m_textTimes, m_textFree, m_textTokens, m_textPrice;
    private Image m_imgTokens, m_imgPrice;
    private SceneObject m_goRed;
    private int m_type;
    private bool m_isMulti;

    /// <param name="caption">Text to show instead of the number of cards.</param>
    public void Init(int takeCardType, bool isMulti, string? caption = null)
    {
        m_type = takeCardType;
        m_isMulti = isMulti;
        // A null draw counts as one card here, so the label has a number even before the draw can
        // be created.
        m_textTimes.Text = caption ?? G.R(TextDefine.ID_CARD_TIMES, CardDraw.Create(m_type, m_isMulti)?.Count ?? 1);
        Refresh();
    }

    protected override void BindMemberProperty() => m_btnDraw.AddSingleClick(() => CardDraw.Create(m_type, m_isMulti)?.RequestDraw());

    protected override void RegisterEvent() => WatchUIEvents(
        Refresh,
        IQunYingLuUI_Event.UpdateTakeCardData,
        IQunYingLuUI_Event.UpdateTakeCardDataByType,
        IActorLogicEvent_Event.OnMainPlayerEquipChange);

    private static void ShowCost(Image image, ZorText text, string? icon, uint amount)
    {
        // An amount of 0 hides icon and number together, so only the parts of the cost that are
        // due are seen.
        image.SceneObject.SetActive(amount > 0);
        text.SetActive(amount > 0);
        UICommonCfg.SetSprite(image, icon);
        text.Text = $"{amount}";
    }

    private void Refresh()
    {
        // Without a draw the widgets stay as they were until a later event succeeds.
        if (CardDraw.Create(m_type, m_isMulti) is not { } draw)
            return;

        m_textFree.SetActive(draw.IsFree);
        m_goRed.SetActive(draw.IsFree || draw.IsPaidByTokens);
        ShowCost(m_imgTokens, m_textTokens, ItemConfigDataMgr.Instance.GetItemConfig(draw.Config.CostItemID)?.IconName, draw.Tokens);
        ShowCost(m_imgPrice, m_textPrice, UICommonCfg.GetCurrencyIconName((CurrencyType)draw.Config.MoneyType), draw.Price);
    }
}
