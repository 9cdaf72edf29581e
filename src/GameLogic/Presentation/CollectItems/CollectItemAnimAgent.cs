using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Animates an item that can be picked up. Times are seconds of game time.</summary>
internal sealed class CollectItemAnimAgent(Transform item)
{
    /// <summary>Distance that the item first moves away from the actor who takes it.</summary>
    private const float c_backAway = 0.5f;

    private GameTimer? m_updateTimer;
    private Vector3 m_start, m_end;
    private Transform? m_target;
    private float m_runTime, m_curveTime, m_flyTime;
    private Action? m_animCallBack;

    /// <summary>Moves the item from where it was dropped to its place.</summary>
    public void Appear(Vector3 start, Vector3 end, float time) => Begin(start, end, time, null, 0, null);

    /// <summary>Lets the item move back a little, then fly to the actor who takes it.</summary>
    public void PickUp(Transform target, float backTime, float flyTime, Action? callBack)
    {
        var away = item.Position - target.Position;
        var back = away == Vector3.Zero ? away : Vector3.Normalize(away) * c_backAway;
        Begin(item.Position, item.Position + back, backTime, target, flyTime, callBack);
    }

    public void Stop() => GameTimerMgr.Instance.DestroyTimer(ref m_updateTimer);

    private void Begin(Vector3 start, Vector3 end, float curveTime, Transform? target, float flyTime, Action? callBack)
    {
        m_start = start;
        m_end = end;
        m_target = target;
        m_runTime = 0;
        m_curveTime = curveTime;
        m_flyTime = flyTime;
        m_animCallBack = callBack;
        if (m_updateTimer is null)
            GameTimerMgr.Instance.CreateLoopFrameTimer(ref m_updateTimer, nameof(CollectItemAnimAgent), Update);
    }

    private void Update()
    {
        if (item.IsDestroyed)
        {
            Stop();
            return;
        }

        m_runTime += GameTime.deltaTime;
        var isFlying = m_runTime >= m_curveTime && m_target != null;

        // The target may be moving.
        item.Position = isFlying
            ? Vector3.Lerp(m_end, m_target!.Position, GetProgress(m_runTime - m_curveTime, m_flyTime))
            : Vector3.Lerp(m_start, m_end, GetProgress(m_runTime, m_curveTime));
        if (m_runTime < m_curveTime + m_flyTime)
            return;

        Stop();
        m_animCallBack?.Invoke();
    }

    private static float GetProgress(float time, float whole) => whole > 0 ? Math.Clamp(time / whole, 0, 1) : 1;
}
