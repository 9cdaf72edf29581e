using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// The banner of an activity: its picture, a headline and a line of text, the time left and the button for its rules.
/// Bound to an <c>ActivityBanner</c> node of the template.
/// </summary>
public sealed class ActivityBanner : UIWindowWidget
{
    [Child] private TimeLeftLabel m_timeLeft;
    private ZorText m_textHead, m_textLine;
    private Button m_btnRule;

    public TimeLeftLabel TimeLeft => m_timeLeft;

    public string Head { set => m_textHead.Text = value; }

    public string Line { set => m_textLine.Text = value; }

    public string Picture { set => UICommonCfg.SetSprite(gameObject.Get<Image>(), value); }

    public void Init(ActivityType? activity, TextDefine? rules)
    {
        if (activity is { } type && ActivityDataMgr.Instance.GetActivityEntry(type) is { EndTime: not 0 })
            m_timeLeft.CountTo(type, static left => FormatTimeLeft(left));

        m_btnRule.SceneObject.SetActive(rules is not null);
        if (rules is { } text)
            m_btnRule.Clicked.Add(() => CommonRuleUI.Open(text));
    }

    public void CountTo(long end, TextDefine text = TextDefine.ID_LABEL_WELFARE_TAB_TIME) => m_timeLeft.CountTo(end, left => FormatTimeLeft(left, text));

    private static string FormatTimeLeft(int left, TextDefine text = TextDefine.ID_LABEL_WELFARE_TAB_TIME) =>
        left == 0 ? G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END) : G.R(text, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
}
