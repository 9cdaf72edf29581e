using net;
using ResDef;

namespace Q9Game;

/// <summary>State of a day's free gift. OutOfDay is missed, or no longer on offer.</summary>
public enum GiftState { OutOfDay, CanGet, IsGet, Tomorrow, AfterTomorrow }

/// <summary>The koi pack, whose buyers take part in a prize draw, and its three free gifts.</summary>
public sealed class ZMLBDataMgr : DataCenterModule<ZMLBDataMgr>
{
    public const ActivityType Gift = ActivityType.ACTIVITY_TYPE_WEEKEND_GIFT, FreeGift = ActivityType.ACTIVITY_TYPE_WEEKEND_FREE_GIFT;

    /// <summary>GiftType of contents that the player can choose.</summary>
    public const int Choosable = 1;

    private uint[] m_freeAwardTimeList = [];

    public CSWeekendGiftCfgNotify WeekendGiftCfg { get; set; } = new();

    public CSWeekendFreeGiftEntry[] FreeGifts { get; set; } = [];

    public CSWeekendGiftDataNotify WeekendGiftData { get; private set; } = new();

    public CSWeekendGiftWinnerDataNotify WinnerData { get; private set; } = new();

    /// <summary>Number of packs bought by all players.</summary>
    public int TotalNum { get; private set; }

    /// <summary>The purchases received so far, the newest first.</summary>
    public List<CSWeekendGiftBuyInfoEntry> BuyInfoList { get; private set; } = [];

    /// <summary>Indexes of the pages received for <see cref="BuyInfoList"/>.</summary>
    public HashSet<byte> FetchedPages { get; } = [];

    /// <summary>The schedule entry of the pack; null unless it is on sale, or the result of its draw is shown.</summary>
    public CSActivityOpenEntry? Schedule =>
        (ActivityDataMgr.Instance.GetActivityEntry(Gift) ?? ActivityDataMgr.Instance.GetDelayActivityEntry(Gift)) is { } entry
        && TimeUtil.GetServerSeconds() < (long)entry.EndTime + entry.DelayTime ? entry : null;

    public bool IsOffered => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WEEKEND_GIFT)
        && (Schedule is not null || ActivityDataMgr.Instance.IsActivtyOpen(FreeGift));

    public bool IsDrawn => Schedule?.EndTime < TimeUtil.GetServerSeconds();

    public bool IsWeekenGiftCanBuy => WeekendGiftCfg.MaxBuyCnt > WeekendGiftData.BuyCnt;

    public bool HasFreeGift => Enumerable.Range(0, FreeGifts.Length).Any(day => CheckDayFreeGiftState(day) == GiftState.CanGet);

    public IEnumerable<CSWeekendGiftContentCfgEntry> ContenCfgList => WeekendGiftCfg.ContentCfgList
        .Where(content => WeekendGiftCfg.GiftContentList.Contains(content.GiftID));

    private static IZMLBUI Events => GameEvent.Get<IZMLBUI>();

    /// <summary>The player's choice for a content, as the server has saved it.</summary>
    public CSWeekendGiftContentEntry? GetCurSelectData(int giftId) =>
        WeekendGiftData.GiftContentList.FirstOrDefault(content => content.GiftID == giftId);

    public bool CheckIsAllSelect() => ContenCfgList.All(content => GetCurSelectData(content.GiftID) is not null);

    /// <param name="day">From 0.</param>
    public GiftState CheckDayFreeGiftState(int day)
    {
        if (ActivityDataMgr.Instance.GetActivityEntry(FreeGift) is not { } entry)
            return GiftState.OutOfDay;

        var then = (int)TimeUtil.UTCToSvrLocalSec(entry.OpenTime) + (day * TimeUtil.DaySeconds);
        var now = TimeUtil.GetSvrLocalSec();
        if (m_freeAwardTimeList.Any(time => TimeUtil.IsTheSameDay((int)TimeUtil.UTCToSvrLocalSec(time), then)))
            return GiftState.IsGet;

        if (TimeUtil.IsTheSameDay(then, now))
            return GiftState.CanGet;

        if (then < now)
            return GiftState.OutOfDay;

        return TimeUtil.IsTheSameDay(then, now + TimeUtil.DaySeconds) ? GiftState.Tomorrow : GiftState.AfterTomorrow;
    }

    public void UpdateZMLBData(CSWeekendGiftDataNotify data)
    {
        WeekendGiftData = data;
        Events.UpdateWeekendGiftData();
    }

    public void UpdateZMLBFreeGiftData(CSWeekendFreeGiftDataNotify data)
    {
        m_freeAwardTimeList = [.. data.FreeAwardTimeList];
        Events.UpdateWeekendFreeGiftData();
    }

    public void UpdateWinnerData(CSWeekendGiftWinnerDataNotify data)
    {
        WinnerData = data;
        Events.UpdateWinnerData();
    }

    public void UpdateTotalNum(int total)
    {
        TotalNum = total;
        Events.UpdateBuyNum();
    }

    public void UpdateBuyInfoList(CSWeekendGiftBuyInfoListRes page)
    {
        var merged = BuyInfoList.UnionBy(page.BuyInfoList, static entry => (entry.BuyTime, entry.RoleName));
        BuyInfoList = [.. merged.OrderByDescending(static entry => entry.BuyTime)];
        FetchedPages.Add(page.Index);
        Events.UpdateBuyInfoList();
    }

    public override void OnRoleLogout()
    {
        WeekendGiftCfg = new();
        WeekendGiftData = new();
        WinnerData = new();
        FreeGifts = [];
        m_freeAwardTimeList = [];
        BuyInfoList = [];
        TotalNum = 0;
        FetchedPages.Clear();
    }
}
