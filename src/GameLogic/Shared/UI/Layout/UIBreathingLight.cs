using Engine;

namespace Q9Game;

/// <summary>Fades a text in and out in a loop.</summary>
public sealed class UIBreathingLight : Component
{
    private Tween m_loopTween;

    public float m_startAlpha { get; set; } = 0.5f;

    public float m_endAlpha { get; set; } = 1;

    /// <summary>Seconds from one alpha value to the other.</summary>
    public float m_animTime { get; set; } = 1.5f;

    public void ShowBreathingLightEffect()
    {
        if (m_loopTween.IsRunning || Get<ZorText>() is not { } text)
            return;

        m_loopTween = Tweens.Value(this, m_startAlpha, m_endAlpha, m_animTime, alpha => text.Color = text.Color with { A = alpha }).PingPong();
    }

    protected override void Start() => ShowBreathingLightEffect();
}
