using Engine;
using ResDef;
using static Q9Game.TopDisplayItemType;

namespace Q9Game;

/// <summary>A whole screen with the purse, the way out and, if it adds pages, their tabs. Its template has a <c>ScreenFrame</c> over some scenery.</summary>
public abstract class FullScreenUI : UIWindow
{
    private readonly Dictionary<int, (Func<bool>? HasNews, FuncType Gate)> m_tabs = [];
    [Child] private CurrencyDisplayBlock m_purse;
    private RectTransform m_tfTabs, m_tfPages;
    private Button m_btnCloseScreen;

    public override bool IsFullScreen => true;

    protected CurrencyDisplayBlock Purse => m_purse;

    protected SwitchPageMgr Pages { get; private set; } = null!;

    /// <summary>What the purse shows.</summary>
    protected virtual TopDisplayItemType[] Money => [TOP_DIS_ITEM_TYPE_GOLD, TOP_DIS_ITEM_TYPE_DIAMOND];

    /// <summary>Where the page's function isn't open yet, the player is told so instead.</summary>
    public void SwichPage(int id)
    {
        if (m_tabs.TryGetValue(id, out var tab) && (tab.Gate == default || FuncOpenMgr.Instance.CheckFuncOpen(tab.Gate, true))) Pages.SwichPage(id);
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

    /// <inheritdoc cref="Money"/>
    protected void ShowMoney(params TopDisplayItemType[] money) => m_purse.SetShowType(money.Sum(static type => 1 << (int)type));

    /// <param name="hasNews">Whether its tab has a red dot.</param>
    /// <param name="gate">What must be open for the player to turn to it.</param>
    /// <param name="chosenIcon">Where the open page's tab has another picture.</param>
    protected void AddPage<T>(int id, TextDefine name, string icon, Func<bool>? hasNews = null, FuncType gate = default, string? chosenIcon = null)
        where T : ChildPageBase, new()
    {
        Pages.BindChildPage<T>(id, name);
        Pages.BindChildIcon(id, chosenIcon ?? icon, icon);
        m_tabs[id] = (hasNews, gate);
    }

    /// <summary>Makes the tabs that are still missing, and turns to a page.</summary>
    protected void CreateTabs(int id)
    {
        Pages.CreatTabByType<CommonFullUITabItem>(id, (index, tab) => tab.BindClickEvent(_ => SwichPage(m_tabs.Keys.ElementAt(index))), false);
        Pages.SetTabImageInCache();
        foreach (var tab in m_tabs.Keys) Pages.GetSwitchTabItem(tab)!.SetState(tab == id);
    }

    protected void ShowTabs(bool isShown) => m_tfTabs.SceneObject.SetActive(isShown);

    protected void CheckRedNode()
    {
        foreach (var (id, tab) in m_tabs) Pages.SetTabRedNode(id, tab.HasNews?.Invoke() ?? false);
    }
}
