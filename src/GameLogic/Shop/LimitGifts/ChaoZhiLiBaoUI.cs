/*
 * Lists the limited packs and starts their purchase. OnCreate records the visit, starts the
 * countdown and draws the rows; later events redraw them through RefreshUI, which takes the sorted
 * packs and the remaining counts from ChaoZhiLiBaoDataMgr. A press in a row passes the checks of
 * GiftPackRow and comes back to Buy with the pack's entry.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Sells the limited packs, some for money and some for a currency.</summary>
public sealed class ChaoZhiLiBaoUI : UIWindow
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_SUPER_LIMIT_GIFT;
    private readonly List<GiftPackRow> m_rows = [];
    [Child] private TimeLeftLabel m_timeLeft;
    private Transform m_tfContent;
    private Button m_btnClose;

    private static ChaoZhiLiBaoDataMgr Data => ChaoZhiLiBaoDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    /// <summary>
    /// The catalogue is watched too, as it decides both the price text and the way of payment.
    /// </summary>
    protected override void RegisterEvent() => this.WatchOffers(RefreshUI, IChaoZhiLiBaoUI_Event.UpdataChaoZhiLiBaoInfo, IShopLogicEvent_Event.OnShopDataChange);

    protected override void OnCreate()
    {
        Data.SaveOnClickBtnTime();
        m_timeLeft.CountTo(c_activity);
        RefreshUI();
    }

    private static void Buy(CSSuperLimitGiftCfgEntry gift)
    {
        // Goods found in the catalogue are paid with money, even if the pack has a price in
        // currency. Otherwise the request goes out only if Check passes.
        if (ShopDataMgr.Instance.GetGoodInfo(gift.GoodsID) is not null) ShopNetMsgMgr.Instance.ChargeCheckReq(gift.GoodsID);
        else if (Cost.Money(gift.CurrencyType, gift.CurrencyCnt).Check()) ChaoZhiLiBaoNetMgr.Instance.SuperLimitGiftBuyReq(gift.DangWei);
    }

    private void RefreshUI()
    {
        var gifts = Data.GetChaoZhiLiBaoGiftInfos();
        // The rows have to match the packs in number first, as Zip stops at the shorter of the
        // two.
        AdjustIconNum(m_rows, gifts.Count, m_tfContent);
        foreach (var (row, gift) in m_rows.Zip(gifts))
        {
            row.ShowPack(new(gift.Title, gift.BootyAwardList, Data.CanBuyCnt(gift), gift.MaxBuyCnt, Cost.Money(gift.CurrencyType, gift.CurrencyCnt),
                () => Buy(gift))
            {
                Money = ShopDataMgr.Instance.GetGoodInfo(gift.GoodsID)?.PriceText(),
                Tag = GiftPackRow.TagOf((int)gift.BuyType, gift.Discount, (int)gift.CurrencyType),
                Activity = c_activity,
            });
        }
    }
}
