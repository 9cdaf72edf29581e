using Engine;

namespace Q9Game;

/// <summary>A festival: its banner with a count-down, its pages, and their tabs at the foot. Its template begins with a <c>FestivalFrame</c>.</summary>
public abstract class FestivalWindow : TabbedWindow
{
    [Child] private TimeLeftLabel m_timeLeft;
    [Child("title/m_textTitle")] private ZorText m_textTitle;
    [Child("title")] private Image m_imgTitle;
    private Image m_imgBanner;
    private Button m_btnRule;

    protected abstract IEnumerable<WindowTab> Tabs { get; }

    protected abstract TextDefine Rules { get; }

    /// <summary>The page to open with; null for that of the first tab.</summary>
    protected virtual int? FirstPage => null;

    /// <summary>The page is in the middle of a show.</summary>
    protected virtual bool IsBusy => false;

    public override bool NeedBlur() => true;

    protected virtual void OnTimeOver()
    {
    }

    /// <summary>For festivals that the server names and dresses.</summary>
    protected void ShowLook(string title, string banner)
    {
        m_textTitle.Text = title;
        m_imgTitle.SceneObject.SetActive(title.Length > 0);
        if (banner.Length > 0) UICommonCfg.SetSprite(m_imgBanner, banner);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnRule.Clicked.Add(() =>
        {
            if (!IsBusy) CommonRuleUI.Open(Rules);
        });
        ShowTabs(Tabs, FirstPage);
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        this.OnBelongingsChange(Refresh);
    }

    protected override void Refresh()
    {
        base.Refresh();
        if (ShownTab?.End() is { } end) m_timeLeft.CountTo(end, WriteTime, OnTimeOver);
        else m_timeLeft.Stop();
    }

    private static string WriteTime(int left) => left == 0
        ? G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END)
        : G.R(TextDefine.ID_LABEL_COMM_ACT_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
}
