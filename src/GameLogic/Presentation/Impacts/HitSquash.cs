using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// Squashes an actor's model in the direction of a bullet that hits it. A new hit goes on from the current scale. The actor's own scale isn't touched, as the
/// simulation sets it.
/// </summary>
internal sealed class HitSquash(GameActor actor, Curve curve, float duration)
{
    /// <summary>Seconds between two updates.</summary>
    private const float c_interval = 0.02f;

    private GameTimer? m_hitTimer;
    private float m_elapsed;
    private Vector3 m_direction;

    public void Start(Vector3 direction)
    {
        m_direction = direction;
        if (m_hitTimer is null)
            GameTimerMgr.Instance.CreateLoopTimer(ref m_hitTimer, nameof(HitSquash), c_interval, Update);
    }

    /// <summary>Stops the animation. The model keeps its current scale.</summary>
    public void Stop() => GameTimerMgr.Instance.DestroyTimer(ref m_hitTimer);

    private void Update()
    {
        if (actor.DisplayRoot.OrNull() is not { } model || m_elapsed > duration)
        {
            Stop();
            m_elapsed = 0;
            actor.DisplayRoot.OrNull()?.LocalScale = Vector3.One;
            return;
        }

        var strength = curve.At(Math.Clamp(m_elapsed / duration, 0, 1));
        var along = Vector3.Abs(model.WorldToLocalDirection(m_direction) * strength);
        model.LocalScale = Vector3.One + (along with { Y = 0 });
        m_elapsed += GameTime.deltaTime;
    }
}
