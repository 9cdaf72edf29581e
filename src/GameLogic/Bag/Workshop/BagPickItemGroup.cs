namespace Q9Game;

/// <summary>A row of selectable items.</summary>
public sealed class BagPickItemGroup : UILoopItemWidget
{
    private const int c_cells = 5;

    private readonly List<BagPickItem> m_bagItemList = [];

    public IEnumerable<BagPickItem> Cells => m_bagItemList.Where(static cell => cell.Visible);

    public static void Fill(UILoopListViewWidget<BagPickItemGroup> list, List<GoodsInfo> items, Action<BagPickItem, GoodsInfo> fill, bool fromTop = false) =>
        list.SetItems((items.Count + c_cells - 1) / c_cells, (row, index) =>
        {
            for (var i = 0; i < c_cells; i++)
            {
                var item = items.ElementAtOrDefault((index * c_cells) + i);
                row.m_bagItemList[i].Show(item is not null);
                if (item is not null) fill(row.m_bagItemList[i], item);
            }
        }, fromTop);

    protected override void BindMemberProperty() => AdjustIconNum(m_bagItemList, c_cells, transform);
}
