/*
 * Shows a tip and a number of seconds, which a timer lowers once per second until the window
 * closes itself. Init may be called again while the window is open, and then replaces the tip, the
 * time and the timer.
 */
namespace Q9Game;

/// <summary>Counts down the seconds to the battle's start, its next wave or its end.</summary>
public sealed class NextStageCountDownUI : UIWindow
{
    private ZorText m_textTip, m_textTime;
    private int m_leftTime;
    private GameTimer? m_timer;

    public override bool IsBanner => true;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    public void Init(uint leftTime, bool isEnd)
    {
        m_leftTime = (int)leftTime;
        var isSecretRealm = BattleSys.Instance.IsMiJing();
        // Only a secret realm looks at isEnd. PvP gets the end tip in both cases, and other
        // battles get the general one.
        m_textTip.Text = G.R(isSecretRealm && !isEnd ? TextDefine.ID_TIPS_BATTLE_NEXT_WAVE_TIP_START
            : isSecretRealm || BattleSys.Instance.IsPvp() ? TextDefine.ID_TIPS_BATTLE_NEXT_WAVE_TIP_END : TextDefine.ID_TIPS_BATTLE_NEXT_WAVE_TIP);
        ShowTime();
        // The old timer goes first, so that a repeated call begins with a full second.
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, name, 1, CountDown);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);

    private void CountDown()
    {
        m_leftTime--;
        // Given 3, the window shows 3, 2 and 1 and closes on the third tick. Given 0, it shows 0
        // and closes on the first.
        if (m_leftTime <= 0)
            Close();
        else
            ShowTime();
    }

    private void ShowTime() => m_textTime.Text = $"{m_leftTime}";
}
