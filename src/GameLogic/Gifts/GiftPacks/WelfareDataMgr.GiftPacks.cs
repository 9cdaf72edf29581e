/*
 * Holds the server's latest word on limited packs, the daily gift and cash packs, and derives
 * bought counts, red dots and lists from it. Config and data of a gift arrive separately but raise
 * the same event, so a page redraws whichever comes last. Clearing resets everything to empty or
 * null and raises no event.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Gift packs and daily gifts.</summary>
public sealed partial class WelfareDataMgr
{
    private CSLevelLimitGiftEntry[] m_levelLimitGiftsBought = [];
    private uint[] m_curListGiftIds = [];

    public CSLevelLimitGiftCfgEntry[] LevelLimitGiftCfgs { get; private set; } = [];

    public CSNotifyDailySuperValueGiftCfg? DailySuperValueGiftCfg { get; private set; }

    public CSNotifyDailySuperValueGiftData? DailySuperValueGiftData { get; private set; }

    public void UpdataLevelLimitGiftRes(CSNotifyLevelLimitGiftCfg cfg)
    {
        LevelLimitGiftCfgs = [.. cfg.GiftDataList];
        Event.UpdataLevelLimitGift();
    }

    public void HandLevelLimitGiftData(CSNotifyLevelLimitGiftData data)
    {
        m_levelLimitGiftsBought = [.. data.LevelLimitGiftList];
        Event.UpdataLevelLimitGift();
    }

    /// <summary>
    /// If a tier is listed twice, the last entry counts; a tier that isn't listed was bought 0
    /// times.
    /// </summary>
    public uint GetBuyCntByDangwei(uint dangwei) => Array.FindLast(m_levelLimitGiftsBought, tier => tier.DangWei == dangwei)?.BuyCnt ?? 0;

    /// <summary>
    /// Looks at free packs alone: with a maximum of 2, the dot is due after 1 is taken, but not
    /// after 2.
    /// </summary>
    public bool IsNeedLevelLimitGiftRed() => LevelLimitGiftCfgs.Any(tier => tier.CurrencyCnt == 0 && GetBuyCntByDangwei(tier.DangWei) < tier.MaxBuyCnt);

    public void UpdateDailySuperValueGiftCfg(CSNotifyDailySuperValueGiftCfg cfg)
    {
        DailySuperValueGiftCfg = cfg;
        Event.UpdateDailySuperValueGiftData();
    }

    public void UpdateDailySuperValueGiftData(CSNotifyDailySuperValueGiftData data)
    {
        DailySuperValueGiftData = data;
        Event.UpdateDailySuperValueGiftData();
    }

    /// <summary>
    /// The pattern fails on null, so there is no dot until the server has sent the day's data.
    /// </summary>
    public bool CheckDailySuperValueGiftRed() =>
        IsOpen(ActivityType.ACTIVITY_TYPE_DAILY_SUPER_VALUE_GIFT) && DailySuperValueGiftData is { IsAwardFreeBooty: 0 };

    /// <summary>
    /// Stores ids only; GetChaozhiGiftData looks them up on each call, and so follows changes in
    /// the shop's catalogue.
    /// </summary>
    public void HandChaoZhiGifts(CSNotifyChaoZhiLiBaoActCfg cfg) => m_curListGiftIds = [.. cfg.GoodIDList];

    /// <summary>The packs on offer, without those that the shop's catalogue lacks.</summary>
    public List<GiftBagData> GetChaozhiGiftData() =>
        [.. m_curListGiftIds.Select(ShopDataMgr.Instance.GetChaoZhiGiftBagDatas).OfType<GiftBagData>().OrderBy(static pack => pack.SortVal)];

    private void ClearGiftPacks()
    {
        LevelLimitGiftCfgs = [];
        m_levelLimitGiftsBought = [];
        m_curListGiftIds = [];
        DailySuperValueGiftCfg = null;
        DailySuperValueGiftData = null;
    }
}
