using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// Squashes a figure along the way of a bullet that hits it. A new hit takes the figure on from where the last one left it.
/// Only the figure is changed: the actor's own scale belongs to the battle.
/// </summary>
internal sealed class HitSquash(GameActor actor, Curve curve, float duration)
{
    private const float c_interval = 0.02f;

    private GameTimer? m_hitTimer;
    private float m_elapsed;
    private Vector3 m_direction;

    public void Start(Vector3 direction)
    {
        m_direction = direction;
        if (m_hitTimer is null) GameTimerMgr.Instance.CreateLoopTimer(ref m_hitTimer, nameof(HitSquash), c_interval, Update);
    }

    /// <summary>The figure stays as it is.</summary>
    public void Stop() => GameTimerMgr.Instance.DestroyTimer(ref m_hitTimer);

    private void Update()
    {
        if (actor.DisplayRoot.OrNull() is not { } figure || m_elapsed > duration)
        {
            Stop();
            m_elapsed = 0;
            actor.DisplayRoot.OrNull()?.LocalScale = Vector3.One;
            return;
        }

        var strength = curve.At(Math.Clamp(m_elapsed / duration, 0, 1));
        var along = Vector3.Abs(figure.WorldToLocalDirection(m_direction) * strength);
        figure.LocalScale = Vector3.One + (along with { Y = 0 });
        m_elapsed += GameTime.deltaTime;
    }
}
