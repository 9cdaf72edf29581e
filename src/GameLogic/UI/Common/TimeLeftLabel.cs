namespace Q9Game;

/// <summary>Counts down to a time of the server's. Lives on a <c>Text</c> of the template.</summary>
public sealed class TimeLeftLabel : UIWindowWidget
{
    private Func<int, string>? m_write;
    private Action? m_onEnd;
    private long m_end;
    private int m_shownLeft;

    /// <param name="write">Takes the seconds that are left, down to 0.</param>
    /// <param name="onEnd">Runs when the time runs out while it is shown.</param>
    public void CountTo(long end, Func<int, string> write, Action? onEnd = null)
    {
        (m_end, m_write, m_onEnd) = (end, write, onEnd);
        Label.Text = write(m_shownLeft = Left);
    }

    /// <summary>The time that an activity still has.</summary>
    public void CountTo(ResDef.ActivityType activity) => CountTo(ActivityDataMgr.Instance.GetActivityEntry(activity)?.EndTime ?? 0);

    /// <summary>The time that a mode is still on.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountToEnd(ResDef.ActivityType mode, Action? onEnd = null) => CountTo(
        ActivityDataMgr.Instance.GetActivityEntry(mode)?.EndTime ?? 0,
        static left => G.R(TextDefine.ID_LABEL_FIVE_ELEM_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : ")),
        onEnd);

    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountTo(long end, Action? onEnd = null) => CountTo(
        end,
        static left => left == 0 ? G.R(TextDefine.LabelId21180059) : G.R(TextDefine.LabelId21180585, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : ")),
        onEnd);

    /// <summary>Shows a text that stays.</summary>
    public void Stop(string text = "") => (m_write, Label.Text) = (null, text);

    private ZorText Label => gameObject.Get<ZorText>()!;

    private int Left => (int)Math.Max(0, m_end - TimeUtil.GetServerSeconds());

    protected override void OnUpdate()
    {
        if (m_write is null || Left == m_shownLeft) return;
        Label.Text = m_write(m_shownLeft = Left);
        if (m_shownLeft == 0) m_onEnd?.Invoke();
    }
}
