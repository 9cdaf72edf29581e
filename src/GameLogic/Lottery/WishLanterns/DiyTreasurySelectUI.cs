/*
 * Edits the prize choices one cell at a time. Navigation goes through SelectCell, which sets the
 * current cell and rebuilds two rows of DiyTreasurySelectItem: the cells of the same AwardType,
 * and the prizes offered for the current cell. Picking a prize records it in TimeLuckDataMgr and
 * calls SelectCell again to refresh or move on. Nothing goes to the server until OnDestroy.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Lets the player choose the prize of each lantern. The choices are sent when the window closes, however that happens.</summary>
public sealed class DiyTreasurySelectUI : UIWindow
{
    private readonly List<DiyTreasurySelectItem> m_slots = [], m_prizes = [];
    private Toggle m_toggleTreasure, m_toggleHighClass, m_toggleBase;
    private Transform m_tfSlots, m_tfPrizes;
    private SceneObject m_itemChoice;
    private Button m_btnNext, m_btnSure;

    /// <summary>The cell whose prize is being chosen.</summary>
    private CSTimeLuckActBaseCfgEntry? m_current;

    private static TimeLuckDataMgr Data => TimeLuckDataMgr.Instance;

    /// <summary>The tabs by AwardType, whose first is 1.</summary>
    private Toggle[] Tabs => [m_toggleTreasure, m_toggleHighClass, m_toggleBase];

    /// <summary>
    /// Wraps round: after the last cell the lookup yields null and the first is used. An unknown
    /// current cell gives -1 + 1 = 0, also the first. Without cells the result is null, which
    /// SelectCell ignores.
    /// </summary>
    private CSTimeLuckActBaseCfgEntry? Next => Data.Cells.ElementAtOrDefault(Array.FindIndex(Data.Cells, cell => cell.GridID == m_current?.GridID) + 1)
        ?? Data.Cells.FirstOrDefault();

    protected override void BindMemberProperty()
    {
        m_btnSure.Clicked.Add(Close);
        m_btnNext.Clicked.Add(() => SelectCell(Next));
        foreach (var (i, tab) in Tabs.Index())
        {
            // Tab 0 stands for AwardType 1, and so on; a tab without any cells is hidden.
            tab.SceneObject.SetActive(Data.Cells.Any(cell => cell.AwardType == i + 1));
            tab.SceneObject.Add<EventTrigger>().Add(PointerKind.Click, _ => SelectCell(CellsOf((uint)i + 1).FirstOrDefault()));
        }
    }

    protected override void OnCreate() => SelectCell(Data.Cells.MinBy(static cell => cell.GridID));

    protected override void OnDestroy()
    {
        // Closing can also happen after the player has left the game, when no request should go
        // out. An empty choice isn't sent either.
        if (GameClient.Instance.IsEntered && Data.GetSelectedAwardArray() is { Length: > 0 } choices)
            TimeLuckNetMgr.Instance.TimeLuckChooseAwardReq(choices);
    }

    private static List<CSTimeLuckActBaseCfgEntry> CellsOf(uint kind) =>
        [.. Data.Cells.Where(cell => cell.AwardType == kind).OrderBy(static cell => cell.GridID)];

    private void SelectCell(CSTimeLuckActBaseCfgEntry? current)
    {
        if (current is null)
            return;

        m_current = current;
        // An AwardType outside 1 to 3 finds no tab and leaves the toggles as they are.
        Tabs.ElementAtOrDefault((int)current.AwardType - 1)?.IsOn = true;
        m_btnSure.SceneObject.SetActive(Data.IsAllSelected);
        var kind = CellsOf(current.AwardType);
        // The row must be resized before the loop, which indexes one item for each cell.
        AdjustIconNum(m_slots, kind.Count, m_tfSlots, m_itemChoice);
        foreach (var (i, cell) in kind.Index())
            m_slots[i].ShowChoice(Data.PrizeOf(cell), cell == current, isTaken: false, () => SelectCell(cell));

        var pool = Data.PoolOf(current);
        AdjustIconNum(m_prizes, pool.Length, m_tfPrizes, m_itemChoice);
        foreach (var (i, prize) in pool.Index())
            m_prizes[i].ShowChoice(prize.BootyAwardList, isCurrent: false, Data.IsSelected(prize.BootyID), () => ChoosePrize(current, prize));
    }

    private void ChoosePrize(CSTimeLuckActBaseCfgEntry cell, CSTimeLuckActBootyAwardEntry prize)
    {
        // A refused choice changes nothing. After an accepted one the selection moves on only
        // within the same AwardType; at a boundary it stays on this cell, and the call just
        // redraws the new choice.
        if (Data.SelectPrize(cell.GridID, prize.BootyID))
            SelectCell(Next?.AwardType == cell.AwardType ? Next : cell);
    }
}

/// <summary>A lantern, or a prize for it. The small button shows the prize's details.</summary>
public sealed class DiyTreasurySelectItem : UIEventItem<DiyTreasurySelectItem>
{
    private const float c_takenShade = 0.6f;

    [Child] private RewardItemNew m_reward;
    private SceneObject m_goCurrent;
    private Button m_btnShow;
    private CSBootyAwardItem? m_prize;

    public void ShowChoice(CSBootyAwardList? prizes, bool isCurrent, bool isTaken, Action onTouch)
    {
        // Stored in a field because the details button is bound once and reads it at each click,
        // so a reused item opens its current prize.
        m_prize = prizes.FirstAward();
        m_reward.Show(m_prize is not null);
        m_btnShow.SceneObject.SetActive(m_prize is not null);
        m_reward.InitItem(m_prize, "X");
        m_reward.SetShowHadGetState(isTaken, c_takenShade);
        m_goCurrent.SetActive(isCurrent);
        BindClickEvent(_ => onTouch());
    }

    protected override void BindMemberProperty() => m_btnShow.Clicked.Add(() => EquipItem.ClickItemFunc(null, m_prize));
}
