/*
 * Keeps what the server pushes about the draw, together with the prize that the player picks for
 * each cell. The config push fills the cells, boxes, draw types and prize pools; the data push
 * replaces the state and merges choices and box progress by key. Both then raise the same refresh
 * event for the UI. SelectPrize changes only the local choices, and GetSelectedAwardArray turns
 * them into request entries. OnRoleLogout empties it all, so that the next role starts without
 * them.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The wish lanterns: their cells, the prizes to choose from, and the player's choices.</summary>
public sealed class TimeLuckDataMgr : BaseLogicSys<TimeLuckDataMgr>
{
    private readonly Dictionary<uint, CSTimeLuckActBootyAwardEntry[]> m_pools = [];
    private readonly Dictionary<uint, CSTimeLuckProgressEntry> m_progress = [];

    /// <summary>BootyID by GridID. Choices that weren't sent yet replace those of the server.</summary>
    private readonly Dictionary<uint, uint> m_selected = [];
    private uint m_freeSeconds;

    /// <summary>The first one is the lantern in the middle.</summary>
    public CSTimeLuckActBaseCfgEntry[] Cells { get; private set; } = [];

    public CSTimeLuckProgressCfgEntry[] Boxes { get; private set; } = [];

    /// <summary>The single draw, then the multiple one.</summary>
    public CSTimeLuckLotteryTypeCfgEntry[] Lotteries { get; private set; } = [];

    /// <summary>The latest winner is the last.</summary>
    public CSGlobalTimeLuckActDataEntry[] Winners { get; private set; } = [];

    public CSNotifyTimeLuckActData? State { get; private set; }

    public bool JumpAnimation { get; set; }

    /// <summary>Server time of the next free draw.</summary>
    public long FreeAt => (long)(State?.LastFreeTime ?? 0) + m_freeSeconds;

    /// <summary>
    /// Also true while Cells is empty, as before the config push.
    /// </summary>
    public bool IsAllSelected => Cells.All(cell => m_selected.ContainsKey(cell.GridID));

    /// <summary>
    /// With a last free draw at second 1000 and an interval of 600, the next is due from second
    /// 1600 on, provided that the activity is open.
    /// </summary>
    private bool IsFreeDue => FreeAt <= TimeUtil.GetServerSeconds() && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_TIME_LUCK_ACT);

    public void UpdateTimeLuckActCfg(CSNotifyTimeLuckActCfg push)
    {
        m_freeSeconds = push.FreeTimeInerval;
        Cells = [.. push.BaseCfgList];
        Boxes = [.. push.ProgressAwardCfgList];
        Lotteries = [.. push.LotteryTypeCfgList];
        // Pools are replaced by ID; one that a later push leaves out stays until logout.
        foreach (var pool in push.AwardPoolCfgList)
            m_pools[pool.AwardPoolID] = [.. pool.BootyAwardCfgList];

        GameEvent.Get<IDiyTreasuryUI>().RefreshTimeLuckDataInfo();
    }

    public void UpdateTimeLuckActData(CSNotifyTimeLuckActData push)
    {
        State = push;
        // A total push starts from nothing, any other is merged. This has to come before the
        // loops, which would otherwise lose their entries.
        if (push.IsTotal == 1)
            ClearChoicesAndProgress();

        // Overwrites the choice of each cell in the push, and leaves the other cells as they are.
        foreach (var cell in push.BaseDataList)
            m_selected[cell.GridID] = cell.BootyID;

        foreach (var box in push.ProgressAwardDataList)
            m_progress[box.LotteryCnt] = box;

        GameEvent.Get<IDiyTreasuryUI>().RefreshTimeLuckDataInfo();
    }

    public void UpdateTimeLuckActGlobalData(CSNotifyGlobalTimeLuckActData push)
    {
        Winners = [.. push.GlobalDataList];
        GameEvent.Get<IDiyTreasuryUI>().RefreshTimeLuckGlobalDataInfo();
    }

    public CSTimeLuckActBootyAwardEntry[] PoolOf(CSTimeLuckActBaseCfgEntry cell) => m_pools.GetValueOrDefault(cell.AwardPoolID) ?? [];

    /// <summary>
    /// Null when the cell has no choice yet, or when its pool doesn't contain the chosen prize.
    /// </summary>
    public CSBootyAwardList? PrizeOf(CSTimeLuckActBaseCfgEntry cell) =>
        m_selected.TryGetValue(cell.GridID, out var bootyId) ? Array.FindLast(PoolOf(cell), prize => prize.BootyID == bootyId)?.BootyAwardList : null;

    public bool IsSelected(uint bootyId) => m_selected.ContainsValue(bootyId);

    /// <returns>False if a cell has this prize already.</returns>
    public bool SelectPrize(uint gridId, uint bootyId)
    {
        // This covers the cell itself too: if cell 1 has prize 7, choosing 7 again for cell 1 or
        // for cell 2 fails, while choosing 8 for cell 1 succeeds and frees 7.
        if (IsSelected(bootyId))
            return false;

        m_selected[gridId] = bootyId;
        return true;
    }

    public CSTimeLuckActChooseGridDataList[] GetSelectedAwardArray()
    {
        // Going through Cells gives the order of the config, and drops choices for cells that it
        // doesn't contain.
        var filled = Cells.Where(cell => m_selected.ContainsKey(cell.GridID));
        return [.. filled.Select(cell => new CSTimeLuckActChooseGridDataList { GridID = cell.GridID, BootyID = m_selected[cell.GridID] })];
    }

    /// <summary>
    /// A box without progress gives null here, which compares as false.
    /// </summary>
    public bool IsReached(CSTimeLuckProgressCfgEntry box) => m_progress.GetValueOrDefault(box.LotteryCnt)?.CompleteTime > 0;

    /// <summary>
    /// IsReached goes first because it proves that the entry exists; the indexer would throw
    /// without one.
    /// </summary>
    public bool IsTaken(CSTimeLuckProgressCfgEntry box) => IsReached(box) && m_progress[box.LotteryCnt].HaveReceive != 0;

    /// <summary>Whether a draw is free, or a box can be claimed.</summary>
    public bool CheckHaveAwardCanGet() => IsFreeDue || Boxes.Any(box => IsReached(box) && !IsTaken(box));

    public override void OnRoleLogout()
    {
        Cells = [];
        Boxes = [];
        Lotteries = [];
        Winners = [];
        State = null;
        m_freeSeconds = 0;
        JumpAnimation = false;
        m_pools.Clear();
        ClearChoicesAndProgress();
    }

    private void ClearChoicesAndProgress()
    {
        m_selected.Clear();
        m_progress.Clear();
    }
}
