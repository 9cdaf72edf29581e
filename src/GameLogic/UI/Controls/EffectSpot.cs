namespace Q9Game;

/// <summary>A place where one effect at a time plays, cut by the lists that it stands in. Lives on an <c>EffectSpot</c> of the template.</summary>
public sealed class EffectSpot : UIWindowWidget
{
    private UIEffectGo? m_effect;
    private uint m_effectId;

    /// <summary>The one that plays already goes on undisturbed. 0 is none.</summary>
    public void Play(uint effectId)
    {
        if (effectId == m_effectId) return;

        DestroyUIEffect(m_effect);
        (m_effectId, m_effect) = (effectId, effectId == 0 ? null : CreateUIEffect(effectId, transform, transform.Get<UIEffectSortingLayer>()));
        m_effect?.CheckClipEffect();
    }
}
