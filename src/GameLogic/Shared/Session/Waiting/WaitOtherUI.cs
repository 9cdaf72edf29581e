/*
 * Animates a waiting text: a repeating timer calls Tick, which redraws the text with the next
 * number of dots, until OnDestroy stops the timer.
 */
namespace Q9Game;

/// <summary>Shown while a battle waits for its other players.</summary>
public sealed class WaitOtherUI : UIWindow
{
    /// <summary>Seconds between two dots behind the text.</summary>
    private const float c_interval = 0.5f;
    private const int c_maxDots = 3;

    private ZorText m_text;
    private GameTimer? m_timer;
    private int m_dotNum;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override bool IsFixedUI() => true;

    protected override void OnCreate()
    {
        GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_timer, name, c_interval, Tick);
        // Fills the text at once, as the timer's first tick comes only after c_interval.
        Tick();
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);

    private void Tick()
    {
        // Runs 1, 2, 3, 0 and round again.
        m_dotNum = (m_dotNum + 1) % (c_maxDots + 1);
        m_text.Text = G.R(TextDefine.ID_LABEL_WAIT_OTHER_DESC, new string('.', m_dotNum));
    }
}
