using System.Numerics;

namespace Q9Game;

/// <summary>Points to a place of the battle while that is off the screen. Whoever owns it may use it again once it is free.</summary>
public sealed class CommonArrowItem : UIWindowWidget
{
    private Vector3 m_curArrowPos;
    private float m_leftTime;

    public void InitPos(float x, float z)
    {
        m_curArrowPos = new(x, 0, z);
        UpdatePos();
    }

    /// <param name="leftTime">Seconds, which its owner counts down.</param>
    public void InitData(float leftTime) => m_leftTime = leftTime;

    public void UpdateLeftTime(float t) => m_leftTime -= t;

    public float GetLeftTime() => m_leftTime;

    public void UpdatePos()
    {
        if (ActorManager.Instance.CtrlActor is not { } hero) return;
        var isOutside = ScreenEdge.IsOutside(m_curArrowPos);
        Show(isOutside);
        if (!isOutside) return;
        var edge = ScreenEdge.Find(m_curArrowPos, hero.Position);
        transform.Position = edge.Position;
        transform.LocalEuler = new(0, 0, edge.Angle);
    }

    public void Free()
    {
        (m_leftTime, m_curArrowPos) = (0, default);
        Show(false);
    }

    public void UnFree() => Show(true);

    public bool IsFree() => !Visible;
}
