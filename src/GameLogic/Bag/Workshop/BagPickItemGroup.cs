/*
 * Lays a flat list of items out in rows of five cells. Fill tells the loop list how many rows
 * there are, and for each row it is asked for, hides the cells without an item and passes the
 * others to the caller's callback.
 */
namespace Q9Game;

/// <summary>A row of selectable items.</summary>
public sealed class BagPickItemGroup : UILoopItemWidget
{
    public const int Columns = 5;

    private readonly List<BagPickItem> m_bagItemList = [];

    public IEnumerable<BagPickItem> Cells => m_bagItemList.Where(static cell => cell.Visible);

    /// <summary>
    /// The division rounds up: 11 items give (11 + 4) / 5 = 3 rows, and 0 items give none.
    /// </summary>
    public static void Fill(UILoopListViewWidget<BagPickItemGroup> list, List<GoodsInfo> items, Action<BagPickItem, GoodsInfo> fill, bool fromTop = false) =>
        list.SetItems((items.Count + Columns - 1) / Columns, (row, index) =>
        {
            for (var i = 0; i < Columns; i++)
            {
                // With 11 items, row 2 starts at index 10; its second cell asks for index 11 and
                // gets null.
                var item = items.ElementAtOrDefault((index * Columns) + i);
                row.m_bagItemList[i].Show(item is not null);
                if (item is not null)
                    fill(row.m_bagItemList[i], item);
            }
        }, fromTop);

    protected override void BindMemberProperty() => AdjustIconNum(m_bagItemList, Columns, transform);
}
