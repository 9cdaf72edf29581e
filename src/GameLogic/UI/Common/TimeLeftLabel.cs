namespace Q9Game;

/// <summary>Counts down to a time of the server's. Lives on a <c>Text</c> of the template.</summary>
public sealed class TimeLeftLabel : UIWindowWidget
{
    private Func<int, string>? m_write;
    private Action? m_onEnd;
    private Func<long> m_end = static () => 0;
    private int m_lastSecond, m_shownLeft;

    private static long Now => TimeUtil.GetServerSeconds();

    /// <param name="write">Takes the seconds that are left, down to 0.</param>
    /// <param name="onEnd">Runs when the time runs out while it is shown.</param>
    public void CountTo(long end, Func<int, string> write, Action? onEnd = null) => Count(() => end, 0, write, onEnd);

    /// <summary>The same for what still goes on in the second at which it ends, as all of the server's schedule does.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountToLastSecond(long end, Func<int, string> write, Action? onEnd = null) => Count(() => end, 1, write, onEnd);

    /// <summary>The time that an activity still has. When its next season begins, that one's.</summary>
    public void CountTo(ResDef.ActivityType activity, Func<int, string>? write = null) =>
        Count(() => ActivityDataMgr.Instance.GetActivityEntry(activity)?.EndTime ?? 0, 1, write ?? WriteLeft, null);

    /// <summary>The time that a mode is still on.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountToEnd(ResDef.ActivityType mode, Action? onEnd = null) => CountToLastSecond(
        ActivityDataMgr.Instance.GetActivityEntry(mode)?.EndTime ?? 0,
        static left => G.R(TextDefine.ID_LABEL_FIVE_ELEM_LEFT_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : ")),
        onEnd);

    /// <summary>The time that an activity with this end in the schedule still has.</summary>
    /// <inheritdoc cref="CountTo(long, Func{int, string}, Action)"/>
    public void CountTo(long end, Action? onEnd = null) => CountToLastSecond(end, WriteLeft, onEnd);

    /// <summary>Shows a text that stays.</summary>
    public void Stop(string text = "") => (m_write, m_onEnd, Label.Text) = (null, null, text);

    private ZorText Label => gameObject.Get<ZorText>()!;

    private int Left => (int)Math.Max(0, m_end() - Now);

    protected override void OnUpdate()
    {
        if (m_write is not null && Left != m_shownLeft) Label.Text = m_write(m_shownLeft = Left);
        if (m_onEnd is not { } onEnd || Now < m_end() + m_lastSecond) return;
        m_onEnd = null;
        onEnd();
    }

    private static string WriteLeft(int left) => left == 0
        ? G.R(TextDefine.ID_LABEL_ACTIVITY_ENDED)
        : G.R(TextDefine.ID_LABEL_ACTIVITY_ENDS_IN, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));

    /// <param name="lastSecond">1 when it still goes on in the second at which it ends.</param>
    private void Count(Func<long> end, int lastSecond, Func<int, string> write, Action? onEnd)
    {
        (m_end, m_lastSecond, m_write, m_onEnd) = (end, lastSecond, write, Now < end() + lastSecond ? onEnd : null);
        Label.Text = write(m_shownLeft = Left);
    }
}
