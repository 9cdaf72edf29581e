/*
 * Shows one list of rows in two ways: conditions whose rockets can be claimed, or bargains that
 * sell rockets, depending on the buy toggle. Refresh rebuilds the rows when the window is created,
 * when the toggle changes and when the fireworks data changes. A row's button only sends a request
 * to FireworksNetMgr; the list is redrawn by the data event.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The ways to get rockets: by deeds, or for money.</summary>
public sealed class FireworksGetGoodsUI : UIWindow
{
    private readonly List<GiftPackRow> m_rows = [];
    private Transform m_tfRows;
    private Toggle m_toggleBuy;
    private Button m_btnClose, m_btnQuickGet;
    private SceneObject m_goDeedsRed;

    private static FireworksDataMgr Data => FireworksDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_toggleBuy.Changed.Add(_ => Refresh());
        m_btnQuickGet.Clicked.Add(static () =>
        {
            // The quick claim sends true with type 0, whereas a single row sends false with its
            // own condition type.
            if (Data.CheckCanGetItem()) FireworksNetMgr.Instance.YanHuaActGetItemReq(true, 0);
            else UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_NO_REWARD_TO_GET);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IFireworksUI_Event.FireworksDataChange, Refresh);

    protected override void OnCreate() => Refresh();

    private static CSBootyAwardList Rockets(uint count) => DrawPrizes.Of(BootyItemType.BOOTY_ITEM_TYPE_GOODS, Data.Param.YanHuaItemID, count);

    /// <summary>
    /// Wraps a row's action so that the activity is checked at the tap, because it may end while
    /// the window stays open.
    /// </summary>
    private static Action WhileOpen(Action action) => () =>
    {
        if (FireworksDataMgr.IsOpen) action();
        else UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_ACTIVITY_FINISH);
    };

    private static void ShowCondition(GiftPackRow row, CSYanHuaActGetItemCfgEntry condition)
    {
        // Reaching the exact amount is enough: with Param 5, progress 5 is claimable and green,
        // while 4 stays red and a tap only shows a tip.
        var progress = Data.GetItemHasFinishCnt(condition.GetType);
        var isReached = progress >= condition.Param;
        var title = condition.Desc.Replace("{0}", $"<color=#{(isReached ? "258952" : "D70000")}>{progress}</color>");
        row.ShowPack(title, "", "", Rockets(condition.ItemCnt), WhileOpen(() =>
        {
            if (isReached) FireworksNetMgr.Instance.YanHuaActGetItemReq(false, condition.GetType);
            else UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_TASK_NOT_FINISH);
        }), !isReached);
        row.Price.ShowPrice(G.R(isReached ? TextDefine.ID_LABEL_FIREWORKS_GET : TextDefine.ID_LABEL_FIREWORKS_NOT_REACHED));
    }

    private static void ShowBargain(GiftPackRow row, CSYanHuaBuyItemCfgEntry bargain)
    {
        var price = Cost.Money(bargain.MoneyType, bargain.MoneyCnt);
        row.ShowPack(G.R(TextDefine.ID_LABEL_FIREWORKS_NUM, bargain.BuyCnt), "", "", Rockets(bargain.BuyCnt), WhileOpen(() =>
        {
            // Sends the request only if the price check passes at the moment of the tap.
            if (price.Check()) FireworksNetMgr.Instance.YanHuaActBuyItemReq(bargain.BuyCnt);
        }));
        row.Price.ShowPrice(price);
    }

    private void Refresh()
    {
        var isBuying = m_toggleBuy.IsOn;
        m_goDeedsRed.SetActive(Data.CheckCanGetItem());
        m_btnQuickGet.SceneObject.SetActive(!isBuying);
        // The row count must match the chosen source first, because the loop uses each row's index
        // to read that source.
        AdjustIconNum(m_rows, isBuying ? Data.Bargains.Length : Data.Conditions.Length, m_tfRows);
        foreach (var (i, row) in m_rows.Index())
        {
            if (isBuying) ShowBargain(row, Data.Bargains[i]);
            else ShowCondition(row, Data.Conditions[i]);
        }
    }
}
