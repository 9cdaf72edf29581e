/*
 * Asks the player to confirm the purchase of a board item, and shows its price, its effect and how
 * many can still be bought today. Init must run first, as it supplies the item and the limit that
 * the confirm button reads. When the feast's data changes, Init runs again for the same item with
 * a fresh limit.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells an item that can be used on the board.</summary>
public sealed class FruitsFeastBuyItemTipUI : UIWindow
{
    [Child] private PriceTag m_price;
    private Image m_imgIcon;
    private ZorText m_textInfo;
    private Button m_btnCancel, m_btnConfirmation;
    private CSXianGuoItemConfigEntry m_cfg = new();
    private int m_left;

    private Cost Price => Cost.Money(m_cfg.BuyCurrencyType, m_cfg.BuyCurrencyNumber);

    public void Init(CSXianGuoItemConfigEntry cfg, int todayCanBuyCnt)
    {
        m_cfg = cfg;
        m_left = todayCanBuyCnt;
        // Without a known currency the price can't be put into words, so the window closes
        // instead.
        if (ItemConfigMgr.Instance.GetCurrencyTypeCfg(Price.Currency) is not { } currency)
        {
            Close();
            return;
        }

        UICommonCfg.SetSprite(m_imgIcon, cfg.Icon);
        m_price.ShowPrice(Price);
        m_textInfo.Text = string.Join(
            '\n',
            G.R(TextDefine.ID_LABEL_FEAST_BUY_ITEM, cfg.BuyCurrencyNumber, currency.CurrencyName, cfg.Name),
            G.R(TextDefine.ID_LABEL_FEAST_ITEMS_TO_BUY, cfg.Name, todayCanBuyCnt),
            G.R(TextDefine.ID_LABEL_FEAST_ITEM_EFFECT, cfg.Desc));
    }

    protected override void BindMemberProperty()
    {
        m_btnCancel.Clicked.Add(Close);
        m_btnConfirmation.Clicked.Add(() =>
        {
            if (m_left > 0 && Price.Check())
                FruitsFeastNetMgr.Instance.ReqXianGuoItemBuy(m_cfg.ItemID);

            // Closes whether or not a request was sent.
            Close();
        });
    }

    protected override void RegisterEvent() =>
        AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, () => Init(m_cfg, FruitsFeastDataMgr.Instance.CountOnSale(m_cfg)));
}
