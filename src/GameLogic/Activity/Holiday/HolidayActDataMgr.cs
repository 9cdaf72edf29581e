/*
 * Keeps the holiday state that the server last sent and answers what the pages ask of it: what was
 * spent, paid, bought or claimed, and whether a tab has news. An update method stores its message
 * first and raises an IHolidayActUI event after that, so that listeners read the new state.
 * Configurations and the player's records are stored separately, and the queries join them at the
 * time of the call. Logging out empties the state, so the next role doesn't see it.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The holiday: its look, its tiers for paying and spending, its packs and its words. Counts are given as kept copies.</summary>
public sealed partial class HolidayActDataMgr : BaseLogicSys<HolidayActDataMgr>
{
    /// <summary>
    /// The BuyType of a pack sold for money through the shop.
    /// </summary>
    private const uint c_forMoney = 2;

    /// <summary>
    /// The records start as empty messages rather than null, and logout puts them back so. The
    /// queries rely on this and read them without a null check.
    /// </summary>
    private CSGetFestCumuConsumeDataRes m_spent = new();
    private CSGetFestCumuChargeDataRes m_charged = new();
    private CSNotifyFestLevelLimitGiftData m_giftsBought = new();
    private CSNotifyFestivalJiziData m_exchanged = new();
    private CSFestivalJiziCfgEntry[] m_festivalExchangeCfg = [];

    public CSNotifyFestActCfg? FestActCfg { get; private set; }

    public CSFestCumuConsumeActEntry[] ConsumeTiers { get; private set; } = [];

    /// <summary>When spending stops to count.</summary>
    public int CurCostActiveTime { get; private set; }

    public CSFestCumuChargeActEntry[] CumuChargeActEntryList { get; private set; } = [];

    public int CurCumuMoneyNum => m_charged.CumuMoneyNum;

    public CSFestLevelLimitGiftCfgEntry[] LevelLimitGiftCfgs { get; private set; } = [];

    /// <summary>What is left of the words is turned into money at the end.</summary>
    public bool IsShowConvertTips { get; private set; }

    /// <summary>
    /// Joins each offer with the player's own count when enumerated, so counts are current. Only
    /// the first ConsumeCnt entries of the needs are valid. The rest is computed as a long: 3
    /// allowed and 5 taken give -2 instead of a huge unsigned number.
    /// </summary>
    public IEnumerable<Trade> Trades => m_festivalExchangeCfg.Select(offer => new Trade(
        offer.DangWei, [.. offer.ConsumeList.Take((int)offer.ConsumeCnt).Select(static need => Cost.Item(need.ItemID, need.ItemCnt))], offer.BootyAwardList,
        (long)offer.ExchangeCnt - GetGiftExchangeCountByDangwei(offer.DangWei), offer.ExchangeCnt));

    private static IHolidayActUI Event => GameEvent.Get<IHolidayActUI>();

    public static bool CostsMoney(CSFestLevelLimitGiftCfgEntry gift) => gift.BuyType == c_forMoney;

    /// <summary>A pack of no known way to pay shows no price, and isn't sold.</summary>
    public static bool CanBePaid(CSFestLevelLimitGiftCfgEntry gift) => gift.BuyType == 0 ? PriceOf(gift).Need == 0 : gift.BuyType <= c_forMoney;

    /// <summary>
    /// Without a currency type the amount is taken as 0, even if CurrencyCnt holds a number.
    /// </summary>
    public static Cost PriceOf(CSFestLevelLimitGiftCfgEntry gift) => Cost.Money(gift.CurrencyType, gift.CurrencyType == 0 ? 0 : gift.CurrencyCnt);

    /// <summary>
    /// State added to this class must be reset here too, or it carries over to the next role. No
    /// event is raised, so open pages aren't told.
    /// </summary>
    public override void OnRoleLogout()
    {
        (m_spent, m_charged, m_giftsBought, m_exchanged, m_pass) = (new(), new(), new(), new(), null);
        (m_festivalExchangeCfg, ConsumeTiers, CumuChargeActEntryList, LevelLimitGiftCfgs, PassLevels) = ([], [], [], [], []);
        (FestActCfg, CurCostActiveTime, IsShowConvertTips) = (null, 0, false);
        (m_streakRewards, m_streakDays, m_streakTaken) = ([], null, null);
    }

    /// <summary>
    /// Stores the message it is given, so the caller must hand over one that it won't change
    /// afterwards. The same goes for the other parameters named kept.
    /// </summary>
    public void UpdateFestActCfg(CSNotifyFestActCfg kept)
    {
        FestActCfg = kept;
        Event.OnFestActCfgChange();
    }

    /// <summary>
    /// The tiers and their end time are set together before the event, because a claim checks one
    /// against the other.
    /// </summary>
    public void UpdateLimitChargeData(CSGetFestCumuConsumeConfRes push)
    {
        (ConsumeTiers, CurCostActiveTime) = (push.FestCumuConsumeActEntries.Kept(push.EntryNum), push.EndTime);
        Event.UpdataLimitChargeData();
    }

    public void UpdateCumuConsumeData(CSGetFestCumuConsumeDataRes kept)
    {
        m_spent = kept;
        Event.UpdataLimitChargeData();
    }

    public void UpdataCumuChargeActEntry(CSGetFestCumuChargeConfRes push)
    {
        CumuChargeActEntryList = push.FestCumuChargeActEntries.Kept(push.EntryNum);
        Event.UpdataTotalChargeData();
    }

    public void UpdataCumuChargeActData(CSGetFestCumuChargeDataRes kept)
    {
        m_charged = kept;
        Event.UpdataTotalChargeData();
    }

    public void UpdataLevelLimitGiftRes(CSNotifyFestLevelLimitGiftCfg push)
    {
        LevelLimitGiftCfgs = push.GiftDataList.Kept(push.GiftCnt);
        Event.UpdataLevelLimitGift();
    }

    public void HandLevelLimitGiftData(CSNotifyFestLevelLimitGiftData kept)
    {
        m_giftsBought = kept;
        Event.UpdataLevelLimitGift();
    }

    public void UpdataFestivalExchangeCfg(CSNotifyFestivalJiziCfg push)
    {
        // Must come before the check below, since Trades reads this field.
        m_festivalExchangeCfg = push.ConfigList.Kept(push.ConfigCnt);
        var words = push.ItemConvertCfgList.Take(push.ItemConvertCfgCnt);
        // The tip about conversion matters only if at least one convertible item is also needed by
        // a trade.
        IsShowConvertTips = words.Any(word => Trades.Any(trade => trade.Needs.Any(need => need.ItemId == word.ItemID)));
        Event.UpdataCollectWordData();
    }

    public void UpdataFestivalExchangeData(CSNotifyFestivalJiziData kept)
    {
        m_exchanged = kept;
        Event.UpdataCollectWordData();
    }

    /// <summary>
    /// Only the first CumuRecordNum records are valid. If a currency appears twice the last one
    /// counts, and a currency without a record gives 0.
    /// </summary>
    public int GetCostNumByCurrencyType(byte type) =>
        m_spent.FestCumuConsumeMoneyRecord.Take(m_spent.CumuRecordNum).LastOrDefault(spent => spent.CumuMoneyType == type)?.CumuMoney ?? 0;

    /// <summary>
    /// Level, currency and amount must all match, so a tier whose amount has changed no longer
    /// counts as claimed.
    /// </summary>
    public bool GetIsAwardByCostLevel(CSFestCumuConsumeActEntry tier) => m_spent.FestCumuConsumeActAwardRecord.Take(m_spent.AwardRecordNum)
        .Any(taken => (taken.CumuMoneyLevel, taken.CumuMoneyType, taken.CumuMoney) == (tier.CumuMoneyLevel, tier.CumuMoneyType, tier.CumuMoneyNum));

    /// <summary>
    /// Each tier is measured against its own currency: 500 spent in one doesn't help a tier that
    /// asks for 300 in another.
    /// </summary>
    public bool IsHavaDoneActive() => ConsumeTiers.Any(
        tier => GetCostNumByCurrencyType(tier.CumuMoneyType) >= tier.CumuMoneyNum && !GetIsAwardByCostLevel(tier));

    /// <summary>
    /// Takes the amount of the tier, not a DangWei. Two tiers with the same amount would share one
    /// claimed state, so amounts have to differ.
    /// </summary>
    public bool GetGiftIsRwardByDangwei(int cumuMoneyNum) =>
        m_charged.FestCumuChargeActAwardRecord.Take(m_charged.RecordNum).Any(taken => taken.CumuMoney == cumuMoneyNum);

    /// <summary>
    /// Reached and unclaimed tiers give news only while the activity is open.
    /// </summary>
    public bool CheckIsCanGetChargeEntry() => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE)
        && CumuChargeActEntryList.Any(tier => CurCumuMoneyNum >= tier.CumuMoneyNum && !GetGiftIsRwardByDangwei(tier.CumuMoneyNum));

    /// <summary>
    /// A pack without a record has been bought 0 times.
    /// </summary>
    public uint GetBuyCntByDangwei(uint dangwei) =>
        m_giftsBought.LevelLimitGiftList.Take(m_giftsBought.GiftCnt).LastOrDefault(gift => gift.DangWei == dangwei)?.BuyCnt ?? 0;

    /// <summary>
    /// Marks only packs that can be had for nothing and aren't used up. CostsMoney must be asked as
    /// well, because a pack sold for money may have no currency type, and PriceOf then passes an
    /// amount of 0.
    /// </summary>
    public bool IsNeedLevelLimitGiftRed() => LevelLimitGiftCfgs.Any(gift =>
        CanBePaid(gift) && !CostsMoney(gift) && PriceOf(gift).Need == 0 && GetBuyCntByDangwei(gift.DangWei) < gift.MaxBuyCnt);

    public uint GetGiftExchangeCountByDangwei(uint dangwei) =>
        m_exchanged.GiftList.Take(m_exchanged.GiftCnt).LastOrDefault(offer => offer.DangWei == dangwei)?.ExchangeCnt ?? 0;

    public bool CheckCanGetFestivalExchange() =>
        ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI) && Trades.Any(static trade => trade.HasNews);
}
