using Engine;

namespace Q9Game;

/// <summary>Notice that the player's fighting power has risen: the number counts up, pulses once and disappears.</summary>
public sealed class FightChangeUI : NoticeUI
{
    /// <summary>Seconds of real time for the notice, its count and its pulse, and the scale of that pulse.</summary>
    private const float c_lifeTime = 2, c_countTime = 1, c_pulseTime = 0.1f, c_pulseScale = 1.2f;

    private RectTransform m_goNode;
    private ZorText m_textCur, m_textAdd;
    private SceneObject m_goAdd;
    private GameTimer? m_gameTimer;
    private Tween m_tweenVal;

    /// <summary>Counts up to the new value. A second call counts anew but doesn't keep the window open longer.</summary>
    public void ShowFight(float oldFight, float newFight)
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundFightUp);
        m_goAdd.SetActive(true);
        m_textAdd.Text = $"+{(long)(newFight - oldFight)}";
        m_gameTimer ??= GameTimerMgr.Instance.CreateUnscaleOnceTimer(name, c_lifeTime, Close);
        m_tweenVal.Cancel();
        ShowValue(oldFight);
        m_tweenVal = Tweens.Value(gameObject, oldFight, newFight, c_countTime, ShowValue).Unscaled().Then(Pulse);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void ShowValue(float value) => m_textCur.Text = $"{(long)value}";

    private void Pulse()
    {
        m_goAdd.SetActive(false);
        Tweens.Scale(m_goNode, new(c_pulseScale), c_pulseTime).PingPong(1).Unscaled();
    }
}
