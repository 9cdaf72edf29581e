/*
 * Switches a title between visible and hidden by fading its alpha. The owner calls Update
 * regularly; once the current phase has lasted long enough, it starts the opposite fade and flips
 * m_isShowing. The owner must call Stop before it destroys the title.
 */
using Engine;

namespace Q9Game;

/// <summary>Fades a title out and in at intervals, so that it doesn't always hide what is behind it.</summary>
public sealed class TitleFade
{
    private readonly SceneObject m_title;
    private readonly CanvasGroup m_group;
    /// <summary>Seconds for which the title stays visible, and hidden.</summary>
    private readonly float m_showTime = TimeOf(TitleParam.TitleShowTime), m_intervalShowTime = TimeOf(TitleParam.TitleIntermissionTime);
    private readonly float m_titleFadeOutTime = TimeOf(TitleParam.TitleFadeOutTime), m_titleFadeInTime = TimeOf(TitleParam.TitleFadeInTime);
    private float m_lastTime = GameTime.time;
    private bool m_isShowing = true;
    private Tween m_fade;

    public TitleFade(SceneObject title)
    {
        m_title = title;
        m_group = title.GetOrAdd<CanvasGroup>();
        m_group.Alpha = 1;
    }

    public void Update()
    {
        // A phase is timed from the start of its fade. If a fade in starts at 10 and the show time
        // is 5, the fade out starts at 15, however long the first fade took.
        if (GameTime.time < m_lastTime + (m_isShowing ? m_showTime : m_intervalShowTime))
            return;

        m_lastTime = GameTime.time;
        // Cancels a fade that outlasts its phase, or two would set the alpha at once.
        Stop();
        m_fade = m_isShowing ? Fade(1, 0, m_titleFadeOutTime) : Fade(0, 1, m_titleFadeInTime);
        m_isShowing = !m_isShowing;
    }

    public void Stop() => m_fade.Cancel();

    private static float TimeOf(TitleParam param) => Math.Max(0, HeadConfigMgr.Instance.GetFloatParam(param));

    private Tween Fade(float from, float to, float seconds) => Tweens.Value(m_title, from, to, seconds, alpha => m_group.Alpha = alpha);
}
