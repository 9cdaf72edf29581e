/*
 * Stores what the server sends about the holiday and raises an IHolidayActUI event after each
 * change, so that the open page redraws. Settings and progress arrive in separate messages:
 * Spending, TopUps and Trades each take both halves, while packs pair LevelLimitGiftCfgs with
 * m_giftsBought. HolidayActNetMgr calls the update methods, and the window and its pages read the
 * results and the red dot checks. OnRoleLogout resets it all, including the state of the pass and
 * the streak.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The holiday (Moon Feast): its look, tiers for topping up and spending, packs, and words to collect.</summary>
public sealed partial class HolidayActDataMgr : BaseLogicSys<HolidayActDataMgr>
{
    /// <summary>BuyType of packs that cost money. 0 is free, 1 costs a currency.</summary>
    private const uint c_forMoney = 2;

    /// <summary>
    /// Empty instead of null, so that each pack counts as not yet bought before the first push.
    /// </summary>
    private CSNotifyFestLevelLimitGiftData m_giftsBought = new();

    /// <summary>
    /// Null until the server sends it; HolidayActUI then opens without a special look.
    /// </summary>
    public CSNotifyFestActCfg? FestActCfg { get; private set; }

    public SpendingRewards Spending { get; } = new();

    public TopUpRewards TopUps { get; } = new();

    public CSFestLevelLimitGiftCfgEntry[] LevelLimitGiftCfgs { get; private set; } = [];

    /// <summary>Whether to say that leftover words are converted into currency when the event ends.</summary>
    public bool IsShowConvertTips { get; private set; }

    public WordTrades Trades { get; } = new();

    private static IHolidayActUI Event => GameEvent.Get<IHolidayActUI>();

    /// <summary>
    /// Ask this before treating a zero PriceOf as free, since a pack sold for money can have a zero
    /// price too.
    /// </summary>
    public static bool CostsMoney(CSFestLevelLimitGiftCfgEntry gift) => gift.BuyType == c_forMoney;

    /// <summary>False for packs of an unknown payment type, and for free ones with a price: they show none and aren't sold.</summary>
    public static bool CanBePaid(CSFestLevelLimitGiftCfgEntry gift) => gift.BuyType == 0 ? PriceOf(gift).Need == 0 : gift.BuyType <= c_forMoney;

    /// <summary>
    /// Without a currency the amount is dropped: CurrencyType 0 with CurrencyCnt 50 gives a price
    /// of 0.
    /// </summary>
    public static Cost PriceOf(CSFestLevelLimitGiftCfgEntry gift) => Cost.Money(gift.CurrencyType, gift.CurrencyType == 0 ? 0 : gift.CurrencyCnt);

    public override void OnRoleLogout()
    {
        // These three are emptied in place, as their properties have no setter; the rest is
        // replaced.
        Spending.Clear();
        TopUps.Clear();
        Trades.Clear();
        m_giftsBought = new();
        m_pass = null;
        LevelLimitGiftCfgs = [];
        PassLevels = [];
        FestActCfg = null;
        IsShowConvertTips = false;
        m_streakRewards = [];
        m_streakDays = null;
        m_streakTaken = null;
    }

    public void UpdateFestActCfg(CSNotifyFestActCfg push)
    {
        FestActCfg = push;
        Event.OnFestActCfgChange();
    }

    /// <summary>Sets the tiers of spending and their rewards.</summary>
    public void UpdateLimitChargeData(CSGetFestCumuConsumeConfRes push)
    {
        // The entries are copied before use because this handler gets the reused message itself,
        // and the tiers keep their reward lists.
        Spending.SetTiers(push.FestCumuConsumeActEntries.CopyAll().Select(TierOf), push.EndTime);
        Event.UpdataLimitChargeData();

        // Level, currency type and amount together identify a goal. UpdateCumuConsumeData builds
        // the same triple from the claim records, so the order of the three has to match there.
        static SpendingTier TierOf(CSFestCumuConsumeActEntry tier) =>
            new(new(tier.CumuMoneyLevel, tier.CumuMoneyType, tier.CumuMoneyNum), tier.BootyAwardList, tier.ShowText);
    }

    public void UpdateCumuConsumeData(CSGetFestCumuConsumeDataRes data)
    {
        // Passes on two things: the amount spent per currency, and the goals whose rewards were
        // already claimed.
        Spending.SetProgress(
            data.FestCumuConsumeMoneyRecord.Select(static spent => (spent.CumuMoneyType, spent.CumuMoney)),
            data.FestCumuConsumeActAwardRecord.Select(static award => new SpendingGoal(award.CumuMoneyLevel, award.CumuMoneyType, award.CumuMoney)));
        Event.UpdataLimitChargeData();
    }

    public void UpdataCumuChargeActEntry(CSGetFestCumuChargeConfRes push)
    {
        // Copied for the same reason as the spending tiers: the reward lists outlive the message.
        var tiers = push.FestCumuChargeActEntries.CopyAll();
        TopUps.SetTiers(tiers.Select(static tier => new TopUpTier(tier.CumuMoneyNum, tier.BootyAwardList, tier.ShowText)));
        Event.UpdataTotalChargeData();
    }

    public void UpdataCumuChargeActData(CSGetFestCumuChargeDataRes data)
    {
        // Claimed tiers are named by their amount, not by an index, which is also how
        // SendGetCumuChargeAwardReq names them.
        TopUps.SetProgress(data.CumuMoneyNum, data.FestCumuChargeActAwardRecord.Select(static award => award.CumuMoney));
        Event.UpdataTotalChargeData();
    }

    public void UpdataLevelLimitGiftRes(CSNotifyFestLevelLimitGiftCfg push)
    {
        LevelLimitGiftCfgs = push.GiftDataList.CopyAll();
        Event.UpdataLevelLimitGift();
    }

    public void HandLevelLimitGiftData(CSNotifyFestLevelLimitGiftData push)
    {
        // Can be kept as it is, because the listener hands over a copy.
        m_giftsBought = push;
        Event.UpdataLevelLimitGift();
    }

    public void UpdataFestivalExchangeCfg(CSNotifyFestivalJiziCfg push)
    {
        // Has to come before the conversion check, which searches the offers that are set here.
        Trades.SetOffers(push.ConfigList.CopyAll().Select(OfferOf));
        // True as soon as one convertible word is needed by some offer. If word 7 is convertible
        // and an offer needs 7 and 8, the tip shows; a convertible word that no offer uses doesn't
        // count.
        IsShowConvertTips = push.ItemConvertCfgList.Any(word => Trades.All.Any(trade => trade.Needs.Any(need => need.ItemId == word.ItemID)));
        Event.UpdataCollectWordData();

        static Trade OfferOf(CSFestivalJiziCfgEntry offer)
        {
            // A lazy query, which the spread in the next statement turns into a fixed list of
            // costs.
            var needs = offer.ConsumeList.Select(static need => Cost.Item(need.ItemID, need.ItemCnt));
            return new(offer.DangWei, [.. needs], offer.BootyAwardList, offer.ExchangeCnt);
        }
    }

    public void UpdataFestivalExchangeData(CSNotifyFestivalJiziData data)
    {
        // Sets how often each offer was used, by the DangWei that OfferOf gives the trade as its
        // key.
        Trades.SetMade(data.GiftList.Select(static entry => (entry.DangWei, entry.ExchangeCnt)));
        Event.UpdataCollectWordData();
    }

    /// <summary>Whether a reward for topping up can be claimed.</summary>
    public bool CheckIsCanGetChargeEntry() =>
        ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE) && TopUps.HasRedDot;

    /// <summary>
    /// If a pack is listed more than once, the last entry wins. A pack without an entry was bought
    /// 0 times.
    /// </summary>
    public uint GetBuyCntByDangwei(uint dangwei) =>
        m_giftsBought.LevelLimitGiftList.LastOrDefault(gift => gift.DangWei == dangwei)?.BuyCnt ?? 0;

    /// <summary>Whether a free pack can be claimed.</summary>
    public bool IsNeedLevelLimitGiftRed() => LevelLimitGiftCfgs.Any(gift =>
        CanBePaid(gift) && !CostsMoney(gift) && PriceOf(gift).Need == 0 && GetBuyCntByDangwei(gift.DangWei) < gift.MaxBuyCnt);

    /// <summary>Whether the player has the words for an exchange.</summary>
    public bool CheckCanGetFestivalExchange() =>
        ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI) && Trades.HasRedDot;
}
