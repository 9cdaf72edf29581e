using Engine;

namespace Q9Game;

/// <summary>A few widgets of a kind, one for each of some things. Lives on a <c>RowScroll</c> of the template, or on any layout.</summary>
public sealed class RowList<T> : UIWindowWidget where T : UIWindowWidget, new()
{
    private readonly List<T> m_rows = [];
    private int[] m_places = [];
    [Child] private Transform? m_tfRows;

    /// <summary>Is copied for each. Without it they have the template of their class.</summary>
    [Child] private SceneObject? m_itemRow;

    public IReadOnlyList<T> Rows => m_rows;

    public void SetItems<TData>(IEnumerable<TData> things, Action<T, TData> fill)
    {
        TData[] all = [.. things];
        AdjustIconNum(m_rows, all.Length, m_tfRows ?? transform, m_itemRow);
        for (var i = 0; i < all.Length; i++) fill(m_rows[i], all[i]);
    }

    /// <summary>Fills the rows, sorted by rank. The order is then kept until their number changes or SortAnew is called.</summary>
    public void SetSteadyItems<TData, TRank>(IEnumerable<TData> things, Func<TData, TRank> rank, Action<T, TData> fill)
    {
        TData[] all = [.. things];
        if (m_places.Length != all.Length) m_places = [.. Enumerable.Range(0, all.Length).OrderBy(place => rank(all[place]))];
        SetItems(m_places.Select(place => all[place]), fill);
    }

    /// <summary>The player has turned to other things: those are sorted, too.</summary>
    public void SortAnew() => m_places = [];

    /// <param name="depth">How much of the list lies above the view.</param>
    public void ScrollTo(float depth)
    {
        if (m_tfRows is RectTransform rows) rows.AnchoredPosition = rows.AnchoredPosition with { Y = depth };
    }
}
