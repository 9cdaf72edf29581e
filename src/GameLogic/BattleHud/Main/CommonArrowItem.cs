using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Arrow at the edge of the screen that points to a place outside it. Its owner reuses it once it is free.</summary>
public sealed class CommonArrowItem : UIWindowWidget
{
    /// <summary>Room for a teammate or his portrait between the edge and the arrow.</summary>
    private const float c_mateSize = 124;

    /// <summary>Share of the screen's height from which on a place is at the upper edge.</summary>
    private const float c_upperEdge = 0.99f;

    private Vector3 m_curArrowPos;
    private float m_leftTime; // seconds until it is free

    /// <summary>Height of the header, which the arrow keeps clear of; null for the usual header.</summary>
    public float? HeaderHeight { get; set; }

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
        if (HeaderHeight is { } header && edge.Viewport.Y > c_upperEdge)
            edge = edge with { Depth = header };

        if (PlayerArrowCtrl.Instance.IsMateNear(edge.SignPlace))
            edge = edge with { Depth = edge.Depth + c_mateSize };

        transform.Position = edge.Position;
        edge.TurnArrow(transform);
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
