/*
 * Runs the card exchange: offers, price of a manual refresh, and countdown to the next restock.
 * OnCreate only sends a query; the page is filled by Refresh when the answer arrives as an event.
 * Refresh also restarts the timer that drives UpdateTime, and OnDestroy ends it. Changes of cards
 * or bonds update only the marks of the offers.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Page to exchange the currency from salvaged cards for new ones.</summary>
public sealed class QunYingChangeUI : ChildPageBase
{
    private const ExchangeShopType c_shop = ExchangeShopType.EXCHANGE_SHOP_CARD;

    private readonly List<QunYingChangeItem> m_offers = [];
    private Transform m_tfContent;
    private SceneObject m_itemChangeItem;
    private ZorText m_textNextRefreshTime;
    private Button m_btnRefresh;
    [Child] private CostRow m_cost;
    /// <summary>
    /// Null before the first answer, and when no price is configured for the refresh count; the
    /// refresh button then does nothing.
    /// </summary>
    private ExchangeShopRefreshConfig? m_price;
    private GameTimer? m_timer;
    private long m_restockTime;

    protected override void BindMemberProperty() => m_btnRefresh.AddSingleClick(() =>
    {
        // The request goes out only if the cost check succeeds.
        if (m_price is not null && Cost.Money(m_price.CurrencyType, m_price.CostCount).Check())
            ShopNetMsgMgr.Instance.ExchangeShopRefreshReq(c_shop);
    });

    protected override void RegisterEvent()
    {
        AddUIEvent<CSQueryExchangeShopRes>(IShopLogicEvent_Event.OnExchangeShopChange, Refresh);
        WatchUIEvents(ShowNeeded, IQunYingLuUI_Event.UpdateQunYingBagUI, IQunYingLuUI_Event.UpdateQunYingChapeterData);
    }

    protected override void OnCreate() => ShopNetMsgMgr.Instance.QueryExchangeShopReq(c_shop);

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);

    private void Refresh(CSQueryExchangeShopRes res)
    {
        // The event carries answers for other shops too, which must not replace these offers.
        if (res.Type_ != (byte)c_shop)
            return;

        // The cells hold on to their offers for later clicks, so they are given a copy and not the
        // message's own data.
        var stock = ProtoUtil.Copy(res.ExchangeShopData)!;
        AdjustIconNum(m_offers, stock.AllItemData.ExchangeShopItemCnt, m_tfContent, m_itemChangeItem);
        foreach (var (item, offer) in m_offers.Zip(stock.AllItemData.ExchangeShopItemData))
            item.SetValue(offer);

        // The price depends on how often the shop was refreshed, so it is looked up again with
        // each answer.
        m_price = ShopConfigMgr.Instance.GetExchangeShopRefrshCfg(c_shop, stock.RefreshCount);
        m_cost.ShowCosts(m_price is null ? [] : [Cost.Money(m_price.CurrencyType, m_price.CostCount)]);
        // The shop restocks once a day. RefreshTime is in seconds since midnight.
        var sinceRestock = (TimeUtil.GetServerTodaySeconds(isUTC: false) + TimeUtil.DaySeconds - res.RefreshTime) % TimeUtil.DaySeconds;
        // At second 72000 of the day with a RefreshTime of 18000, sinceRestock is 54000, so 32400
        // seconds are left. At second 3600 it is 72000, which leaves 14400. Exactly at the restock
        // it is 0 and a full day is left.
        m_restockTime = TimeUtil.GetServerSeconds() + TimeUtil.DaySeconds - sinceRestock;
        // Ends the timer of an earlier answer before a new one takes its field.
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, nameof(QunYingChangeUI), 1, UpdateTime);
        UpdateTime();
    }

    private void ShowNeeded() => m_offers.ForEach(static offer => offer.ShowIfNeeded());

    private void UpdateTime()
    {
        // Clamped, so a late tick shows 0 and not a negative time.
        var left = Math.Max(0, m_restockTime - TimeUtil.GetServerSeconds());
        m_textNextRefreshTime.Text = G.R(TextDefine.ID_LABEL_QUNYING_NEW_OFFERS_IN, TimeUtil.GetFormatTimeAuto(left, " : "));
        if (left == 0)
            GameTimerMgr.Instance.DestroyTimer(ref m_timer); // the server sends the new stock
    }
}
