/*
 * Gives activity windows their tabs, pages and red dots. A subclass passes its candidate tabs to
 * ShowTabs, which builds those that are open on the first call, picks a page and sets the dots.
 * Afterwards the subclass's events and any change of open activities refresh the dots only.
 */
using Engine;

namespace Q9Game;

/// <summary>A window of activities, each behind a tab with its dot. Which there are is settled when it opens.</summary>
public abstract class TabbedWelfareUI : UIWindow
{
    private Transform m_tfTabs, m_tfPages;
    private Button m_btnClose;
    private WelfareTab[] m_tabs = [];
    private SwitchPageMgr? m_pages;

    protected abstract int[] Events { get; }

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    /// <param name="wanted">Where it isn't open, the first is shown.</param>
    protected void ShowTabs(IEnumerable<WelfareTab> tabs, int? wanted)
    {
        if (m_pages is null) CreateTabs(tabs);
        // A null or closed wanted id finds no tab and falls back to the first; with no open tab at
        // all, no page is switched to.
        if ((Array.Find(m_tabs, tab => tab.Id == wanted) ?? m_tabs.FirstOrDefault()) is { } shown) m_pages!.SwichPage(shown.Id);
        RefreshDots();
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void RegisterEvent() => WatchUIEvents(RefreshDots, [ICommUI_Event.OnActivityOpenChg, .. Events]);

    private void CreateTabs(IEnumerable<WelfareTab> tabs)
    {
        (m_pages, m_tabs) = (new(m_tfTabs, m_tfPages, this), [.. tabs.Where(static tab => tab.IsOpen())]);
        foreach (var tab in m_tabs) tab.Bind(m_pages);
        // Created with no page chosen, since ShowTabs picks one right after.
        m_pages.CreatTabByType<WelfareTabItem>(SwitchPageMgr.NoPage, setSizeDelta: false);
        m_pages.SetTabImageInCache();
        m_tfTabs.SceneObject.SetActive(m_tabs.Length > 1);
    }

    private void RefreshDots()
    {
        // An event that comes before ShowTabs finds m_tabs empty, so the loop never touches the
        // null m_pages.
        foreach (var tab in m_tabs) m_pages!.SetTabRedNode(tab.Id, tab.IsRed());
    }
}
