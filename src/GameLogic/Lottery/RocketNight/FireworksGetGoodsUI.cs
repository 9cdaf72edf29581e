/*
 * Fills one list with tasks that earn rockets and one with packs on sale, and lets a toggle choose
 * which of them shows. Refresh rebuilds both from FireworksDataMgr when the window is created,
 * when the toggle changes and at each FireworksDataChange event. The row actions only send
 * requests through FireworksNetMgr, so the rows change once new state reaches the data manager and
 * raises that event.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Gives rockets for tasks, and sells them.</summary>
public sealed class FireworksGetGoodsUI : UIWindow
{
    [Child] private RowList<TierRow> m_deeds;
    [Child] private RowList<GiftPackRow> m_bargains;
    private Toggle m_toggleBuy;
    private Button m_btnQuickGet;
    private SceneObject m_goDeedsRed;

    private static FireworksDataMgr Data => FireworksDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_toggleBuy.Changed.Add(_ => Refresh());
        m_btnQuickGet.Clicked.Add(static () =>
        {
            // One request with total set covers the tasks together, so getType is left at 0.
            // CheckCanGetItem is also false once the event is over, and then the same tip appears.
            if (Data.CheckCanGetItem())
                FireworksNetMgr.Instance.YanHuaActGetItemReq(total: true, getType: 0);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_NO_REWARD_TO_GET);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IFireworksUI_Event.FireworksDataChange, Refresh);

    protected override void OnCreate() => Refresh();

    private static CSBootyAwardList MakeRockets(uint count) => DrawPrizes.MakeList(BootyItemType.BOOTY_ITEM_TYPE_GOODS, Data.Param.YanHuaItemID, count);

    /// <summary>Returns an action that runs only while the event is open, and else tells the player that it is over.</summary>
    private static Action OnlyWhileOpen(Action action) => () =>
    {
        // Tested at each click, not when the row is filled, since the window can still be open
        // when the event ends.
        if (FireworksDataMgr.IsOpen)
            action();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_ACTIVITY_FINISH);
    };

    private static Tier TierOf(CSYanHuaActGetItemCfgEntry condition)
    {
        var progress = Data.GetItemHasFinishCnt(condition.GetType);
        var isReached = progress >= condition.Param;
        // Puts the progress into the task's text: with a Param of 5, a progress of 3 takes the
        // second colour and 5 the first.
        var title = condition.Desc.Replace("{0}", $"<color=#{(isReached ? "258952" : "D70000")}>{progress}</color>");
        return new(title, MakeRockets(condition.ItemCnt), Tier.StateOf(isTaken: false, isReached),
            OnlyWhileOpen(() => FireworksNetMgr.Instance.YanHuaActGetItemReq(total: false, condition.GetType)))
        {
            ClaimText = TextDefine.ID_LABEL_FIREWORKS_GET,
            WaitingText = TextDefine.ID_LABEL_FIREWORKS_NOT_REACHED,
            WaitingAction = OnlyWhileOpen(static () => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_TASK_NOT_FINISH)),
        };
    }

    private static GiftPack PackOf(CSYanHuaBuyItemCfgEntry bargain)
    {
        var price = Cost.Money(bargain.MoneyType, bargain.MoneyCnt);
        // The price is checked at the click, because the player's money may have changed since the
        // row was filled.
        return new(G.R(TextDefine.ID_LABEL_FIREWORKS_NUM, bargain.BuyCnt), MakeRockets(bargain.BuyCnt), Left: 0, Limit: null, price, OnlyWhileOpen(() =>
        {
            if (price.Check())
                FireworksNetMgr.Instance.YanHuaActBuyItemReq(bargain.BuyCnt);
        }));
    }

    private void Refresh()
    {
        m_goDeedsRed.SetActive(Data.CheckCanGetItem());
        m_btnQuickGet.SceneObject.SetActive(!m_toggleBuy.IsOn);
        m_deeds.Show(!m_toggleBuy.IsOn);
        m_bargains.Show(m_toggleBuy.IsOn);
        TierRow.FillInOrder(m_deeds, Data.Conditions.Select(TierOf));
        GiftPackRow.FillInOrder(m_bargains, Data.Bargains.Select(PackOf));
    }
}
