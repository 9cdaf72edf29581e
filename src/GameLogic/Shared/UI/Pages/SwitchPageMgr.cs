using Engine;

namespace Q9Game;

/// <summary>
/// Manages tabs and their pages. Bind the pages to tab ids first, then create the tabs. A page may belong to several tabs, and
/// a tab may show several pages.
/// </summary>
public sealed class SwitchPageMgr(Transform tabGrid, Transform childPageParent, UIWindowBase uiWindow)
{
    /// <summary>Stands for the previous page when the first one opens.</summary>
    public const int NoPage = -100;

    private readonly ZorDictionary<int, Tab> m_tabs = new();

    /// <summary>Pages by class name, in the order in which they were bound.</summary>
    private readonly ZorDictionary<string, ChildPageBase> m_childPageDic = new();

    private readonly ChildPageSharData m_shareData = new();
    private Action<int, int>? m_switchTabAction;
    private int m_currentChildID = NoPage;

    public int TabCount => m_tabs.Keys.Count(id => m_tabs[id].Item is not null);

    /// <inheritdoc cref="ChildPageBase.ShareData2"/>
    public object? ShareData2 => m_shareData.Param2;

    /// <summary>The id of the open tab.</summary>
    public int GetCurShowType() => m_currentChildID;

    public void BindChildPage<T>(int childID, string tabName) where T : ChildPageBase, new()
    {
        var pageName = typeof(T).Name;
        if (!m_childPageDic.ContainsKey(pageName))
            m_childPageDic.Add(pageName, new T());

        if (!m_tabs.TryGetValue(childID, out var tab))
            m_tabs.Add(childID, tab = new());

        if (!tab.Pages.Contains(pageName))
            tab.Pages.Add(pageName);

        tab.Name = tabName;
    }

    public void BindChildPage<T>(int childID, TextDefine tabTextID) where T : ChildPageBase, new() => BindChildPage<T>(childID, G.R(tabTextID));

    /// <summary>Sets the icons of a tab. <see cref="SetTabImageInCache"/> shows them.</summary>
    public void BindChildIcon(int childId, string selectIcon, string notSelectIcon)
    {
        if (m_tabs.TryGetValue(childId, out var tab))
            tab.Icons = (selectIcon, notSelectIcon);
    }

    /// <summary>Creates the tabs from the template named after their class, and opens one.</summary>
    /// <param name="onCreated">Called with the index of each tab and the tab.</param>
    public void CreatTabByType<TTab>(int initChildID, Action<int, TTab>? onCreated = null, bool setSizeDelta = true) where TTab : SwitchTabItem, new() =>
        CreateTabs(initChildID, () => uiWindow.CreateWidgetByType<TTab>(tabGrid), onCreated, setSizeDelta);

    /// <summary>Creates the tabs as copies of an object, and opens one.</summary>
    public void CreatTabByPrefab<TTab>(int initChildID, SceneObject? tabPrefab, bool setSizeDelta = true) where TTab : SwitchTabItem, new()
    {
        if (tabPrefab is null)
            DLogger.EditorFatal("CreatTabByPrefab failed, prefab is null: {0}", typeof(TTab).Name);
        else
            CreateTabs<TTab>(initChildID, () => uiWindow.CreateWidgetByPrefab<TTab>(tabPrefab, tabGrid), null, setSizeDelta);
    }

    /// <summary>Adds a callback for each choice of a tab, even of the open one. It receives the old and the new id.</summary>
    public void AddSwitchAction(Action<int, int> action) => m_switchTabAction += action;

    public void SwichPage(int selectID)
    {
        if (!m_tabs.TryGetValue(selectID, out var tab))
            return;

        var old = m_currentChildID;
        if (selectID != old)
            ShowPages(tab, old, selectID);

        m_currentChildID = selectID;
        m_switchTabAction?.Invoke(old, selectID);
    }

    public ChildPageBase? GetChildPageByName(string pageName) => m_childPageDic.TryGetValue(pageName, out var page) ? page : null;

    public T? GetChildPage<T>() where T : ChildPageBase => GetChildPageByName(typeof(T).Name) as T;

    public void RefreshCurrentChildPage()
    {
        if (!m_tabs.TryGetValue(m_currentChildID, out var tab))
            return;

        foreach (var page in tab.Pages.Select(name => m_childPageDic[name]).Where(static p => p.IsCreated))
        {
            page.InitData(m_shareData);
            page.RefreshCurrentChildPage();
        }
    }

    public void SetShareParam(int paramIdx, object? param) => m_shareData.SetParam(paramIdx, param);

    public SwitchTabItem? GetSwitchTabItem(int tabId) => m_tabs.TryGetValue(tabId, out var tab) ? tab.Item : null;

    public SwitchTabItem? GetSwitchTabItemByIndex(int index) => (uint)index < (uint)m_tabs.Count ? m_tabs.GetValue(index).Item : null;

    public void SetActiveAllSwitchTabItem(bool value) => ForEachTab((_, item) => item.gameObject.SetActive(value));

    public void SetTabRedNode(int tabId, bool isShow) => GetSwitchTabItem(tabId)?.SetRedNote(isShow);

    public void SetTabFontSize(int fontSize) => ForEachTab((_, item) => item.SetITabTextFontSize(fontSize));

    public void SetTabSeletText(int tabId, TextDefine tabTextID) => GetSwitchTabItem(tabId)?.SetTabSeletText(G.R(tabTextID));

    public void SetTabBg(string selectStr, string noSelectStr) => ForEachTab((_, item) => item.SetTabBg(selectStr, noSelectStr));

    /// <summary>Makes the tabs show the icons that their class has for their ids.</summary>
    public void SetTabImag() => ForEachTab(static (id, item) => item.SetTabImage(id));

    /// <summary>Shows the icons that <see cref="BindChildIcon"/> has set.</summary>
    public void SetTabImageInCache() => ForEachTab((id, item) => item.SetTabImage(m_tabs[id].Icons.Chosen, m_tabs[id].Icons.Other));

    /// <summary>Destroys all tabs and pages, so that others can be bound.</summary>
    public void DestroyAllSwichPage()
    {
        m_switchTabAction = null;
        ForEachTab(static (_, item) => item.Destroy());
        foreach (var name in m_childPageDic.Keys)
            m_childPageDic[name].Destroy();

        m_tabs.Clear();
        m_childPageDic.Clear();
        m_currentChildID = NoPage;
    }

    private void CreateTabs<TTab>(int initChildID, Func<TTab> create, Action<int, TTab>? onCreated, bool setSizeDelta) where TTab : SwitchTabItem
    {
        for (var i = 0; i < m_tabs.Count; i++)
        {
            var (id, tab) = (m_tabs.GetKey(i), m_tabs.GetValue(i));
            if (tab.Item is not null)
                continue;

            var item = create();
            tab.Item = item;
            item.UpdateTabName(tab.Name, setSizeDelta);
            item.BindClickEvent(TabOnClick, id);
            onCreated?.Invoke(i, item);
        }

        SwichPage(initChildID);
    }

    private void TabOnClick(SwitchTabItem tab) => SwichPage((int)tab.EventParam1!);

    private void ShowPages(Tab tab, int old, int selectID)
    {
        foreach (var name in tab.Pages)
        {
            var page = m_childPageDic[name];
            if (!page.IsCreated && page.CreateByPath(UIManager.GetUIResourcePath(name), uiWindow, childPageParent))
                page.InitData(m_shareData);
        }

        foreach (var name in m_childPageDic.Keys.ToArray())
        {
            var page = m_childPageDic[name];
            var isShown = tab.Pages.Contains(name);

            // A page that fails keeps neither the other pages nor the tabs from turning.
            Guard.Run(() =>
            {
                page.Show(isShown);
                if (isShown && page.IsCreated)
                    page.OnPageShowed(old, selectID);
            });
        }

        ForEachTab((id, item) => item.SetState(id == selectID));
    }

    private void ForEachTab(Action<int, SwitchTabItem> action)
    {
        foreach (var id in m_tabs.Keys)
        {
            if (m_tabs[id].Item is { } item)
                action(id, item);
        }
    }

    /// <summary>The data of a tab id.</summary>
    private sealed class Tab
    {
        public string Name { get; set; } = "";

        public (string Chosen, string Other) Icons { get; set; } = ("", "");

        public List<string> Pages { get; } = [];

        public SwitchTabItem? Item { get; set; }
    }
}
