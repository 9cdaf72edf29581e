using Engine;

namespace Q9Game;

/// <summary>A window of activities, each behind a tab with its dot. Which there are is settled when it opens.</summary>
public abstract class TabbedWindow : UIWindow
{
    private Transform m_tfTabs, m_tfPages;
    private WindowTab[] m_tabs = [];

    /// <summary>After which a tab may have gained or lost its dot.</summary>
    protected abstract int[] Events { get; }

    /// <summary>None before the tabs are shown.</summary>
    protected SwitchPageMgr? Pages { get; private set; }

    /// <summary>Whether a window with one tab has no tab bar.</summary>
    protected virtual bool HidesSingleTab => false;

    protected WindowTab? ShownTab => Array.Find(m_tabs, tab => tab.Id == Pages?.GetCurShowType());

    public void SwichPage(int id)
    {
        if (CanTurnTo(id)) Pages?.SwichPage(id);
    }

    /// <param name="wanted">Where it isn't open, the first is shown.</param>
    protected void ShowTabs(IEnumerable<WindowTab> tabs, int? wanted)
    {
        Pages ??= CreateTabs(tabs);
        if ((Array.Find(m_tabs, tab => tab.Id == wanted) ?? m_tabs.FirstOrDefault()) is { } shown) Pages.SwichPage(shown.Id);
    }

    protected void ShowTabSkin(string chosen, string plain)
    {
        foreach (var tab in m_tabs) (Pages?.GetSwitchTabItem(tab.Id) as WindowTabItem)?.ShowSkin(chosen, plain);
    }

    /// <summary>Tells the player why not.</summary>
    protected virtual bool CanTurnTo(int id) => true;

    /// <summary>After each of its events, and each turn to a page.</summary>
    protected virtual void Refresh()
    {
        foreach (var tab in m_tabs) Pages?.SetTabRedNode(tab.Id, tab.IsRed());
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, [ICommUI_Event.OnActivityOpenChg, .. Events]);

    private SwitchPageMgr CreateTabs(IEnumerable<WindowTab> tabs)
    {
        var pages = new SwitchPageMgr(m_tfTabs, m_tfPages, this);
        m_tabs = [.. tabs.Where(static tab => tab.IsOpen())];
        foreach (var tab in m_tabs) tab.Bind(pages);
        pages.CreatTabByType<WindowTabItem>(SwitchPageMgr.NoPage, (index, item) => item.BindClickEvent(_ => SwichPage(m_tabs[index].Id)), false);
        pages.SetTabImageInCache();
        pages.AddSwitchAction((_, _) => Refresh());
        m_tfTabs.SceneObject.SetActive(m_tabs.Length > (HidesSingleTab ? 1 : 0));
        return pages;
    }
}
