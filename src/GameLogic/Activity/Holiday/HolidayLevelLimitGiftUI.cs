/*
 * Lists the holiday's packs and starts the purchase that fits each one. PackOf joins a pack's
 * configuration with the player's count and price, and Buy sends it to the shop, to the server, or
 * first to a video. In the last case m_watchedFor remembers the pack until AdWatchNotify reports
 * the video, and only then is the request sent.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The holiday's packs. A free one asks for a video, where there are videos.</summary>
public sealed class HolidayLevelLimitGiftUI : FestivalListPage
{
    private const AdType c_video = AdType.AD_TYPE_ACTIVITY;

    /// <summary>
    /// The DangWei of the free pack whose video was started, or null when none is awaited.
    /// </summary>
    private uint? m_watchedFor;

    /// <summary>
    /// The shop's data is included because the price text of money packs comes from it.
    /// </summary>
    protected override int[] Changes => [IHolidayActUI_Event.UpdataLevelLimitGift, IShopLogicEvent_Event.OnShopDataChange];

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent<AdType, int>(IADLogic_Event.AdWatchNotify, (type, tier) =>
        {
            // Videos of other types or packs are ignored. While nothing is awaited the comparison
            // with null is unequal, so this returns as well.
            if (type != c_video || tier != m_watchedFor) return;
            // Cleared before the request, so a repeated notice for the same video doesn't send a
            // second one.
            m_watchedFor = null;
            HolidayActNetMgr.Instance.SendLevelLimitGiftBuyReq((uint)tier);
        });
    }

    protected override void RefreshUI() => List.ShowPacks(HolidayActDataMgr.Instance.LevelLimitGiftCfgs.OrderBy(static gift => gift.DangWei).Select(PackOf));

    private FestivalPack PackOf(CSFestLevelLimitGiftCfgEntry gift)
    {
        // Subtracted as long, so a count above the limit becomes negative instead of wrapping
        // round.
        var (price, left) = (HolidayActDataMgr.PriceOf(gift), (long)gift.MaxBuyCnt - HolidayActDataMgr.Instance.GetBuyCntByDangwei(gift.DangWei));
        var pack = new FestivalPack(gift.Title, gift.BootyAwardList, left, gift.MaxBuyCnt, price, () => Buy(gift));
        return HolidayActDataMgr.CostsMoney(gift)
            ? pack with { Money = ShopDataMgr.Instance.GetGoodInfo(gift.GoodsID).PriceText(), Tag = $"{gift.Discount}%" }
            : pack with { Tag = price.Need == 0 ? "" : GoodsCard.DiscountTag((int)gift.Discount) };
    }

    private void Buy(CSFestLevelLimitGiftCfgEntry gift)
    {
        // The order matters: closed activities stop here, money goes to the shop, and only a free
        // pack reaches the video. If no video can be shown, the free pack is requested directly.
        if (!ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT)) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);
        else if (HolidayActDataMgr.CostsMoney(gift)) ShopNetMsgMgr.Instance.ChargeCheckReq(gift.GoodsID);
        else if (HolidayActDataMgr.PriceOf(gift).Need > 0 || !AdDataMgr.Instance.CanShowAd(c_video)) HolidayActNetMgr.Instance.SendLevelLimitGiftBuyReq(gift.DangWei);
        else AdDataMgr.Instance.ShowAd(c_video, AdDataMgr.MakeExtraParam(c_video, (int)(m_watchedFor = gift.DangWei)), isShowTime: false);
    }
}
