/*
 * Shows an item with its icon, name and owned count, and reacts to taps. A tap sends a use request
 * if the player is online and owns one; online but without any, it leads to OfferPurchase, which
 * the add button calls directly. The board itself changes later, through
 * FruitsFeastDataMgr.UseFruitsFeastItem.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>An item below the board. A tap uses it, or opens its purchase if the player has none.</summary>
public sealed class FruitsFeastPop : UIEventItem<FruitsFeastPop>
{
    private Image m_imgIcon;
    private ZorText m_textNum, m_textName;
    private Button m_btnAdd;
    private CSXianGuoItemConfigEntry m_cfg = new();

    /// <summary>
    /// Looked up at each access, so a tap goes by the current count even if the label is older.
    /// Null counts as owning none.
    /// </summary>
    private CSXianGuoPlayerItemBuyEntry? Record => FruitsFeastDataMgr.Instance.GetXianGuoPlayerItemBuyData(m_cfg.ItemID);

    public void Init(CSXianGuoItemConfigEntry cfg)
    {
        m_cfg = cfg;
        m_textName.Text = cfg.Name;
        UICommonCfg.SetSprite(m_imgIcon, cfg.Icon);
        m_textNum.Text = Record is { ItemCnt: > 0 and var count } ? G.R(TextDefine.ID_LABEL_FEAST_ITEMS, count) : G.R(TextDefine.ID_LABEL_FEAST_NO_ITEMS, 0);
    }

    protected override void BindMemberProperty()
    {
        m_btnAdd.Clicked.Add(OfferPurchase);
        BindClickEvent(_ => PosUse());
    }

    private void PosUse()
    {
        if (!GameClient.Instance.IsEntered)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FEAST_OFFLINE);
        else if (Record?.ItemCnt > 0)
            FruitsFeastNetMgr.Instance.ReqXianGuoItemUse(m_cfg.ItemID);
        else
            OfferPurchase();
    }

    private void OfferPurchase()
    {
        var left = FruitsFeastDataMgr.Instance.CountOnSale(m_cfg);
        if (left > 0)
            GameEvent.Get<IFruitsFeastUI>().ShowFruitsFeastBuyItemTipUI(m_cfg, left);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FEAST_BOUGHT_ALL_TODAY);
    }
}
