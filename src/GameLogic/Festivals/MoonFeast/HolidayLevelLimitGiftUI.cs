/*
 * Turns the server's packs into GiftPack rows and sends each purchase down the path that fits its
 * payment. PackOf decides how a pack looks and Buy what a click does; both sort packs into money,
 * free and currency by the same checks in HolidayActDataMgr, so those have to stay in step.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The holiday's packs. Free ones require a video, if videos are available.</summary>
public sealed class HolidayLevelLimitGiftUI : GrowthPage
{
    [Child] private RowList<GiftPackRow> m_list;

    protected override int[] Events => [IHolidayActUI_Event.UpdataLevelLimitGift, IShopLogicEvent_Event.OnShopDataChange];

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    /// <summary>
    /// The watched video's id is compared with the packs' DangWei, and only while this page is
    /// visible, so videos for other offers don't claim a pack here.
    /// </summary>
    protected override void BindMemberProperty() =>
        this.OnVideoWatched(id => Visible && Data.LevelLimitGiftCfgs.Any(gift => gift.DangWei == id), HolidayActNetMgr.Instance.SendLevelLimitGiftBuyReq);

    protected override void RefreshUI() => GiftPackRow.Fill(m_list, Data.LevelLimitGiftCfgs.OrderBy(static gift => gift.DangWei).Select(PackOf));

    private static GiftPack PackOf(CSFestLevelLimitGiftCfgEntry gift)
    {
        var price = HolidayActDataMgr.PriceOf(gift);
        // Widening to long keeps the result signed: 2 allowed and 3 bought gives -1, where uint
        // arithmetic would wrap to 4294967295.
        var left = (long)gift.MaxBuyCnt - Data.GetBuyCntByDangwei(gift.DangWei);
        var pack = new GiftPack(gift.Title, gift.BootyAwardList, left, gift.MaxBuyCnt, price, () => Buy(gift))
        {
            Activity = ActivityType.ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT,
            WantsVideo = true,
        };
        // A pack that can't be paid for stays in the list, but with an empty price and a click
        // that does nothing.
        if (!HolidayActDataMgr.CanBePaid(gift))
            return pack with { Money = "", Buy = static () => { } };

        return HolidayActDataMgr.CostsMoney(gift)
            ? pack with { Money = Offers.PriceText(gift.GoodsID), Tag = BargainTag.Worth(gift.Discount) }
            : pack with { Tag = price.Need == 0 ? null : BargainTag.Discount(gift.Discount) };
    }

    private static void Buy(CSFestLevelLimitGiftCfgEntry gift)
    {
        var price = HolidayActDataMgr.PriceOf(gift);
        var net = HolidayActNetMgr.Instance;
        // Money is checked first, because such a pack can also have a price of 0 and would
        // otherwise be given the free path.
        if (HolidayActDataMgr.CostsMoney(gift))
            Offers.Charge(gift.GoodsID);
        else if (price.Need == 0)
            Offers.TakeFree(gift.DangWei, net.SendLevelLimitGiftBuyReq);
        else if (price.Check())
            net.SendLevelLimitGiftBuyReq(gift.DangWei);
    }
}
