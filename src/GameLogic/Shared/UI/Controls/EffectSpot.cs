namespace Q9Game;

/// <summary>Plays one effect at a time, clipped by the scroll views around it. Template element: <c>EffectSpot</c>.</summary>
public sealed class EffectSpot : UIWindowWidget
{
    private UIEffectGo? m_effect;
    private uint m_effectId;

    /// <summary>Plays the effect instead of the previous one; if it is playing already, it goes on. 0 stops it.</summary>
    public void Play(uint effectId)
    {
        if (effectId == m_effectId)
            return;

        DestroyUIEffect(m_effect);
        m_effectId = effectId;
        m_effect = effectId == 0 ? null : CreateUIEffect(effectId, transform, transform.Get<UIEffectSortingLayer>());
        m_effect?.CheckClipEffect();
    }
}
