using Engine;
using ResDef;
using static Q9Game.TopDisplayItemType;

namespace Q9Game;

/// <summary>A full screen with currency bar, close button and, if it adds pages, tabs. Its template has a <c>ScreenFrame</c> over a background.</summary>
public abstract class FullScreenUI : UIWindow
{
    private readonly Dictionary<int, (Func<bool>? HasRedDot, FuncType Gate)> m_tabs = [];
    [Child] private CurrencyDisplayBlock m_purse;
    private RectTransform m_tfTabs, m_tfPages;
    private Button m_btnCloseScreen;

    public override bool IsFullScreen => true;

    protected CurrencyDisplayBlock CurrencyBar => m_purse;

    protected SwitchPageMgr Pages { get; private set; } = null!;

    /// <summary>Entries that the currency bar shows when the screen opens.</summary>
    protected virtual TopDisplayItemType[] Money => [TOP_DIS_ITEM_TYPE_GOLD, TOP_DIS_ITEM_TYPE_DIAMOND];

    /// <summary>Opens a page. If its function isn't unlocked yet, the player is told so instead.</summary>
    public void SwichPage(int id)
    {
        if (m_tabs.TryGetValue(id, out var tab) && (tab.Gate == default || FuncOpenMgr.Instance.CheckFuncOpen(tab.Gate, showTips: true)))
            Pages.SwichPage(id);
    }

    protected override void ScriptGenerator()
    {
        base.ScriptGenerator();
        Pages = new(m_tfTabs, m_tfPages, this);
        Pages.AddSwitchAction((_, _) => CheckRedNode());
        this.OnBelongingsChange(CheckRedNode);
        ShowMoney(Money);
        m_btnCloseScreen.Clicked.Add(OnClickClose);
    }

    protected virtual void OnClickClose() => Close();

    /// <summary>Shows these entries in the currency bar.</summary>
    protected void ShowMoney(params TopDisplayItemType[] money) => m_purse.SetShowType(money);

    /// <param name="hasRedDot">Whether the tab has a red dot.</param>
    /// <param name="gate">Function that must be unlocked for the page.</param>
    /// <param name="chosenIcon">Icon of the selected tab, if it is another one.</param>
    protected void AddPage<T>(int id, TextDefine name, string icon, Func<bool>? hasRedDot = null, FuncType gate = default, string? chosenIcon = null)
        where T : ChildPageBase, new()
    {
        Pages.BindChildPage<T>(id, name);
        Pages.BindChildIcon(id, chosenIcon ?? icon, icon);
        m_tabs[id] = (hasRedDot, gate);
    }

    /// <summary>Creates the tabs that are still missing, and opens a page.</summary>
    protected void CreateTabs(int id)
    {
        Pages.CreatTabByType<CommonFullUITabItem>(id, (index, tab) => tab.BindClickEvent(_ => SwichPage(m_tabs.Keys.ElementAt(index))), setSizeDelta: false);
        Pages.SetTabImageInCache();
        foreach (var tab in m_tabs.Keys)
            Pages.GetSwitchTabItem(tab)!.SetState(tab == id);
    }

    protected void ShowTabs(bool isShown) => m_tfTabs.SceneObject.SetActive(isShown);

    /// <summary>Refreshes the tabs' red dots and locks.</summary>
    protected void CheckRedNode()
    {
        foreach (var (id, tab) in m_tabs)
        {
            Pages.SetTabRedNode(id, tab.HasRedDot?.Invoke() ?? false);
            Pages.GetSwitchTabItem(id)?.SetLocked(tab.Gate != default && !FuncOpenMgr.Instance.CheckFuncOpen(tab.Gate));
        }
    }
}
