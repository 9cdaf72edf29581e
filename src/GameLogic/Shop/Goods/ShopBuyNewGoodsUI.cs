namespace Q9Game;

/// <summary>Asks for the count of a quick offer or an exchange. Only the server checks whether the player can pay.</summary>
public sealed class ShopBuyNewGoodsUI : BuyDialog
{
    private const int c_withoutLimit = 999;
    [Child] private CountPicker m_count;
    private ZorText m_textTitle, m_textBuy, m_textTip;
    private Cost m_unit;
    private Action<int>? m_buyAction;

    protected override Cost Total => m_unit with { Need = m_unit.Need * (uint)m_count.Count };

    /// <param name="perUnit">Items in each unit that is bought.</param>
    /// <param name="most">The maximum. 0 still offers one, and the server's refusal says why it can't be bought.</param>
    /// <param name="unit">Price of a unit; default shows none.</param>
    public static void Open(uint itemId, int perUnit, int most, Cost unit, Action<int> buy) =>
        UISys.Mgr.ShowWindowAsync<ShopBuyNewGoodsUI>(window => window.Init(TextDefine.ID_LABEL_COMM_EXCHANGE, (itemId, perUnit), (1, most), unit, buy));

    /// <param name="count">The maximum; 0 for all that are left.</param>
    /// <param name="buyCount">The count that is selected at first.</param>
    public void InitUI(QuickBuyItemData offer, int count, int buyCount)
    {
        var most = offer.GetCanBuyCnt(count > 0 ? count : c_withoutLimit);
        Init(TextDefine.ID_LABEL_COMM_BUY, (offer.m_itemID, 1), (Math.Min(buyCount, most), most), Cost.Money(offer.m_currencyType, offer.m_currencyNum),
            chosen => ShopNetMsgMgr.Instance.QuickBuyReq(offer.m_itemID, (uint)chosen));
    }

    protected override void Buy()
    {
        if (m_count.Count > 0)
            m_buyAction?.Invoke(m_count.Count);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QUICKBUY_ERROR_TIP_GOODS_LIMIT_BUY);
    }

    private void Init(TextDefine title, (uint Id, int PerUnit) item, (int First, int Most) count, Cost unit, Action<int> buy)
    {
        m_unit = unit;
        m_buyAction = buy;
        m_textTitle.Text = m_textBuy.Text = G.R(title);
        m_textTip.Text = G.R(title == TextDefine.ID_LABEL_COMM_BUY ? TextDefine.ID_LABEL_COMM_BUY_NUM : TextDefine.ID_LABEL_COMM_EXCHANGE_NUM);
        ShowGoods(item.Id, item.PerUnit);
        m_count.Init(count.First, count.Most, ShowTotal, () => unit.Affordable);
    }
}
