/*
 * Spreads a flat array of beads over the rows of a loop list, five to a row, and lets the caller
 * finish each cell.
 */
using net;

namespace Q9Game;

/// <summary>A row of beads in a list.</summary>
public sealed class StarMapEmbedUIGroupItem : UILoopItemWidget
{
    private const int c_columns = 5;

    private readonly List<StarMapEmbedUIGroupBeadItem> m_beadItemList = [];

    /// <param name="mark">Called for each cell with its bead.</param>
    public static void Fill(
        UILoopListViewWidget<StarMapEmbedUIGroupItem> list, CSStarMapBeadEntry[] beads, Action<StarMapEmbedUIGroupBeadItem, CSStarMapBeadEntry> mark)
    {
        // Twelve beads give rows of 5, 5 and 2, and no beads give no rows.
        var rows = beads.Chunk(c_columns).ToArray();
        list.SetItems(rows.Length, (row, i) =>
        {
            // Rows are reused for other indexes, so the number of cells is adapted each time.
            row.AdjustIconNum(row.m_beadItemList, rows[i].Length, row.transform);
            foreach (var (cell, bead) in row.m_beadItemList.Zip(rows[i]))
            {
                cell.Init(bead);
                // Runs after Init, so the caller can add marks and click handlers to a cell that
                // already shows its bead.
                mark(cell, bead);
            }
        });
    }
}
