using ResDef;

namespace Q9Game;

/// <summary>The free gift of the day, and the day's pack for money.</summary>
public sealed class DailySuperValueGiftUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_DAILY_SUPER_VALUE_GIFT, TextDefine.ID_LABEL_SUPER_GIFT_CONTENT)
{
    /// <summary>Number of rewards in the pack that the page is made for. Those of other packs aren't listed.</summary>
    private const int c_packSize = 4;

    [Child] private TierRow m_free;
    [Child] private GiftPackRow m_pack;

    protected override int[] Events => [IWelfareUI_Event.UpdateDailySuperValueGiftData, IShopLogicEvent_Event.OnShopDataChange];

    protected override void Refresh()
    {
        if (Data is not { DailySuperValueGiftCfg: { } cfg, DailySuperValueGiftData: { } today })
            return;

        m_free.ShowTier(new(
            G.R(TextDefine.ID_LABEL_WELFARE_DAILY_FREE),
            cfg.FreeBootyAwardList,
            Tier.StateOf(today.IsAwardFreeBooty != 0, isReached: true),
            Net.SendGetDailySuperValueFreeGiftReq));
        m_pack.ShowPack(new(
            G.R(TextDefine.ID_LABEL_WELFARE_DAILY_PACK),
            cfg.ChargeBootyAwardList.AwardItemCnt == c_packSize ? cfg.ChargeBootyAwardList : new(),
            (long)cfg.DailyLimitBuyCnt - today.TodayBuyNum,
            cfg.DailyLimitBuyCnt,
            default,
            () => Offers.Charge(cfg.GoodID))
        {
            SoldOutTip = null, // the button says so already
            Money = Offers.PriceText(cfg.GoodID),
        });
    }
}
