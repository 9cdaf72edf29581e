using System.Numerics;

namespace Q9Game;

/// <summary>Arrow at the edge of the screen that points to a place outside it. Its owner reuses it once it is free.</summary>
public sealed class CommonArrowItem : UIWindowWidget
{
    private Vector3 m_curArrowPos;
    private float m_leftTime; // seconds until it is free

    public void InitPos(float x, float z)
    {
        m_curArrowPos = new(x, 0, z);
        UpdatePos();
    }

    /// <param name="leftTime">Seconds until it is free; its owner counts them down.</param>
    public void InitData(float leftTime) => m_leftTime = leftTime;

    public void UpdateLeftTime(float t) => m_leftTime -= t;

    public float GetLeftTime() => m_leftTime;

    public void UpdatePos()
    {
        if (ActorManager.Instance.CtrlActor is not { } hero)
            return;

        var isOutside = BattleView.IsOutside(m_curArrowPos);
        Show(isOutside);
        if (!isOutside)
            return;

        var edge = ScreenEdge.Find(m_curArrowPos, hero.Position);
        transform.Position = edge.Position;
        transform.LocalEuler = new(0, 0, edge.Angle);
    }

    public void Free()
    {
        m_leftTime = 0;
        m_curArrowPos = default;
        Show(false);
    }

    public void UnFree() => Show(true);

    public bool IsFree() => !Visible;
}
