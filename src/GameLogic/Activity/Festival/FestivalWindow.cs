using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A festival: its banner with a count-down, its pages, and their tabs at the foot. Its template begins with a <c>FestivalFrame</c>.</summary>
public abstract class FestivalWindow : UIWindow
{
    private readonly OrderedDictionary<int, (Func<bool> HasNews, Func<long> End)> m_tabs = [];
    [Child] private TimeLeftLabel m_timeLeft;
    [Child("title/m_textTitle")] private ZorText m_textTitle;
    private Image m_imgBanner;
    private RectTransform m_tfTabs, m_tfPages;
    private Button m_btnClose, m_btnRule;

    protected SwitchPageMgr Pages { get; private set; } = null!;

    /// <summary>The events of its data.</summary>
    protected abstract int[] Changes { get; }

    protected abstract TextDefine Rules { get; }

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void SwichPage(int id)
    {
        if (CanTurnTo(id)) Pages.SwichPage(id);
    }

    protected static Func<long> EndOf(ActivityType type) => () => ActivityDataMgr.Instance.GetActivityEntry(type)?.EndTime ?? 0;

    protected abstract void AddPages();

    /// <summary>Tells the player why not.</summary>
    protected virtual bool CanTurnTo(int id) => true;

    protected virtual void OnClickClose() => Close();

    protected virtual void OnTimeOver()
    {
    }

    protected void AddPage<T>(int id, string name, string icon, Func<bool> hasNews, Func<long> end) where T : ChildPageBase, new()
    {
        Pages.BindChildPage<T>(id, name);
        Pages.BindChildIcon(id, icon, icon);
        m_tabs[id] = (hasNews, end);
    }

    /// <summary>A page that is there while its activity is.</summary>
    protected void AddPage<T>(int id, TextDefine name, string icon, Func<bool> hasNews, ActivityType activity) where T : ChildPageBase, new()
    {
        if (ActivityDataMgr.Instance.IsActivtyOpenAndDelay(activity)) AddPage<T>(id, G.R(name), icon, hasNews, EndOf(activity));
    }

    /// <summary>For festivals that the server names and dresses.</summary>
    protected void ShowLook(string? title, string? banner)
    {
        if (!string.IsNullOrEmpty(title)) m_textTitle.Text = title;
        if (!string.IsNullOrEmpty(banner)) UICommonCfg.SetSprite(m_imgBanner, banner);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(OnClickClose);
        m_btnRule.Clicked.Add(() => CommonRuleUI.Open(Rules));
        Pages = new(m_tfTabs, m_tfPages, this);
        AddPages();
        if (m_tabs.Count == 0) return;
        Pages.AddSwitchAction((_, _) => Refresh());
        Pages.CreatTabByType<CommonFullUITabItem>(m_tabs.GetAt(0).Key, (index, tab) => tab.BindClickEvent(_ => SwichPage(m_tabs.GetAt(index).Key)), false);
        Pages.SetTabImageInCache();
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(Refresh, Changes);
        this.OnBelongingsChange(Refresh);
    }

    protected virtual void Refresh()
    {
        foreach (var (id, tab) in m_tabs) Pages.SetTabRedNode(id, tab.HasNews());
        if (m_tabs.TryGetValue(Pages.GetCurShowType(), out var shown)) m_timeLeft.CountTo(shown.End(), WriteTime, OnTimeOver);
    }

    private static string WriteTime(int left) => left == 0
        ? G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END)
        : G.R(TextDefine.ID_LABEL_COMM_ACT_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
}
