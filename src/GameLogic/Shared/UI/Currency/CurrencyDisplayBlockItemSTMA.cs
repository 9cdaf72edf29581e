namespace Q9Game;

/// <summary>The stamina entry of a currency bar, with the time until the next point.</summary>
public sealed class CurrencyDisplayBlockItemSTMA : CurrencyDisplayBlockItem
{
    private static readonly DateFormatParam s_format =
        new() { mask = DateFormatParam.Hour | DateFormatParam.Minute | DateFormatParam.Second, strHour = ":", strMin = ":" };

    private ZorText m_textTime;
    private uint m_recoverTime;
    private GameTimer? m_gameTimer;

    /// <param name="recoverTime">Server time in seconds at which the next point comes.</param>
    public void SetRecoverTime(uint recoverTime)
    {
        m_recoverTime = recoverTime;
        if (GameTimer.IsNull(m_gameTimer))
            GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(CurrencyDisplayBlockItemSTMA), 1, UpdateTime);

        UpdateTime();
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void UpdateTime()
    {
        var now = TimeUtil.GetServerSeconds();
        var isGrowing = m_recoverTime >= now && !PlayerExpConfigMgr.Instance.IsHeroStmaMax();
        m_textTime.Text = isGrowing ? TimeUtil.GetTimeLeftFormat((uint)(m_recoverTime - now), s_format, format: "", ignoreFirstZero: false) : "";
        if (!isGrowing)
            GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
    }
}
