using Engine;

namespace Q9Game;

/// <summary>Tells double clicks. They are told when the time for the second click is over; a press that was held is no click.</summary>
public sealed class ButtonExtension : UIWindowWidget
{
    /// <summary>Seconds of game time after which a press is held.</summary>
    private const float c_pressDuration = 1;

    /// <summary>Seconds of real time, from the first click on.</summary>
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

        if (m_clickTimes == 0) return;
        m_clickIntervalTime += Clock.UnscaledDeltaTime;
        if (m_clickIntervalTime < c_doubleClickInterval) return;
        var isDouble = m_clickTimes > 1;
        (m_clickTimes, m_clickIntervalTime) = (0, 0);
        if (isDouble) m_onDoubleClick?.Invoke();
    }

    protected override void OnDestroy() => m_onDoubleClick = null;

    private void OnClick()
    {
        if (!m_isPress) m_clickTimes++;
        m_isPress = false;
    }
}
