using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Plays effects for their time, also while the game is paused.</summary>
public abstract class EffectBannerUI : UIWindow
{
    /// <summary>Below what the device covers.</summary>
    private const int c_topMargin = 40;

    private readonly List<PlayedEffect> m_effectList = [];
    private float m_lastTime;

    public override bool IsBanner => true;

    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnCreate() => m_lastTime = GameTime.unscaledTime;

    protected override void OnSortingOrderChg()
    {
        foreach (var layer in gameObject.GetAllInChildren<UIEffectSortingLayer>(true)) layer.ResetLayer();
    }

    protected override void OnUpdate()
    {
        var now = GameTime.unscaledTime;
        for (var i = m_effectList.Count - 1; i >= 0; i--)
        {
            var effect = m_effectList[i];

            // Hidden effects wait, and so do those whose objects are still being loaded.
            if (!gameObject.ActiveSelf || effect.Go.IsLoading) effect.EndTime = now + effect.Duration;
            if (now > effect.EndTime || effect.Go is { IsLoading: false, gameObject: null }) End(effect);
            else if (Clock.TimeScale == 0 && !effect.StopsInPause) effect.Go.UnscaleUpdate(now - m_lastTime);
        }

        m_lastTime = now;
    }

    /// <summary>Of one source each effect plays once at a time; without a source there is no such limit.</summary>
    protected bool IsPlaying(CommonEffectConfig config, string? source) =>
        !string.IsNullOrEmpty(source) && m_effectList.Exists(e => e.Source == source && e.Config == config);

    /// <param name="forever">Ends only when it is told to.</param>
    /// <returns>Null when there is no such effect.</returns>
    protected UIEffectGo? Play(CommonEffectConfig config, string? source, RectTransform anchor, bool forever = false, bool stopsInPause = false)
    {
        if (UISys.TopOffset is > 0 and var offset) anchor.AnchoredPosition = new Vector2(0, -offset - c_topMargin);
        var go = CreateUIEffect(config.EffectPath, anchor, anchor.Get<UIEffectSortingLayer>());
        if (go is { IsLoading: false, gameObject: null }) return null;
        go.localScale = new Vector3(config.Scale);
        var duration = forever ? float.PositiveInfinity : config.DurTime;
        m_effectList.Add(new(go, config, source, duration, stopsInPause) { EndTime = GameTime.unscaledTime + duration });
        return go;
    }

    /// <summary>Ends the youngest that is meant.</summary>
    protected void EndLast(Predicate<PlayedEffect> isMeant)
    {
        if (m_effectList.FindLast(isMeant) is { } effect) End(effect);
    }

    private void End(PlayedEffect effect)
    {
        m_effectList.Remove(effect);
        DestroyUIEffect(effect.Go);
    }

    protected sealed record PlayedEffect(UIEffectGo Go, CommonEffectConfig Config, string? Source, float Duration, bool StopsInPause)
    {
        /// <summary>On the clock that a pause doesn't stop.</summary>
        public float EndTime { get; set; }
    }
}
