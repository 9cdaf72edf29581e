using Engine;

namespace Q9Game;

/// <summary>Blocks input while windows and other resources load, for ten seconds at most. After a second it shows that the game is waiting.</summary>
public sealed class AsyncWaitingUI : UIWindow
{
    /// <summary>Seconds until the spinner appears, and until the window closes even if something is still loading.</summary>
    private const float c_waitShowElemTime = 1, c_longestTime = 10;

    /// <summary>The spinner turns by this angle in this many seconds.</summary>
    private const float c_turn = -720, c_turnTime = 0.6f;

    private readonly HashSet<string> m_recordNameList = [];
    private SceneObject m_goTips;
    private Transform m_goImage;
    private ZorText m_textShowTip;
    private float m_uiLastShowTime;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override bool IsFixedUI() => true;

    /// <summary>Adds something to wait for.</summary>
    /// <param name="showTip">Text that tells the player what is loading; empty hides it.</param>
    public void RecordAsyncUI(string className, string showTip)
    {
        if (!m_recordNameList.Add(className))
            return;

        m_textShowTip.SetActive(showTip.Length > 0);
        m_textShowTip.Text = showTip;
    }

    /// <summary>Removes it, and closes the window when nothing is left to wait for.</summary>
    public void RemoveRecordName(string className)
    {
        if (m_recordNameList.Remove(className) && m_recordNameList.Count == 0)
            Close();
    }

    protected override void OnCreate() => Tweens.Rotate(m_goImage, new(0, 0, c_turn), c_turnTime).Loop().Unscaled();

    protected override void OnVisible() => m_uiLastShowTime = GameTime.unscaledTime;

    protected override void OnUpdate()
    {
        var elapsed = GameTime.unscaledTime - m_uiLastShowTime;
        if (elapsed > c_waitShowElemTime)
            m_goTips.SetActive(true);

        if (elapsed > c_longestTime)
            Close();
    }
}
