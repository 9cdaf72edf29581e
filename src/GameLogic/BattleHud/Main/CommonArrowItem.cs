using System.Numerics;

namespace Q9Game;

/// <summary>Arrow at the edge of the screen that points to a place outside it. Its owner reuses it once it is free.</summary>
public sealed class CommonArrowItem : UIWindowWidget
{
    /// <summary>How far the sign stands from the edge, and how far behind the portrait of a friend who is there, too.</summary>
    private const float c_signDepth = 86, c_behindFriend = 166;

    private Vector3 m_curArrowPos;
    private float m_leftTime;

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
        if (ActorManager.Instance.CtrlActor is not { } hero) return;
        var isOutside = ScreenEdge.IsOutside(m_curArrowPos);
        Show(isOutside);
        if (!isOutside) return;
        var edge = ScreenEdge.Find(m_curArrowPos, hero.Position);
        transform.Position = edge.Position;
        edge.Turn(transform);

        // The sign of what waits there stays upright.
        if (transform.Find("m_tfSign") is not { } sign) return;
        sign.LocalEuler = -transform.LocalEuler;
        sign.LocalPosition = new(0, PlayerArrowCtrl.Instance.IsShownNear(edge) ? -c_behindFriend : -c_signDepth, 0);
    }

    public void Free()
    {
        (m_leftTime, m_curArrowPos) = (0, default);
        Show(false);
    }

    public void UnFree() => Show(true);

    public bool IsFree() => !Visible;
}
