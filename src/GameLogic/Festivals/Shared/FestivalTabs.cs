namespace Q9Game;

/// <summary>A row of tabs within a page. Bound to a <c>Row</c> node of the template.</summary>
public sealed class FestivalTabs : UIWindowWidget
{
    private readonly List<FestivalTab> m_tabs = [];

    /// <summary>The id of the selected tab; 0 without tabs.</summary>
    public int Chosen { get; private set; }

    /// <summary>Shows the tabs. If none of them is the selected one, selects the first.</summary>
    public void ShowTabs(IReadOnlyList<(int Id, string Name, bool IsRed)> tabs, Action onSelected)
    {
        if (tabs.All(tab => tab.Id != Chosen))
            Chosen = tabs.Count > 0 ? tabs[0].Id : 0;

        AdjustIconNum(m_tabs, tabs.Count, transform);
        foreach (var (i, (id, title, isRed)) in tabs.Index())
        {
            m_tabs[i].ShowTab(title, id == Chosen, isRed);
            m_tabs[i].BindClickEvent(_ =>
            {
                if (Chosen == id)
                    return;

                Chosen = id;
                onSelected();
            });
        }
    }
}
