using Engine;

namespace Q9Game;

/// <summary>A window of activities, with a tab and a red dot for each. The tabs are chosen when it opens.</summary>
public abstract class TabbedWindow : UIWindow
{
    private Transform m_tfTabs, m_tfPages;
    private WindowTab[] m_tabs = [];

    /// <summary>Events after which the red dots are updated.</summary>
    protected abstract int[] Events { get; }

    /// <summary>Null before the tabs are shown.</summary>
    protected SwitchPageMgr? Pages { get; private set; }

    /// <summary>Whether a window with one tab has no tab bar.</summary>
    protected virtual bool HidesSingleTab => false;

    protected WindowTab? ShownTab => Array.Find(m_tabs, tab => tab.Id == Pages?.GetCurShowType());

    public void SwichPage(int id)
    {
        if (CanTurnTo(id))
            Pages?.SwichPage(id);
    }

    /// <param name="wanted">Id of the tab to open. If it isn't there, the first one opens.</param>
    protected void ShowTabs(IEnumerable<WindowTab> tabs, int? wanted)
    {
        Pages ??= CreateTabs(tabs);
        if ((Array.Find(m_tabs, tab => tab.Id == wanted) ?? m_tabs.FirstOrDefault()) is { } shown)
            Pages.SwichPage(shown.Id);
    }

    protected void ShowTabSkin(string chosen, string plain)
    {
        foreach (var tab in m_tabs)
            (Pages?.GetSwitchTabItem(tab.Id) as WindowTabItem)?.ShowSkin(chosen, plain);
    }

    /// <summary>Whether the player may open the tab. If not, the override says why.</summary>
    protected virtual bool CanTurnTo(int id) => true;

    /// <summary>Called after each of <see cref="Events"/>, and when another tab was opened.</summary>
    protected virtual void Refresh()
    {
        foreach (var tab in m_tabs)
            Pages?.SetTabRedNode(tab.Id, tab.IsRed());
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, [ICommUI_Event.OnActivityOpenChg, .. Events]);

    private SwitchPageMgr CreateTabs(IEnumerable<WindowTab> tabs)
    {
        var pages = new SwitchPageMgr(m_tfTabs, m_tfPages, this);
        m_tabs = [.. tabs.Where(static tab => tab.IsOpen())];
        foreach (var tab in m_tabs)
            tab.Bind(pages);

        pages.CreatTabByType<WindowTabItem>(SwitchPageMgr.NoPage, (index, item) => item.BindClickEvent(_ => SwichPage(m_tabs[index].Id)), setSizeDelta: false);
        pages.SetTabImageInCache();
        pages.AddSwitchAction((_, _) => Refresh());
        m_tfTabs.SceneObject.SetActive(m_tabs.Length > (HidesSingleTab ? 1 : 0));
        return pages;
    }
}
