/*
 * Shrinks the object to 0.7 whenever it is enabled and tweens it back to full size; disabling
 * stops that.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Plays a short growing animation whenever the object appears.</summary>
public sealed class PopIn : Component
{
    private const float c_from = 0.7f, c_time = 0.18f;

    private Tween m_tween;

    protected override void OnEnable()
    {
        Transform.LocalScale = new Vector3(c_from);
        m_tween = Tweens.Scale(Transform, Vector3.One, c_time).Eased(Ease.OutBack).Unscaled();
    }

    protected override void OnDisable()
    {
        // Cancelled first, so the tween can't overwrite the scale set next.
        m_tween.Cancel();
        Transform.LocalScale = Vector3.One;
    }
}
