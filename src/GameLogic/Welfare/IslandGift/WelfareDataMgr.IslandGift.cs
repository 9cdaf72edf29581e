using net;
using ResDef;

namespace Q9Game;

/// <summary>The island of gifts.</summary>
public sealed partial class WelfareDataMgr
{
    public const int IslandGiftDraws = 10;

    private readonly HashSet<uint> m_islandGiftWon = [];
    private int m_islandGiftLadderPriceId;

    private static ActivitySaveData LastLook => ClientSaveData.Instance.GetSaveData<ActivitySaveData>();

    public CSIslandGiftCellCfgEntry[] IslandGiftCells { get; private set; } = [];

    public uint IslandGiftTotalDrawCnt { get; private set; }

    public LadderPriceConfig? IslandGiftPrice => LadderPriceCfgMgr.Instance.GetLadderPriceCfg(m_islandGiftLadderPriceId, (int)IslandGiftTotalDrawCnt + 1);

    public void UpdataIslandGiftCfg(CSNotifyIslandGiftCfg cfg)
    {
        (IslandGiftCells, m_islandGiftLadderPriceId) = (cfg.CellCfgList[..(int)cfg.CellCnt], cfg.LadderPriceID);
        Event.UpdateIslandGiftData();
    }

    /// <summary>Cells that the push doesn't name stay won, unless the draws have begun anew.</summary>
    public void UpdataIslandGiftData(CSNotifyIslandGiftData data)
    {
        var hasBegunAnew = data.TotalDrawCnt < IslandGiftTotalDrawCnt;
        if (hasBegunAnew) m_islandGiftWon.Clear();
        IslandGiftTotalDrawCnt = data.TotalDrawCnt;
        m_islandGiftWon.UnionWith(data.AwardList.Take((int)data.AwardCnt).Select(static cell => cell.CellID));

        // A draw's push may come before its result: the board must not give the prize away while the light runs.
        if (hasBegunAnew) Event.UpdateIslandGiftData();
        Event.RefreshIslandGiftRed();
    }

    public bool IsIslandGiftWon(uint cellId) => m_islandGiftWon.Contains(cellId);

    /// <summary>Another activity that has taken the record since then keeps the island quiet.</summary>
    public bool CheckCanOperateIslandGift() => IsOpen(ActivityType.ACTIVITY_TYPE_ISLAND_GIFT)
        && IslandGiftTotalDrawCnt < IslandGiftDraws
        && LastLook.m_activityType is ActivityType.ACTIVITY_TYPE_MAX or ActivityType.ACTIVITY_TYPE_ISLAND_GIFT
        && TimeUtil.IsNewSvrLocalDay(LastLook.m_lastClickTime);

    public void LookAtIslandGift()
    {
        (LastLook.m_activityType, LastLook.m_lastClickTime) = (ActivityType.ACTIVITY_TYPE_ISLAND_GIFT, TimeUtil.GetSvrLocalSec());
        LastLook.Save();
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
