using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Plays effects above all windows. Use it through <see cref="TopEffectUIMgr"/>.</summary>
public sealed class TopEffectUI : EffectBannerUI
{
    private RectTransform m_rectTopAnchors, m_rectCenterAnchors;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void PlayUIEffect(uint effectId, string? source)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is { } config && !IsPlaying(config, source))
            Play(config, source, m_rectTopAnchors);
    }

    /// <summary>Moves an effect from one world position to another during its duration, and destroys it there.</summary>
    public void PlayUIEffectFly(uint effectId, Vector3 beginPos, Vector3 endPos, Ease easeOutCubic, string? source)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } config || IsPlaying(config, source))
            return;

        if (Play(config, source, m_rectCenterAnchors) is not { } effect)
            return;

        effect.localPosition = ToAnchor(beginPos);
        effect.Apply(go => Tweens.MoveLocal(go.Transform, ToAnchor(endPos), config.DurTime).Eased(easeOutCubic).Then(() => DestroyUIEffect(effect)));
    }

    private Vector3 ToAnchor(Vector3 point) => m_rectCenterAnchors.WorldToLocal(point) with { Z = 0 };
}
