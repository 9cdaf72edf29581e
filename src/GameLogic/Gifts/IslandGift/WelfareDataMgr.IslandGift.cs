using net;
using ResDef;

namespace Q9Game;

/// <summary>The gift island, a draw.</summary>
public sealed partial class WelfareDataMgr
{
    /// <summary>Number of draws in a round.</summary>
    public const int IslandGiftDraws = 10;

    private readonly HashSet<uint> m_islandGiftWon = [];
    private int m_islandGiftLadderPriceId;

    private static ActivitySaveData LastVisit => ClientSaveData.Instance.GetSaveData<ActivitySaveData>();

    public CSIslandGiftCellCfgEntry[] IslandGiftCells { get; private set; } = [];

    public uint IslandGiftTotalDrawCnt { get; private set; }

    public LadderPriceConfig? IslandGiftPrice => LadderPriceCfgMgr.Instance.GetLadderPriceCfg(m_islandGiftLadderPriceId, (int)IslandGiftTotalDrawCnt + 1);

    public void UpdataIslandGiftCfg(CSNotifyIslandGiftCfg cfg)
    {
        IslandGiftCells = [.. cfg.CellCfgList];
        m_islandGiftLadderPriceId = cfg.LadderPriceID;
        Event.UpdateIslandGiftData();
    }

    /// <summary>Adds the won cells to those known. A lower number of draws means that a new round has begun, which clears them first.</summary>
    public void UpdataIslandGiftData(CSNotifyIslandGiftData data)
    {
        var hasBegunAnew = data.TotalDrawCnt < IslandGiftTotalDrawCnt;
        if (hasBegunAnew)
            m_islandGiftWon.Clear();

        IslandGiftTotalDrawCnt = data.TotalDrawCnt;
        m_islandGiftWon.UnionWith(data.AwardList.Select(static cell => cell.CellID));

        // This message may come before the draw's result, so a refresh now could show the prize before the light has stopped.
        if (hasBegunAnew)
            Event.UpdateIslandGiftData();

        Event.RefreshIslandGiftRed();
    }

    public bool IsIslandGiftWon(uint cellId) => m_islandGiftWon.Contains(cellId);

    /// <summary>Whether the red dot for the first visit of a day is shown. Not if the last visit was to another activity.</summary>
    public bool CheckCanOperateIslandGift() => IsOpen(ActivityType.ACTIVITY_TYPE_ISLAND_GIFT)
        && IslandGiftTotalDrawCnt < IslandGiftDraws
        && LastVisit.m_activityType is ActivityType.ACTIVITY_TYPE_MAX or ActivityType.ACTIVITY_TYPE_ISLAND_GIFT
        && TimeUtil.IsNewSvrLocalDay(LastVisit.m_lastClickTime);

    public void MarkIslandGiftSeen()
    {
        LastVisit.m_activityType = ActivityType.ACTIVITY_TYPE_ISLAND_GIFT;
        LastVisit.m_lastClickTime = TimeUtil.GetSvrLocalSec();
        LastVisit.Save();
        Event.RefreshIslandGiftRed();
    }

    private void ClearIslandGift()
    {
        IslandGiftCells = [];
        IslandGiftTotalDrawCnt = 0;
        m_islandGiftLadderPriceId = 0;
        m_islandGiftWon.Clear();
    }
}
