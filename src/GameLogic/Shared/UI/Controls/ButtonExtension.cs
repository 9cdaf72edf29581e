using Engine;

namespace Q9Game;

/// <summary>Detects double clicks. They are reported when the time for the second click is over; a long press doesn't count as a click.</summary>
public sealed class ButtonExtension : UIWindowWidget
{
    /// <summary>Duration of a long press in seconds of game time.</summary>
    private const float c_pressDuration = 1;

    /// <summary>Unscaled seconds from the first click in which the second must follow.</summary>
    private const float c_doubleClickInterval = 1;

    private Action? m_onDoubleClick;
    private bool m_isDown, m_isPress;
    private float m_downTime, m_clickIntervalTime;
    private int m_clickTimes;

    public void AddOnDoubleClick(Action action) => m_onDoubleClick = action;

    protected override void OnCreate()
    {
        var trigger = gameObject.GetOrAdd<EventTrigger>();
        trigger.Clear();
        trigger.Add(PointerKind.Down, _ => (m_isDown, m_downTime) = (true, 0));
        trigger.Add(PointerKind.Up, _ => m_isDown = false);
        trigger.Add(PointerKind.Exit, _ => m_isDown = m_isPress = false);
        trigger.Add(PointerKind.Click, _ => OnClick());
    }

    protected override void OnUpdate()
    {
        if (m_isDown)
        {
            m_downTime += GameTime.deltaTime;
            m_isPress |= m_downTime > c_pressDuration;
        }

        if (m_clickTimes == 0)
            return;

        m_clickIntervalTime += Clock.UnscaledDeltaTime;
        if (m_clickIntervalTime < c_doubleClickInterval)
            return;

        var isDouble = m_clickTimes > 1;
        m_clickTimes = 0;
        m_clickIntervalTime = 0;
        if (isDouble)
            m_onDoubleClick?.Invoke();
    }

    protected override void OnDestroy() => m_onDoubleClick = null;

    private void OnClick()
    {
        if (!m_isPress)
            m_clickTimes++;

        m_isPress = false;
    }
}
