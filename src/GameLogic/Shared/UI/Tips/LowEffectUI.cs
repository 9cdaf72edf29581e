using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Plays effects below all windows. Use it through <see cref="LowEffectUIMgr"/>.</summary>
public sealed class LowEffectUI : EffectBannerUI
{
    private const float c_quarter = 90;

    private RectTransform m_rectLowAnchors;

    public override UIWindowType GetWindowType() => UIWindowType.WindowLow;

    /// <inheritdoc cref="LowEffectUIMgr.PlayUIEffect(uint, string?, int, bool, bool, bool)"/>
    /// <param name="direction">1 is unrotated; each further one adds a quarter turn.</param>
    public void PlayUIEffect(uint effectId, string? source, int direction, bool particleStop, bool forever, bool isOnlyOne)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } config || IsPlaying(config, source))
            return;

        if (isOnlyOne)
            EndLast(e => e.Config == config || e.Source == source);

        Play(config, source, direction, particleStop, forever);
    }

    /// <summary>Plays an effect by its path, which is also the source.</summary>
    public void PlayUIEffect(string? source, int direction, bool particleStop, bool forever, bool isOnlyOne)
    {
        if (isOnlyOne)
            DestroyUIEffectBySource(source);

        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfigByPath(source) is { } config)
            Play(config, source, direction, particleStop, forever);
    }

    public void DestroyUIEffectBySource(string? source) => EndLast(e => e.Source == source);

    private void Play(CommonEffectConfig config, string? source, int direction, bool particleStop, bool forever) =>
        Play(config, source, m_rectLowAnchors, forever, particleStop)?.eulerAngles = new(0, 0, (direction - 1) * c_quarter);
}
