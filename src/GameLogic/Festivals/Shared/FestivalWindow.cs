using Engine;

namespace Q9Game;

/// <summary>Base for festival windows: a banner with a countdown, pages, and their tabs below. Its template begins with a <c>FestivalFrame</c>.</summary>
public abstract class FestivalWindow : TabbedWindow
{
    [Child] private TimeLeftLabel m_timeLeft;
    [Child("title/m_textTitle")] private ZorText m_textTitle;
    [Child("title")] private Image m_imgTitle;
    private Image m_imgBanner;
    private Button m_btnRule;

    protected abstract IEnumerable<WindowTab> Tabs { get; }

    protected abstract TextDefine Rules { get; }

    /// <summary>The page to open first; null for that of the first tab.</summary>
    protected virtual int? FirstPage => null;

    /// <summary>Whether the page plays an animation. The rules can't be opened meanwhile.</summary>
    protected virtual bool IsBusy => false;

    public override bool NeedBlur() => true;

    protected virtual void OnTimeOver()
    {
    }

    /// <summary>Sets title and banner, for festivals whose look the server sends.</summary>
    protected void ShowLook(string title, string banner)
    {
        m_textTitle.Text = title;
        m_imgTitle.SceneObject.SetActive(title.Length > 0);
        if (banner.Length > 0)
            UICommonCfg.SetSprite(m_imgBanner, banner);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnRule.Clicked.Add(() =>
        {
            if (!IsBusy)
                CommonRuleUI.Open(Rules);
        });
        ShowTabs(Tabs, FirstPage);
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        // Red dots may depend on what the player has.
        this.OnBelongingsChange(Refresh);
    }

    protected override void Refresh()
    {
        base.Refresh();
        if (ShownTab?.LastClaim() is { } lastClaim)
            m_timeLeft.CountTo(lastClaim, FormatClaimTime);
        else if (ShownTab?.End() is { } end)
            m_timeLeft.CountTo(end, FormatTimeLeft, OnTimeOver);
        else
            m_timeLeft.Stop();
    }

    private static string FormatClaimTime(int left) =>
        left == 0 ? FormatTimeLeft(0) : G.R(TextDefine.ID_LABEL_CLAIM_WITHIN, TimeUtil.GetFormatTime(left, FormatTimeType.HourMinSecType, ":"));

    private static string FormatTimeLeft(int left) => left == 0
        ? G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END)
        : G.R(TextDefine.ID_LABEL_COMM_ACT_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
}
