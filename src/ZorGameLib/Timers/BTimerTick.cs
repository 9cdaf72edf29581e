using Engine;

namespace ZorGame;

/// <summary>Calls a handler at an interval of game time, at most once per update.</summary>
public class BTimerTick
{
    private Action m_handle = static () => { };
    private float m_lastTime, m_interval;
    private bool m_resetInterval = true;

    public BTimerTick()
    {
    }

    /// <summary>The first tick comes when game time is greater than the interval, which usually is immediately.</summary>
    public BTimerTick(float interval, Action handle)
    {
        m_interval = interval;
        m_handle = handle;
    }

    protected virtual float Now => Clock.Time;

    /// <param name="immediate">If false, the first tick comes one interval from now.</param>
    /// <param name="resetInterval">If false, missed ticks are made up for, one per update.</param>
    public void Init(float interval, bool immediate, bool resetInterval, Action handle)
    {
        m_interval = interval;
        m_resetInterval = resetInterval;
        m_handle = handle;
        if (!immediate)
            m_lastTime = Now;
    }

    public void OnUpdate()
    {
        var due = m_lastTime + m_interval;
        if (Now <= due)
            return;

        // A timer that has never ticked hasn't missed any.
        m_lastTime = m_resetInterval || m_lastTime == 0 ? Now : due;
        m_handle();
    }
}
