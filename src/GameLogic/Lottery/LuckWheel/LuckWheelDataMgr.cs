/*
 * Holds what the server has pushed about the wheels and answers questions on it for LuckWheelUI
 * and the home screen button. Each handler replaces or merges its part of the data first and
 * raises a refresh event last, so listeners read the new state. ShownType picks the wheel from the
 * cells, and the checks for red dots look at that wheel alone. Turns of the charge wheel are
 * computed from the diamonds topped up, by tiers first and then by a repeating cycle.
 */
using net;

namespace Q9Game;

/// <summary>The wheels of luck, and the player's progress on each.</summary>
public sealed class LuckWheelDataMgr : BaseLogicSys<LuckWheelDataMgr>
{
    private readonly Dictionary<uint, CSTurnTableEntry> m_turnData = [];
    /// <summary>
    /// The key needs the wheel's type as well, since boxes of two wheels may ask for the same
    /// number of turns.
    /// </summary>
    private readonly HashSet<(uint Type, uint Need)> m_takenBoxes = [];
    private CSTurnTableParamCfgEntry[] m_params = [];
    private CSTurnTableCellEntry[] m_cells = [];
    private CSTurnTableBoxBootyCfgEntry[] m_boxes = [];
    private CSGetNotifyChargeTurnTableCfg? m_chargeCfg;
    private uint m_curChargeDiamond; // topped up during the event

    /// <summary>The first wheel that has cells.</summary>
    public TurnTableType ShownType => m_cells.Length == 0 ? TurnTableType.TURN_TABLE_TYPE_LUCKY : (TurnTableType)m_cells.Min(static cell => cell.TurnTableType);

    public uint ChargeTurnsLeft
    {
        get
        {
            var taken = GetCurTurnTableTurnData(TurnTableType.TURN_TABLE_TYPE_CHARGE).TotalTurnCnt;
            // Subtracts as long because uint would wrap: 3 turns earned and 5 taken give -2, hence
            // 0.
            return (uint)Math.Max(0, (long)GetCurChargeWheelCount() - taken);
        }
    }

    private static ILuckWheelUI Events => GameEvent.Get<ILuckWheelUI>();

    private List<CSChargeTurnTableCfgEntry> Tiers => m_chargeCfg?.ChargeTurnTableCfgList ?? [];

    /// <summary>
    /// The diamonds topped up beyond the last tier, and how many of them earn another turn. Null while that tier isn't reached.
    /// </summary>
    private (uint Beyond, uint Unit)? Cycle
    {
        get
        {
            // Both values must be above zero for a cycle to exist, which also keeps the divisions
            // by the unit from failing.
            if (m_chargeCfg is not { StartCircleBuyDiamondVal: > 0 and var start, CircleUnit: > 0 and var unit })
                return null;

            // With a start of 1000, a unit of 200 and 1450 topped up, this gives 450 beyond the
            // start.
            return m_curChargeDiamond >= start ? (m_curChargeDiamond - start, unit) : null;
        }
    }

    public void HandTurnTableParamCfg(CSNotifyTurnTableParamCfg push)
    {
        m_params = [.. push.TurnTableParamCfgList];
        Events.ReFreshTableCellData();
    }

    public void HandTurnTableCellList(CSNotifyTurnTableCellCfg push)
    {
        // ShownType depends on the cells, so this push can switch the wheel on show.
        m_cells = [.. push.TurnTableCellList];
        Events.ReFreshTableCellData();
    }

    public void HandTurnTableBoxList(CSNotifyTurnTableBoxCfg push)
    {
        m_boxes = [.. push.TurnTableBoxBootyCfgList];
        Events.ReFreshBoxData();
    }

    public void HandTurnTableData(CSNotifyTurnTableTurnData push)
    {
        // A push with a Total of 1 replaces everything held; with another value its entries are
        // merged, overwriting just the wheels they name.
        if (push.Total == 1)
            m_turnData.Clear();

        foreach (var entry in push.TurnTableList)
            m_turnData[entry.TurnTableType] = entry;

        Events.ReFreshTableCellData();
    }

    public void HandTurnTableBoxAwardData(CSNotifyTurnTableAwardData push)
    {
        if (push.Total == 1)
            m_takenBoxes.Clear();

        foreach (var entry in push.TurnTableAwardList)
            m_takenBoxes.UnionWith(entry.AwardBoxList.Select(need => (entry.TurnTableType, need)));

        Events.ReFreshBoxData();
    }

    public void HandChargeTurnTableCfg(CSGetNotifyChargeTurnTableCfg push)
    {
        m_chargeCfg = push;
        Events.ReFreshTableCellData();
    }

    public void HandTurnTableBuyDiamond(CSNotifyTurnTableBuyDiamond push)
    {
        m_curChargeDiamond = push.ActBuyDiamond;
        Events.ReFreshTableCellData();
    }

    /// <summary>
    /// If a wheel is listed twice, the later entry wins.
    /// </summary>
    public CSTurnTableParamCfgEntry? GetCurTurnTableParamCfg(TurnTableType type) => m_params.LastOrDefault(entry => entry.TurnTableType == (uint)type);

    /// <summary>
    /// A wheel without data gets a new entry with zero counts, so callers needn't check for null.
    /// The entry isn't stored.
    /// </summary>
    public CSTurnTableEntry GetCurTurnTableTurnData(TurnTableType type) => m_turnData.GetValueOrDefault((uint)type) ?? new() { TurnTableType = (uint)type };

    public CSTurnTableCellEntry[] GetCurTableCellList(TurnTableType type) => Array.FindAll(m_cells, cell => cell.TurnTableType == (uint)type);

    public CSTurnTableBoxBootyCfgEntry[] GetCurBoxBootyCfgList(TurnTableType type) => Array.FindAll(m_boxes, box => box.TurnTableType == (uint)type);

    /// <summary>Whether the box for this number of turns is claimed.</summary>
    public bool GetBoxIsAward(TurnTableType type, uint needTurnCnt) => m_takenBoxes.Contains(((uint)type, needTurnCnt));

    /// <summary>Whether a box of the shown wheel can be claimed. The others aren't checked, as the player couldn't clear their red dot.</summary>
    public bool CheckBoxCanGet() => m_cells.Length > 0 && GetCurBoxBootyCfgList(ShownType)
        .Any(box => box.NeedTurnCnt <= GetCurTurnTableTurnData(ShownType).TotalTurnCnt && !GetBoxIsAward(ShownType, box.NeedTurnCnt));

    /// <summary>Whether the shown wheel has a free turn.</summary>
    public bool IsFreeTurnWheel()
    {
        // Without cells ShownType falls back to the lucky wheel though nothing is on show, so it
        // mustn't count as free.
        if (m_cells.Length == 0 || GetCurTurnTableParamCfg(ShownType) is not { } param)
            return false;

        // The charge wheel has no timer: an unspent earned turn counts as free there.
        return ShownType == TurnTableType.TURN_TABLE_TYPE_CHARGE ? ChargeTurnsLeft > 0 : FreeAt(param) <= TimeUtil.GetServerSeconds();
    }

    /// <summary>
    /// Adds as long so that a large interval can't overflow. A free turn taken at 5000 with an
    /// interval of 3600 is followed by the next at 8600.
    /// </summary>
    public long FreeAt(CSTurnTableParamCfgEntry param) => GetCurTurnTableTurnData((TurnTableType)param.TurnTableType).LastFreeTime + (long)param.FreeInterval;

    /// <summary>All turns earned by topping up, spent ones included.</summary>
    public uint GetCurChargeWheelCount()
    {
        // Takes the count of the last tier reached instead of a sum, so the counts must be running
        // totals and the tiers sorted by diamonds.
        var turnsOfTier = Tiers.LastOrDefault(tier => tier.BuyDiamondVal <= m_curChargeDiamond)?.TurnCnt ?? 0;
        return turnsOfTier + (Cycle is var (beyond, unit) ? beyond / unit : 0);
    }

    /// <summary>Diamonds to top up for the next turn; 0 when no more can be earned.</summary>
    public uint NeedBuyDiamondVal()
    {
        // With 450 beyond the start and a unit of 200, 200 - 50 leaves 150. Exactly on a step,
        // such as 400, a whole unit is needed.
        if (Cycle is var (beyond, unit))
            return unit - (beyond % unit);

        // Relies on the same ascending order: the first tier above the current sum is the nearest.
        if (Tiers.FirstOrDefault(tier => tier.BuyDiamondVal > m_curChargeDiamond) is { } next)
            return next.BuyDiamondVal - m_curChargeDiamond;

        // Reached when the tiers are used up but the cycle hasn't begun; its first turn comes one
        // unit after the start. With 900 topped up, 1000 + 200 - 900 gives 300.
        return m_chargeCfg is { StartCircleBuyDiamondVal: > 0, CircleUnit: > 0 } cfg ? cfg.StartCircleBuyDiamondVal + cfg.CircleUnit - m_curChargeDiamond : 0;
    }

    /// <summary>
    /// Drops everything tied to the role, so the next one to log in doesn't see these wheels, turns
    /// or boxes.
    /// </summary>
    public override void OnRoleLogout()
    {
        m_params = [];
        m_cells = [];
        m_boxes = [];
        m_chargeCfg = null;
        m_curChargeDiamond = 0;
        m_turnData.Clear();
        m_takenBoxes.Clear();
    }
}
