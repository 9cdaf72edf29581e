/*
 * Rebuilds the whole grid from the shared FullRiceActData in each Refresh and keeps no progress of
 * its own. ShowPlace decides whether ShowCell, ShowBox or ShowBigAward fills a tile, and the last
 * two share ShowBundle. Claiming only sends a request with the id of the cell or box; the progress
 * shown here changes once a server message has replaced the data in FullRiceActData.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The harvest board: the cells of three days, a box at the end of each row and column, and the big award in the corner.</summary>
public sealed class FullRiceActUI() : WelfareWindow(ActivityType.ACTIVITY_TYPE_RICE_FULL_ACT, TextDefine.ID_LABEL_FULLRICE_ACT_RULT)
{
    /// <summary>
    /// The grid is one wider and higher than the board: column 4 holds the boxes of the rows, row 4
    /// those of the columns.
    /// </summary>
    private const uint c_edge = FullRiceActData.Side + 1;

    [Child] private RowList<RewardTile> m_board;
    private ZorText m_textTotal, m_textDay1, m_textDay2, m_textDay3;
    private Button m_btnTopUp;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override int[] Events => [IFullRiceUI_Event.UpdateActCfg, IFullRiceUI_Event.UpdateActData];

    private static FullRiceActData Board => Data.FullRiceActData;

    protected override void BindMemberProperty()
    {
        m_btnTopUp.Clicked.Add(Offers.OpenTopUp);
        foreach (var (index, text) in new[] { m_textDay1, m_textDay2, m_textDay3 }.Index())
            text.Text = G.R(TextDefine.ID_LABEL_COMM_DAY_NO, TextConfigMgr.Instance.OneNumToChinese(index + 1));
    }

    /// <summary>
    /// MarkSeen raises OnRedStateChange, to which the home screen button listens, so that its new
    /// day dot is checked again.
    /// </summary>
    protected override void OnFirstVisible() => Board.MarkSeen();

    protected override void Refresh()
    {
        // Without a big award the need is 0, which any total reaches, so the text for a completed
        // total is chosen.
        var need = Board.BigAward?.NeedCharge ?? 0;
        m_banner.Line = $"{G.R(TextDefine.ID_LABEL_COMM_CUR_DAY_NO, Board.CurDay)}\n{G.R(TextDefine.ID_LABEL_FULL_RICE_LINE)}";
        var total = Board.TotalCharge < need ? TextDefine.ID_LABEL_FULLRICE_ACT_TOTAL_CHARGE : TextDefine.ID_LABEL_FULLRICE_ACT_TOTAL_CHARGE_ALL;
        m_textTotal.Text = G.R(total, Board.TotalCharge, need);
        var places = Enumerable.Range(0, (int)(c_edge * c_edge));
        // Places count along the rows from 0: place 6 is column 6 % 4 + 1 = 3 and row 6 / 4 + 1 =
        // 2, and place 15 is the corner (4, 4).
        m_board.SetItems(places, static (tile, place) => ShowPlace(tile, ((uint)place % c_edge) + 1, ((uint)place / c_edge) + 1));
    }

    private static void ShowPlace(RewardTile tile, uint column, uint row)
    {
        // Reset first, because a place without a configured cell, box or award gets nothing
        // further below, and only ShowCell sets the cover.
        tile.ShowReward("", rewards: null);
        tile.IsCovered = false;
        // The column is the day, and the row picks that day's cell in the order of the config.
        // Outside the board, column 2 of row 4 is the box under column 2, and column 4 of row 2
        // the box beside row 2.
        if (column < c_edge && row < c_edge)
            ShowCell(tile, Board.GetDayBaseCfgList(column).ElementAtOrDefault((int)row - 1));
        else if (column != row)
            ShowBox(tile, column < row ? Board.BoxUnder(column) : Board.BoxBeside(row), isOfRow: row < column);
        else if (Board.BigAward is { } award)
            ShowBigAward(tile, award);
    }

    private static void ShowBigAward(RewardTile tile, CSRiceFullBaseCfgEntry award)
    {
        // The caption counts cells only, but BigAwardState also accepts a high enough total
        // charge, so the award can be claimable below 9 of 9.
        var caption = FormatProgress(Board.TotalFinCell, FullRiceActData.AllCells);
        ShowBundle(tile, caption, award.BootyList, Board.BigAwardState, () => Net.RiceFullActCellReq(award.CellID));
    }

    private static void ShowCell(RewardTile tile, CSRiceFullBaseCfgEntry? cell)
    {
        if (cell is null)
            return;

        var state = Board.StateOf(cell);
        var progress = G.R(TextDefine.ID_LABEL_SHOP_MONEY, FormatProgress(Board.ChargeOf(cell.Day), cell.NeedCharge));
        tile.ShowTier(new(progress, cell.BootyList, state, () => Net.RiceFullActCellReq(cell.CellID)));
        tile.ShowsCount = false;
        tile.IsCovered = state is not (TierState.Claimable or TierState.Taken);
    }

    private static void ShowBox(RewardTile tile, CSRiceFullCumuCellCfgEntry? box, bool isOfRow)
    {
        if (box is null)
            return;

        var caption = G.R(
            isOfRow ? TextDefine.ID_LABEL_FULL_RICE_ROW : TextDefine.ID_LABEL_FULL_RICE_COLUMN, FormatProgress(Board.ProgressOf(box), FullRiceActData.Side));
        ShowBundle(tile, caption, box.BootyList, Board.StateOf(box), () => Net.RiceFullActCumuBoxReq(box.NOID));
        tile.ShowPicture(box.BoxIcon);
    }

    /// <summary>
    /// Boxes and the big award get a WaitingAction that previews their contents; single cells have
    /// none.
    /// </summary>
    private static void ShowBundle(RewardTile tile, string progress, CSBootyAwardList rewards, TierState state, Action claim) =>
        tile.ShowTier(new(progress, rewards, state, claim) { WaitingAction = () => BoxPreviewUI.Open(rewards, tile.transform) });

    /// <summary>
    /// Caps the shown amount at the need: 120 of 100 reads as 100 of 100, with the text for a
    /// match.
    /// </summary>
    private static string FormatProgress(uint have, uint need)
    {
        var text = have >= need
            ? TextDefine.ID_LABEL_FULLRICE_ACT_CHARGE_PROGRESS_MATCH
            : TextDefine.ID_LABEL_FULL_RICE_ACT_CHARGE_PROGRESS_NOT_MATCH;
        return G.R(text, Math.Min(have, need), need);
    }
}
