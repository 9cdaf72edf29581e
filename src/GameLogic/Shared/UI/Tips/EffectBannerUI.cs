using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Plays effects for their duration, even while the game is paused.</summary>
public abstract class EffectBannerUI : UIWindow
{
    /// <summary>Distance below the notch.</summary>
    private const int c_topMargin = 40;

    private readonly List<PlayedEffect> m_effectList = [];
    private float m_lastTime;

    public override bool IsBanner => true;

    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnCreate() => m_lastTime = GameTime.unscaledTime;

    protected override void OnSortingOrderChg()
    {
        foreach (var layer in gameObject.GetAllInChildren<UIEffectSortingLayer>(true))
            layer.ResetLayer();
    }

    protected override void OnUpdate()
    {
        var now = GameTime.unscaledTime;
        for (var i = m_effectList.Count - 1; i >= 0; i--)
        {
            var effect = m_effectList[i];

            // The time doesn't run for hidden effects, nor while their objects are loading.
            if (!gameObject.ActiveSelf || effect.Go.IsLoading)
                effect.EndTime = now + effect.Duration;

            if (now > effect.EndTime || effect.Go is { IsLoading: false, gameObject: null })
                StopEffect(effect);
            else if (Clock.TimeScale == 0 && !effect.StopsInPause)
                effect.Go.UnscaleUpdate(now - m_lastTime);
        }

        m_lastTime = now;
    }

    /// <summary>Whether this source is playing the effect already. Without a source it returns false, so that there is no limit.</summary>
    protected bool IsPlaying(CommonEffectConfig config, string? source) =>
        !string.IsNullOrEmpty(source) && m_effectList.Exists(e => e.Source == source && e.Config == config);

    /// <param name="forever">Plays until it is stopped by <see cref="EndLast"/>.</param>
    /// <returns>Null if the effect doesn't exist.</returns>
    protected UIEffectGo? Play(CommonEffectConfig config, string? source, RectTransform anchor, bool forever = false, bool stopsInPause = false)
    {
        if (UISys.TopOffset is > 0 and var offset)
            anchor.AnchoredPosition = new Vector2(0, -offset - c_topMargin);

        var go = CreateUIEffect(config.EffectPath, anchor, anchor.Get<UIEffectSortingLayer>());
        if (go is { IsLoading: false, gameObject: null })
            return null;

        go.localScale = new Vector3(config.Scale);
        var duration = forever ? float.PositiveInfinity : config.DurTime;
        m_effectList.Add(new(go, config, source, duration, stopsInPause) { EndTime = GameTime.unscaledTime + duration });
        return go;
    }

    /// <summary>Stops the effect that started last of those that match.</summary>
    protected void EndLast(Predicate<PlayedEffect> isMatch)
    {
        if (m_effectList.FindLast(isMatch) is { } effect)
            StopEffect(effect);
    }

    private void StopEffect(PlayedEffect effect)
    {
        m_effectList.Remove(effect);
        DestroyUIEffect(effect.Go);
    }

    protected sealed record PlayedEffect(UIEffectGo Go, CommonEffectConfig Config, string? Source, float Duration, bool StopsInPause)
    {
        /// <summary>In unscaled time.</summary>
        public float EndTime { get; set; }
    }
}
