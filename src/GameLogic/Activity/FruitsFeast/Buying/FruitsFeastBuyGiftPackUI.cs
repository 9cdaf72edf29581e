/*
 * Lists the feast's gift packs and starts their purchase, either for money through the shop or for
 * a game currency after a question. RefreshUI rebuilds the rows from FruitsFeastDataMgr when the
 * window is created and at each UpdateFruitsFeastInfo event. FruitsFeastGiftInfo joins a pack's
 * configuration with the player's purchase count and decides whether it can still be bought.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The packs that are sold while the feast lasts.</summary>
public sealed class FruitsFeastBuyGiftPackUI : UIWindow
{
    private readonly List<GiftPackRow> m_rows = [];
    [Child] private TimeLeftLabel m_textTime;
    private RectTransform m_tfRows;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, RefreshUI);

    protected override void OnCreate()
    {
        RefreshUI();
        m_textTime.CountTo(ActivityType.ACTIVITY_TYPE_XIANGUO);
    }

    private static void ShowGift(GiftPackRow row, FruitsFeastGiftInfo gift)
    {
        var cfg = gift.Config;
        var tag = GiftPackRow.TagOf(cfg.GiftType, cfg.Discount, cfg.CurrencyType);
        // IsBuy is true only with a known count, which makes the BuyCnt! valid. With 2 of 5 bought
        // the text gets 3 and 5; a pack that can't be bought gets 0.
        var limit = G.R(gift.IsBuy ? TextDefine.LabelId21180506 : TextDefine.LabelId21180507, gift.IsBuy ? cfg.MaxBuyCnt - gift.BuyCnt! : 0, cfg.MaxBuyCnt);
        row.ShowPack(G.R(TextDefine.ID_LABEL_XIANGUO_GIFT_NAME), limit, tag, cfg.BootyList, () => Buy(gift), !gift.IsBuy);
        if (gift.Goods is { } goods) row.Price.ShowPrice(goods.PriceText());
        else row.Price.ShowPrice(gift.Price);
    }

    private static void Buy(FruitsFeastGiftInfo gift)
    {
        // Tested at the click, because the activity can end while the window is open.
        if (!ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XIANGUO)) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);
        else if (!gift.IsBuy) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH);
        else if (gift.Goods is not null) ShopNetMsgMgr.Instance.ChargeCheckReq(gift.Config.GoodID);
        else Confirm(gift);
    }

    private static void Confirm(FruitsFeastGiftInfo gift) => Question.Ask(
        TextDefine.ID_LABEL_COMM_TIP,
        G.R(TextDefine.LabelId21180505, gift.Price.Need, UICommonCfg.GetCurrencyName(gift.Price.Currency), G.R(TextDefine.ID_LABEL_XIANGUO_GIFT_NAME)),
        () =>
        {
            // The price is checked only after the player agrees, so the check uses what the player
            // has at that moment.
            if (gift.Price.Check()) FruitsFeastNetMgr.Instance.XianGuoBuyGiftReq((int)gift.Config.GiftID);
        });

    private void RefreshUI()
    {
        var gifts = FruitsFeastDataMgr.Instance.GetFruitsFeastGiftInfos();
        AdjustIconNum(m_rows, gifts.Count, m_tfRows);
        // False sorts first, so packs that can be bought stand above the others, and each group
        // keeps its order. The rows must be adjusted before, as Zip stops at the shorter sequence.
        foreach (var (row, gift) in m_rows.Zip(gifts.OrderBy(static gift => !gift.IsBuy))) ShowGift(row, gift);
    }
}

/// <summary>A pack of the feast, and how often the player has bought it.</summary>
public sealed class FruitsFeastGiftInfo(CSXianGuoLimitGiftConfigEntry config)
{
    public CSXianGuoLimitGiftConfigEntry Config => config;

    /// <summary>Null until the server has told.</summary>
    public int? BuyCnt { get; set; }

    /// <summary>
    /// A comparison with null is false, so a pack can't be bought until its count has arrived.
    /// </summary>
    public bool IsBuy => BuyCnt < config.MaxBuyCnt;

    public Cost Price => Cost.Money(config.CurrencyType, config.CurrencyCnt);

    /// <summary>Where it is sold for money.</summary>
    public CSGoodsInfoEntry? Goods => config.GoodID == 0 ? null : ShopDataMgr.Instance.GetGoodInfo(config.GoodID);
}
