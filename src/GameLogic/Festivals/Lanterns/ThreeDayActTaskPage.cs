/*
 * Draws the board, the tabs for the kinds of task, and the tasks of the chosen kind. RefreshUI
 * redraws all of it, both on OnThreeDayActDataUpdate and when another tab is chosen. ShowCell maps
 * a position to a board cell or a line reward, and TaskOf turns a task into a tier. Claims and
 * instant completion go through ThreeDayNetMgr.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The event's board and tasks. Tasks give items that light cells of the board, and each full line gives a reward.</summary>
public sealed class ThreeDayActTaskPage : GrowthPage
{
    /// <summary>
    /// Grid cells per side. The rewards add one row and one column, so 4 x 4 = 16 cells are drawn.
    /// </summary>
    private const int c_side = 3;

    private readonly List<ThreeDayTaskLianXianItem> m_cells = [];
    [Child] private RowList<TierRow> m_list;
    [Child] private FestivalTabs m_kinds;
    [Child] private HeldItems m_held;
    private Transform m_tfBoard;
    private ZorText m_textLayer;
    private Image m_imgBox;

    protected override int[] Events => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    protected override void RefreshUI()
    {
        m_textLayer.Text = G.R(TextDefine.ID_LABEL_THREEDAY_LAYER, Data.GetLayer(), Data.GetMaxLayer());
        if (Data.ThreeDayActConfig?.ResourceCfg is { } look)
            UICommonCfg.SetSprite(m_imgBox, $"{look.BottomFrame}_box");

        m_held.ShowItems(Data.Grids.Select(static grid => grid.NeedItemID));
        AdjustIconNum(m_cells, (c_side + 1) * (c_side + 1), m_tfBoard);
        // The cells run row by row: index 6 is row 6 / 4 = 1, column 6 % 4 = 2.
        for (var i = 0; i < m_cells.Count; i++)
            ShowCell(m_cells[i], i / (c_side + 1), i % (c_side + 1));

        // The tabs are filled before the list, which reads m_kinds.Chosen. On a change of tab,
        // ResetOrder has to precede RefreshUI, or the steady list would still hold the order of
        // the former kind.
        m_kinds.ShowTabs([.. Data.TaskTypes.Select(static kind => (kind.TaskType, kind.TaskTabName, Data.IsShowTaskRed(kind.TaskType)))], () =>
        {
            m_list.ResetOrder();
            RefreshUI();
            m_list.ScrollTo(0);
        });
        var tasks = Data.Tasks.Where(task => task.TaskType == m_kinds.Chosen).OrderBy(static task => task.TaskID);
        // The state given here is the plain one. A task that can be finished at once counts as
        // waiting here, though TaskOf shows it as open.
        m_list.SetSteadyItems(
            tasks, static task => Tier.StateOf(Data.IsTaken(task), Data.IsDone(task)), static (row, task) => row.ShowTier(TaskOf(task)));
    }

    private static void ShowCell(ThreeDayTaskLianXianItem cell, int row, int column)
    {
        // The rewards stand at the ends of the lines: 1 to 3 right of the rows, 4 to 6 below the columns, 7 in the corner.
        var lineId = 1 + (row == c_side ? c_side + column : row);
        if (row == c_side || column == c_side)
            cell.ShowLine(Data.Lines.FirstOrDefault(line => line.DisplayID == lineId), isCorner: row == column);
        else
            cell.ShowGrid(Data.Grids.FirstOrDefault(grid => grid.GridID == (c_side * row) + column + 1));
    }

    private static Tier TaskOf(CSThreeDayActTaskConfigEntry task)
    {
        var state = Tier.StateOf(Data.IsTaken(task), Data.IsDone(task));
        // A task without data counts as progress 0, so with a MaxProgress of 5 it stands at 0 of
        // 5.
        var tier = new Tier(task.Desc, task.BootyAwardList, state, () => ThreeDayNetMgr.Instance.ThreeDayActTaskAwardReq(task.TaskID))
        {
            Progress = (Data.GetTaskDataByTaskID(task.TaskID)?.Progress ?? 0, task.MaxProgress),
        };
        // Only a waiting task can be finished at once. The copy keeps text, rewards and progress,
        // but its button asks for confirmation instead of claiming.
        return state == TierState.Waiting && ThreeDayDataMgr.CanQuickReach(task)
            ? tier with { State = TierState.Open, WaitingText = TextDefine.ID_BTN_FINISH_NOW, WaitingAction = () => ConfirmQuickComplete(task) }
            : tier;
    }

    private static void ConfirmQuickComplete(CSThreeDayActTaskConfigEntry task)
    {
        // The price is only for the question. The request carries the TaskID alone.
        var price = Cost.Money(task.NeedCurrencyType, task.NeedCurrencyCnt);
        var question = G.R(TextDefine.ID_LABEL_THREEDAY_QUICK_REACH_DESC, $"{price.Need} {UICommonCfg.GetCurrencyName(price.Currency)}");
        // Only the server checks whether the player can pay.
        Question.Ask(TextDefine.ID_BTN_FINISH_NOW, question, () => ThreeDayNetMgr.Instance.ThreeDayActQuickCompleteReq(task.TaskID));
    }
}
