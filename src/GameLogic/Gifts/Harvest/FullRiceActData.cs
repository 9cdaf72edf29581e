using net;

namespace Q9Game;

/// <summary>
/// The harvest board. Each of its three columns is a day, whose cells are filled by topping up. Full rows and columns give boxes, and a full
/// board the big award.
/// </summary>
public sealed class FullRiceActData
{
    public const int Side = 3, AllCells = Side * Side;

    private CSRiceFullBaseCfgEntry[] m_cells = [];
    private CSRiceFullCumuCellCfgEntry[] m_boxes = [];
    private CSNotifyRiceFullActData m_data = new();
    private bool m_isSeen;

    public uint CurDay => m_data.Day;

    public uint TotalCharge => m_data.TotalCharge;

    public uint TotalFinCell => m_data.TotalFinCell;

    /// <summary>The server sends the big award as the only cell of day 0.</summary>
    public CSRiceFullBaseCfgEntry? BigAward => GetDayBaseCfgList(0).FirstOrDefault();

    public TierState BigAwardState
    {
        get
        {
            var isReached = BigAward is { } cell && (TotalFinCell >= AllCells || TotalCharge >= cell.NeedCharge);
            return Tier.StateOf(m_data.IsGetBigAward != 0, isReached);
        }
    }

    public void UpdateActCfg(CSNotifyRiceFullActCfg cfg)
    {
        m_cells = [.. cfg.BaseCfgList];
        m_boxes = [.. cfg.CumuCellCfgList];
        GameEvent.Get<IFullRiceUI>().UpdateActCfg();
    }

    public void UpdateActData(CSNotifyRiceFullActData data)
    {
        m_data = data;
        GameEvent.Get<IFullRiceUI>().UpdateActData();
    }

    public CSRiceFullBaseCfgEntry[] GetDayBaseCfgList(uint day) => Array.FindAll(m_cells, cell => cell.Day == day);

    /// <summary>The box for a full column. It lies below the board, so its row is greater than its column.</summary>
    public CSRiceFullCumuCellCfgEntry? BoxUnder(uint column) => Array.Find(m_boxes, box => box.ColPos == column && box.ColPos < box.RowPos);

    /// <summary>The box for a full row. It lies to the right of the board, so its column is greater than its row.</summary>
    public CSRiceFullCumuCellCfgEntry? BoxBeside(uint row) => Array.Find(m_boxes, box => box.RowPos == row && box.RowPos < box.ColPos);

    public uint ChargeOf(uint day) => DayData(day)?.DayCharge ?? 0;

    public uint ProgressOf(CSRiceFullCumuCellCfgEntry box) => BoxData(box)?.Progress ?? 0;

    public TierState StateOf(CSRiceFullBaseCfgEntry cell)
    {
        var isTaken = DayData(cell.Day) is { } day && day.RewardList.Contains(cell.CellID);
        return Tier.StateOf(isTaken, CurDay >= cell.Day && ChargeOf(cell.Day) >= cell.NeedCharge);
    }

    public TierState StateOf(CSRiceFullCumuCellCfgEntry box) => Tier.StateOf(BoxData(box) is { IsReward: not 0 }, ProgressOf(box) >= Side);

    public bool CheckGetAwardRed() => BigAwardState == TierState.Claimable
        || m_cells.Any(cell => cell.Day != 0 && StateOf(cell) == TierState.Claimable)
        || m_boxes.Any(box => box.ColPos != box.RowPos && StateOf(box) == TierState.Claimable); // others have no place beside the board

    /// <summary>Whether the red dot of a new day is due: from the first login of the day until the player opens the board.</summary>
    public bool CheckNewActRed() => !m_isSeen && TimeUtil.IsNewDay(ClientSaveData.Instance.GetSaveData<LoginSaveData>().m_lastLoginTime);

    public void MarkSeen()
    {
        m_isSeen = true;
        GameEvent.Get<IFullRiceUI>().OnRedStateChange();
    }

    public void Clear()
    {
        m_cells = [];
        m_boxes = [];
        m_data = new();
        m_isSeen = false;
    }

    private CSRiceFullDayDataEntry? DayData(uint day) => m_data.DayDataList.FirstOrDefault(entry => entry.DayID == day);

    private CSRiceFullCumuBoxDataEntry? BoxData(CSRiceFullCumuCellCfgEntry box) =>
        m_data.CumuBoxDataList.FirstOrDefault(entry => entry.NOID == box.NOID);
}
