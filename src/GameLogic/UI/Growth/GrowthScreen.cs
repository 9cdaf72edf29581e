/*
 * Joins a purse, tabs and pages in one window. ScriptGenerator creates Pages; after it a subclass
 * calls AddPage for each page and then CreateTabs, which builds on what was added. The red dot
 * checks kept in m_news run again at each page switch and whenever the player's belongings change.
 */
using Engine;

namespace Q9Game;

/// <summary>The whole screen for something that the player makes grow. Its template begins with a <c>GrowthScreen</c>.</summary>
public abstract class GrowthScreen : UIWindow
{
    private const int c_goldAndDiamonds = (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD) | (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND);

    private readonly Dictionary<int, Func<bool>> m_news = [];
    [Child] private CurrencyDisplayBlock m_purse;
    private RectTransform m_tfTabs, m_tfPages;
    private Button m_btnCloseScreen;

    public override bool IsFullScreen => true;

    protected SwitchPageMgr Pages { get; private set; } = null!;

    public void SwichPage(int id)
    {
        // Tab clicks come through here too, so an override of CanTurnTo can refuse them.
        if (CanTurnTo(id)) Pages.SwichPage(id);
    }

    /// <summary>
    /// Shares the close button's path, so an override of OnClickClose covers both.
    /// </summary>
    public override void Dismiss() => OnClickClose();

    protected override void ScriptGenerator()
    {
        base.ScriptGenerator();
        Pages = new(m_tfTabs, m_tfPages, this);
        m_purse.SetShowType(c_goldAndDiamonds);
        m_btnCloseScreen.Clicked.Add(OnClickClose);
    }

    protected virtual void OnClickClose() => Close();

    /// <summary>Tells the player why not.</summary>
    protected virtual bool CanTurnTo(int id) => true;

    protected void AddPage<T>(int id, TextDefine name, string icon, Func<bool> hasNews) where T : ChildPageBase, new()
    {
        Pages.BindChildPage<T>(id, name);
        Pages.BindChildIcon(id, icon, icon);
        m_news[id] = hasNews;
    }

    protected void CreateTabs(int firstId)
    {
        // Maps a tab's index to its page id, which relies on m_news listing its keys in the order
        // of the AddPage calls.
        var ids = m_news.Keys.ToList();
        Pages.AddSwitchAction((_, _) => CheckRedNode());
        Pages.CreatTabByType<CommonFullUITabItem>(firstId, (index, tab) => tab.BindClickEvent(_ => SwichPage(ids[index])), false);
        Pages.SetTabImageInCache();
        this.OnBelongingsChange(CheckRedNode);
    }

    protected void ShowTabs(bool isShown) => m_tfTabs.SceneObject.SetActive(isShown);

    protected void CheckRedNode()
    {
        foreach (var (id, hasNews) in m_news) Pages.SetTabRedNode(id, hasNews());
    }
}
