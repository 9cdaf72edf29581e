namespace Q9Game;

/// <summary>Counts down to a server time. Template element: <c>Text</c>.</summary>
public sealed class TimeLeftLabel : UIWindowWidget
{
    private Func<int, string>? m_format;
    private Action? m_onEnd;
    private Func<long> m_end = static () => 0;
    private int m_lastSecond, m_shownLeft;

    private static long Now => TimeUtil.GetServerSeconds();

    /// <param name="format">Formats the seconds that are left, down to 0.</param>
    /// <param name="onEnd">Called if the time runs out while the label is shown.</param>
    public void CountTo(long end, Func<int, string> format, Action? onEnd = null) => StartCountdown(() => end, 0, format, onEnd);

    /// <summary>Counts down to the end of something that includes its last second, as all schedules of the server do.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountToLastSecond(long end, Func<int, string> format, Action? onEnd = null) => StartCountdown(() => end, 1, format, onEnd);

    /// <summary>Counts down to the end of an activity; when its next season begins, to that one's.</summary>
    public void CountTo(ResDef.ActivityType activity, Func<int, string>? format = null) =>
        StartCountdown(() => ActivityDataMgr.Instance.GetActivityEntry(activity)?.EndTime ?? 0, 1, format ?? FormatLeft, null);

    /// <summary>Counts down to the end of a mode.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountToEnd(ResDef.ActivityType mode, Action? onEnd = null) => CountToLastSecond(
        ActivityDataMgr.Instance.GetActivityEntry(mode)?.EndTime ?? 0,
        static left => G.R(TextDefine.ID_LABEL_FIVE_ELEM_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : ")),
        onEnd);

    /// <summary>Counts down to the end of an activity that ends at this time of the schedule.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountTo(long end, Action? onEnd = null) => CountToLastSecond(end, FormatLeft, onEnd);

    /// <summary>Stops the countdown and shows a fixed text.</summary>
    public void Stop(string text = "")
    {
        m_format = null;
        m_onEnd = null;
        Label.Text = text;
    }

    private ZorText Label => gameObject.Get<ZorText>()!;

    private int Left => (int)Math.Max(0, m_end() - Now);

    protected override void OnUpdate()
    {
        if (m_format is not null && Left != m_shownLeft)
            Label.Text = m_format(m_shownLeft = Left);

        if (m_onEnd is not { } onEnd || Now < m_end() + m_lastSecond)
            return;

        m_onEnd = null;
        onEnd();
    }

    private static string FormatLeft(int left) => left == 0
        ? G.R(TextDefine.ID_LABEL_ACTIVITY_ENDED)
        : G.R(TextDefine.ID_LABEL_ACTIVITY_ENDS_IN, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));

    /// <param name="lastSecond">1 if the end includes its last second, otherwise 0.</param>
    private void StartCountdown(Func<long> end, int lastSecond, Func<int, string> format, Action? onEnd)
    {
        m_end = end;
        m_lastSecond = lastSecond;
        m_format = format;
        m_onEnd = Now < end() + lastSecond ? onEnd : null;
        Label.Text = format(m_shownLeft = Left);
    }
}
