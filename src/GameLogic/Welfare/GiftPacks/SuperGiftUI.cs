/*
 * Lists the packs of one activity and buys them in one of two ways. A pack with a price is
 * requested once its cost is checked; a free one goes through Offers.TakeFree. A watched video
 * whose id is a free pack's DangWei also sends the purchase.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Packs for a currency or for nothing, a few of each.</summary>
public sealed class SuperGiftUI() : WelfarePage(c_activity, TextDefine.ID_LABEL_WELFARE_SUPERGIFT_RULE)
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_LEVEL_LIMIT_GIFT;

    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IWelfareUI_Event.UpdataLevelLimitGift];

    /// <summary>
    /// Ids that match no free pack here are ignored, as are those that come while the page is
    /// hidden.
    /// </summary>
    protected override void BindMemberProperty() =>
        this.OnVideoWatched(id => Visible && Data.LevelLimitGiftCfgs.Any(gift => gift.DangWei == id && gift.CurrencyCnt == 0), Net.SendLevelLimitGiftBuyReq);

    /// <summary>
    /// Packs bought up to their limit sort last, the rest by DangWei.
    /// </summary>
    protected override void Refresh() => m_rows.SetItems(Data.LevelLimitGiftCfgs.OrderBy(static gift => (Bought(gift) >= gift.MaxBuyCnt, gift.DangWei)), static (row, gift) =>
    {
        var tag = gift.CurrencyCnt == 0 ? "" : GoodsCard.DiscountTag((int)gift.Discount);
        row.ShowPack(gift.Title, Offers.LimitText(Bought(gift), gift.MaxBuyCnt), tag, gift.BootyAwardList, () => Buy(gift), Bought(gift) >= gift.MaxBuyCnt);
        row.Price.ShowPrice(Cost.Money(gift.CurrencyType, gift.CurrencyCnt));
    });

    private static uint Bought(CSLevelLimitGiftCfgEntry gift) => Data.GetBuyCntByDangwei(gift.DangWei);

    private static void Buy(CSLevelLimitGiftCfgEntry gift)
    {
        // Checked again on the click, since the activity may have closed after the row was drawn.
        if (!Offers.CheckOpen(c_activity) || !Offers.CheckStock(Bought(gift), gift.MaxBuyCnt)) return;
        if (gift.CurrencyCnt == 0) Offers.TakeFree(gift.DangWei, Net.SendLevelLimitGiftBuyReq);
        else if (Cost.Money(gift.CurrencyType, gift.CurrencyCnt).Check()) Net.SendLevelLimitGiftBuyReq(gift.DangWei);
    }
}
