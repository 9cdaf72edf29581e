/*
 * Holds the configuration and the player's progress for the festival sign-in and the word
 * exchange, and answers the pages and the red marks from them. Configuration and progress come in
 * separate messages; each replaces its own array whole and then raises the event that redraws the
 * page. The getters join the two by day or by DangWei, and fall back to a default while progress
 * is absent.
 */
using net;
using ResDef;

namespace Q9Game;

public sealed partial class WelfareDataMgr
{
    private CSFestivalSignActGiftEntry[] m_festivalSignStates = [];
    private CSFestivalExchangeDataEntry[] m_festivalExchanges = [];

    public CSFestivalSignActCfgEntry[] FestivalSignActCfgList { get; private set; } = [];

    public CSFestivalExchangeCfgEntry[] FestivalExchangeCfgList { get; private set; } = [];

    public string FestivalExchangeImageName { get; private set; } = "";

    public void UpdtaFestivalSignActCfg(CSNotifyFestivalSignActCfg cfg)
    {
        // Only the first ConfigCnt entries count as filled; a count beyond the array's length
        // throws.
        FestivalSignActCfgList = cfg.ConfigList[..cfg.ConfigCnt];
        Event.UpdataFestivalSignData();
    }

    public void UpdtaFestivalSignActData(CSNotifyFestivalSignActData data)
    {
        m_festivalSignStates = data.FestivalSignActGiftList[..data.GiftCnt];
        Event.UpdataFestivalSignData();
    }

    /// <summary>
    /// The last entry for a day counts. A day without one can't be claimed.
    /// </summary>
    public SignInStateType GetFestivalSignStateByDay(uint day) =>
        (SignInStateType?)Array.FindLast(m_festivalSignStates, entry => entry.Days == day)?.State ?? SignInStateType.SIGNIN_STATE_CANNOT;

    /// <summary>
    /// Asks by day instead of reading the entry's own state, so a day listed first as CAN and later
    /// as DONE lights no mark.
    /// </summary>
    public bool IsNeedFestivalSignRed() => IsOpen(ActivityType.ACTIVITY_TYPE_FESTIVAL_SIGN)
        && m_festivalSignStates.Any(entry => GetFestivalSignStateByDay(entry.Days) == SignInStateType.SIGNIN_STATE_CAN);

    public void UpdataFestivalExchangeCfg(CSNotifyFestivalExchangeCfg cfg)
    {
        (FestivalExchangeCfgList, FestivalExchangeImageName) = (cfg.ConfigList[..cfg.ConfigCnt], cfg.Name);
        Event.UpdataCollectWordData();
    }

    public void UpdataFestivalExchangeData(CSNotifyFestivalExchangeData data)
    {
        m_festivalExchanges = data.GiftList[..data.GiftCnt];
        Event.UpdataCollectWordData();
    }

    public uint GetGiftExchangeCountByDangwei(uint dangwei) => Array.FindLast(m_festivalExchanges, entry => entry.DangWei == dangwei)?.ExchangeCnt ?? 0;

    /// <summary>
    /// The numbers are unsigned, so the trades made are capped first: a limit of 5 with 7 made
    /// gives 5 - 5 = 0 instead of wrapping round.
    /// </summary>
    public uint ExchangesLeft(CSFestivalExchangeCfgEntry tier) => tier.ExchangeCnt - Math.Min(tier.ExchangeCnt, GetGiftExchangeCountByDangwei(tier.DangWei));

    /// <summary>
    /// Take stops at the end of the list, so a ConsumeCnt larger than the list does no harm here.
    /// </summary>
    public static Cost[] WordsOf(CSFestivalExchangeCfgEntry tier) =>
        [.. tier.ConsumeList.Take((int)tier.ConsumeCnt).Select(static word => Cost.Item(word.ItemID, word.ItemCnt))];

    public bool CheckCanGetFestivalExchange()
    {
        return IsOpen(ActivityType.ACTIVITY_TYPE_FESTIVAL_EXCHANGE) && FestivalExchangeCfgList.Any(CanTrade);

        bool CanTrade(CSFestivalExchangeCfgEntry tier)
        {
            if (ExchangesLeft(tier) == 0) return false;
            var words = WordsOf(tier);
            // All is true for an empty list, so the Any test keeps a tier that asks for no words
            // from lighting the mark.
            return words.Any(static word => word.Need > 0) && words.All(static word => word.IsMet);
        }
    }

    private void ClearFestival() => (FestivalSignActCfgList, m_festivalSignStates, FestivalExchangeCfgList, m_festivalExchanges) = ([], [], [], []);
}
