using Engine;

namespace Q9Game;

/// <summary>A short list with a widget for each item. Template element: <c>RowScroll</c>, or any layout.</summary>
public sealed class RowList<T> : UIWindowWidget where T : UIWindowWidget, new()
{
    private readonly List<T> m_rows = [];
    private int[] m_places = [];
    [Child] private Transform? m_tfRows;

    /// <summary>Copied for each row; null uses the template named after the row's class.</summary>
    [Child] private SceneObject? m_itemRow;

    public IReadOnlyList<T> Rows => m_rows;

    public void SetItems<TData>(IEnumerable<TData> things, Action<T, TData> fill)
    {
        TData[] all = [.. things];
        AdjustIconNum(m_rows, all.Length, m_tfRows ?? transform, m_itemRow);
        for (var i = 0; i < all.Length; i++)
            fill(m_rows[i], all[i]);
    }

    /// <summary>Fills the rows, sorted by rank. The order is then kept until their number changes or ResetOrder is called.</summary>
    public void SetSteadyItems<TData, TRank>(IEnumerable<TData> things, Func<TData, TRank> rank, Action<T, TData> fill)
    {
        TData[] all = [.. things];
        if (m_places.Length != all.Length)
            m_places = [.. Enumerable.Range(0, all.Length).OrderBy(place => rank(all[place]))];

        SetItems(m_places.Select(place => all[place]), fill);
    }

    /// <summary>Makes the next <see cref="SetSteadyItems"/> sort again, because the player has opened another list.</summary>
    public void ResetOrder() => m_places = [];

    /// <param name="depth">Length of the list above the view.</param>
    public void ScrollTo(float depth)
    {
        if ((m_tfRows ?? transform) is not RectTransform rows)
            return;

        // Until then a new list has no height, and would spring back to its start.
        Layout.RebuildNow(rows);
        rows.AnchoredPosition = rows.AnchoredPosition with { Y = depth };
    }
}
