/*
 * Keeps tab items and their ids in two collections that are matched by position. ShowTabs fills
 * both, so it has to run before SelectTab, ShowLocks and ShowRedDots can reach a tab. A click only
 * reports the tab's id; the highlight moves when the owner calls SelectTab.
 */
using Engine;

namespace Q9Game;

/// <summary>A row of tabs that leaves the reaction to a click to its owner. Bound to a <c>WorkshopTabs</c> node of the template.</summary>
public sealed class WorkshopTabs : UIWindowWidget
{
    private readonly List<SwitchTabItem> m_tabs = [];
    private SceneObject m_itemTab;
    private int[] m_ids = [];

    public void ShowTabs(IEnumerable<(int Id, string Name)> tabs, Action<int> onTouch)
    {
        // Copied once, because the sequence is read for the ids, the count and the names.
        var shown = tabs.ToArray();
        m_ids = [.. shown.Select(static tab => tab.Id)];
        AdjustIconNum(m_tabs, shown.Length, transform, m_itemTab);
        foreach (var (item, (id, tabName)) in m_tabs.Zip(shown))
        {
            item.UpdateTabName(tabName, setSizeDelta: false);
            item.BindClickEvent(_ => onTouch(id));
        }
    }

    /// <summary>
    /// An id that no tab has leaves all of them unselected.
    /// </summary>
    public void SelectTab(int id)
    {
        for (var i = 0; i < m_tabs.Count; i++)
            m_tabs[i].SetState(m_ids[i] == id);
    }

    public void ShowLocks(Func<int, bool> isLocked)
    {
        for (var i = 0; i < m_tabs.Count; i++)
            m_tabs[i].SetLocked(isLocked(m_ids[i]));
    }

    public void ShowRedDots(Func<int, bool> isRed)
    {
        for (var i = 0; i < m_tabs.Count; i++)
            m_tabs[i].SetRedNote(isRed(m_ids[i]));
    }
}
