namespace Q9Game;

/// <summary>Shows its children one after the other, as an animation.</summary>
public sealed class XUISpriteSwitchLoop : UIWindowWidget
{
    private int m_curIndex;
    private GameTimerTick m_timerTick;

    /// <summary>Seconds for each child.</summary>
    public float m_switchTime { get; set; } = 0.15f;

    /// <summary>Whether the animation runs. Otherwise the last child is shown.</summary>
    public bool state { get; set; }

    protected override void OnCreate()
    {
        m_timerTick = new(m_switchTime, SwitchSprite);
        ShowLast();
    }

    protected override void OnUpdate()
    {
        if (state)
            m_timerTick.OnUpdate();
        else
            ShowLast();
    }

    private void ShowLast()
    {
        ShowOnly(transform.ChildCount - 1);
        m_curIndex = 0;
    }

    private void SwitchSprite()
    {
        ShowOnly(m_curIndex);
        m_curIndex = (m_curIndex + 1) % transform.ChildCount;
    }

    private void ShowOnly(int index)
    {
        for (var i = 0; i < transform.ChildCount; i++)
            transform.Children[i].SceneObject.SetActive(i == index);
    }
}
