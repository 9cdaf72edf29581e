/*
 * Holds what the server sent about two festival activities: login rewards, as settings and a state
 * for each day, and trades of words, kept in a WordTrades. Settings and progress arrive in
 * separate messages; each update replaces its part and then raises the event on which the page and
 * the red dots refresh.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The festival's login rewards, and the words that are exchanged.</summary>
public sealed partial class WelfareDataMgr
{
    private readonly WordTrades m_festivalExchanges = new();
    private CSFestivalSignActGiftEntry[] m_festivalSignStates = [];

    public CSFestivalSignActCfgEntry[] FestivalSignActCfgList { get; private set; } = [];

    public IEnumerable<Trade> FestivalExchangeCfgList => m_festivalExchanges.All;

    public string FestivalExchangeImageName { get; private set; } = "";

    public void UpdtaFestivalSignActCfg(CSNotifyFestivalSignActCfg cfg)
    {
        FestivalSignActCfgList = [.. cfg.ConfigList];
        Event.UpdataFestivalSignData();
    }

    public void UpdtaFestivalSignActData(CSNotifyFestivalSignActData data)
    {
        m_festivalSignStates = [.. data.FestivalSignActGiftList];
        Event.UpdataFestivalSignData();
    }

    /// <summary>
    /// If a day is listed twice, its last entry counts. A day without an entry can't be claimed.
    /// </summary>
    public SignInStateType GetFestivalSignStateByDay(uint day) =>
        (SignInStateType?)Array.FindLast(m_festivalSignStates, entry => entry.Days == day)?.State ?? SignInStateType.SIGNIN_STATE_CANNOT;

    /// <summary>
    /// Looks each day up again instead of reading the entry's own state, so that an earlier
    /// duplicate can't light the red dot against what the page shows.
    /// </summary>
    public bool IsNeedFestivalSignRed() => IsOpen(ActivityType.ACTIVITY_TYPE_FESTIVAL_SIGN)
        && m_festivalSignStates.Any(entry => GetFestivalSignStateByDay(entry.Days) == SignInStateType.SIGNIN_STATE_CAN);

    public void UpdataFestivalExchangeCfg(CSNotifyFestivalExchangeCfg cfg)
    {
        FestivalExchangeImageName = cfg.Name;
        m_festivalExchanges.SetOffers(cfg.ConfigList.Select(OfferOf));
        Event.UpdataCollectWordData();
    }

    public void UpdataFestivalExchangeData(CSNotifyFestivalExchangeData data)
    {
        // Pairs each DangWei with the number of exchanges made; OfferOf uses the same DangWei as
        // the trade's key, which is how the two belong together.
        m_festivalExchanges.SetMade(data.GiftList.Select(static entry => (entry.DangWei, entry.ExchangeCnt)));
        Event.UpdataCollectWordData();
    }

    public bool CheckCanGetFestivalExchange() => IsOpen(ActivityType.ACTIVITY_TYPE_FESTIVAL_EXCHANGE) && m_festivalExchanges.HasRedDot;

    private static Trade OfferOf(CSFestivalExchangeCfgEntry offer)
    {
        var words = offer.ConsumeList.Select(static word => Cost.Item(word.ItemID, word.ItemCnt));
        return new(offer.DangWei, [.. words], offer.BootyAwardList, offer.ExchangeCnt);
    }

    private void ClearFestival()
    {
        FestivalSignActCfgList = [];
        m_festivalSignStates = [];
        FestivalExchangeImageName = "";
        m_festivalExchanges.Clear();
    }
}
