/*
 * Builds a row for each configured pack, in order of DangWei. Packs with a price of 0 go through
 * Offers.TakeFree, the others through a check of the cost, and both lead to the same request.
 * Bought counts come from WelfareDataMgr, whose event redraws the rows.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Packs in limited numbers, for a currency or free.</summary>
public sealed class SuperGiftUI() : WelfarePage(c_activity, TextDefine.ID_LABEL_WELFARE_SUPERGIFT_RULE)
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_LEVEL_LIMIT_GIFT;

    [Child] private RowList<GiftPackRow> m_rows;

    protected override int[] Events => [IWelfareUI_Event.UpdataLevelLimitGift];

    /// <summary>
    /// Accepts a watched video only while the page is visible and the id belongs to a free pack.
    /// </summary>
    protected override void BindMemberProperty() =>
        this.OnVideoWatched(id => Visible && Data.LevelLimitGiftCfgs.Any(gift => gift.DangWei == id && gift.CurrencyCnt == 0), Net.SendLevelLimitGiftBuyReq);

    protected override void Refresh() => GiftPackRow.Fill(m_rows, Data.LevelLimitGiftCfgs.OrderBy(static gift => gift.DangWei).Select(PackOf));

    /// <summary>
    /// The cast to long keeps the difference signed: with a maximum of 3 and 4 bought it gives -1,
    /// where unsigned numbers would wrap around.
    /// </summary>
    private static GiftPack PackOf(CSLevelLimitGiftCfgEntry gift) => new(
        gift.Title, gift.BootyAwardList, (long)gift.MaxBuyCnt - Data.GetBuyCntByDangwei(gift.DangWei), gift.MaxBuyCnt,
        Cost.Money(gift.CurrencyType, gift.CurrencyCnt), () => Buy(gift))
    {
        Tag = gift.CurrencyCnt == 0 ? null : BargainTag.Discount(gift.Discount),
        Activity = c_activity,
        WantsVideo = true,
    };

    private static void Buy(CSLevelLimitGiftCfgEntry gift)
    {
        if (gift.CurrencyCnt == 0)
            Offers.TakeFree(gift.DangWei, Net.SendLevelLimitGiftBuyReq);
        else if (Cost.Money(gift.CurrencyType, gift.CurrencyCnt).Check())
            Net.SendLevelLimitGiftBuyReq(gift.DangWei);
    }
}
