using net;
using ResDef;

namespace Q9Game;

/// <summary>The New Year's festival: wishes, packs, a week card, and words to collect.</summary>
public sealed class SpringActivityDataMgr : BaseLogicSys<SpringActivityDataMgr>
{
    /// <summary>Values of <see cref="CSXinChunWishAwardData.IsReveive"/>: the rewards can be claimed, or are.</summary>
    public const int WishReady = 1, WishReceived = 2;

    private CSCumuGiftEntryCfg[] m_festivalWishGiftCfgs = [];
    private CSXinChunLimitGiftCfgEntry[] m_curGiftList = [];

    public CSXinChunWishAwardEntry[] WishOptions { get; private set; } = [];

    public CSXinChunWishAwardData WishData { get; private set; } = new();

    /// <summary>The days of the week card.</summary>
    public CSXinChunWeekCardCfgEntry[] FestivalSignActCfgList { get; private set; } = [];

    public CSNotifyXinChunWeekCardData WeekCard { get; private set; } = new();

    /// <summary>Shop id of the week card.</summary>
    public uint SignActGoodId { get; private set; }

    public WordTrades Trades { get; } = new();

    public override void OnRoleLogout()
    {
        m_festivalWishGiftCfgs = [];
        m_curGiftList = [];
        WishOptions = [];
        FestivalSignActCfgList = [];
        WishData = new();
        WeekCard = new();
        SignActGoodId = 0;
        Trades.Clear();
    }

    public void UpdtaFestivalWishCfg(CSXinChunWishAwardCfg push) => WishOptions = push.AwardList.CopyAll();

    public void UpdtaFestivalWishData(CSXinChunWishAwardData push) => WishData = push;

    public void UpdtaFestivalWishGiftCfg(CSXinChunWishCumuGiftCfgRes res) =>
        m_festivalWishGiftCfgs = [.. res.CumuGiftCfg.CopyAll().OrderBy(static gift => gift.Day)];

    public void HandChaoZhiGifts(CSNotifyXinChunLimitGiftCfg push) => m_curGiftList = push.GiftDataList.CopyAll();

    public void UpdtaFestivalSignActCfg(CSNotifyXinChunWeekCardCfg push)
    {
        FestivalSignActCfgList = push.ConfigList.CopyAll();
        SignActGoodId = push.BagID;
    }

    public void UpdtaFestivalSignActData(CSNotifyXinChunWeekCardData push) => WeekCard = push;

    public void UpdataFestivalExchangeCfg(CSNotifyXinChunJiziCfg push)
    {
        Trades.SetOffers(push.ConfigList.CopyAll().Select(OfferOf));

        static Trade OfferOf(CSXinChunJiziCfgEntry offer)
        {
            var needs = offer.ConsumeList.Select(static need => Cost.Item(need.ItemID, need.ItemCnt));
            return new(offer.DangWei, [.. needs], offer.BootyAwardList, offer.ExchangeCnt);
        }
    }

    public void UpdateFestivalExchangeData(CSNotifyXinChunJiziData data) =>
        Trades.SetMade(data.GiftList.Select(static entry => (entry.DangWei, entry.ExchangeCnt)));

    /// <summary>The rewards of the last wish.</summary>
    public CSXinChunWishAwardEntry[] GetWished()
    {
        var last = WishData.AwardDataList.FirstOrDefault(wish => wish.Day == WishData.LastWishDay);
        return last is null ? [] : [.. last.OptData];
    }

    /// <summary>Whether the last wish's rewards are claimed.</summary>
    public bool CheckHasReceived() => WishData.IsReveive == WishReceived;

    /// <summary>The gift on sale, which is the one after the last that was bought. When all are bought, it is the last one.</summary>
    public CSCumuGiftEntryCfg? GetCurWishGiftCfg()
    {
        if (WishData.LastBuyCumuDay == 0)
            return m_festivalWishGiftCfgs.FirstOrDefault();

        var bought = Array.FindIndex(m_festivalWishGiftCfgs, gift => gift.Day == WishData.LastBuyCumuDay);
        return bought < 0 ? null : m_festivalWishGiftCfgs[Math.Min(bought + 1, m_festivalWishGiftCfgs.Length - 1)];
    }

    public bool HasBoughtAllGifts() => WishData.CumuCnt >= m_festivalWishGiftCfgs.Length;

    /// <summary>Whether the gift for this number of login days is bought.</summary>
    public bool CheckHasBuyCumuDay(int day) => WishData.CumuBootyData.Any(gift => gift.Day == day);

    /// <summary>Whether the last wish's rewards can be claimed.</summary>
    public bool CheckNeedReceive() => WishData.IsReveive == WishReady;

    /// <summary>The packs on sale.</summary>
    public IEnumerable<CSGoodsInfoEntry> GetChaozhiGiftData() =>
        ShopDataMgr.Instance.GetGoodsOfType(ChargeGoods.SpringGift).Where(goods => m_curGiftList.Any(gift => gift.BagID == goods.GoodsID));

    public SignInStateType GetFestivalSignStateByDay(uint day)
    {
        var card = WeekCard.XinChunWeekCardList.LastOrDefault(entry => entry.Days == day);
        return (SignInStateType?)card?.State ?? SignInStateType.SIGNIN_STATE_CANNOT;
    }

    public bool IsNeedFestivalSignRed() => ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_XINCHUN_WEEK_CARD)
        && WeekCard.XinChunWeekCardList.Any(day => GetFestivalSignStateByDay(day.Days) == SignInStateType.SIGNIN_STATE_CAN);

    public bool CheckHasBuySignCard() => WeekCard.IsBuyWeekCard != 0;

    public bool CheckCanGetFestivalExchange() =>
        ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XINCHUN_JIZI) && Trades.HasRedDot;
}
