namespace Engine;

/// <summary>Plays one clip at a time, equally loud wherever it is. It falls silent when it is switched off.</summary>
public sealed class AudioSource : Component
{
    [Transient] private Voice? m_voice;
    private float m_volume = 1;
    private bool m_isMuted, m_loops;

    /// <summary>The clip that <see cref="Play"/> starts. Setting it doesn't affect the playing one.</summary>
    public AudioClip? Clip { get; set; }

    /// <summary>The mixer group. A change applies from the next <see cref="Play"/> on.</summary>
    [field: Transient]
    public AudioGroup? Output { get; set; }

    /// <summary>Factor on the recorded volume; above 1 it is louder. The limiter prevents distortion.</summary>
    public float Volume
    {
        get => m_volume;
        set
        {
            m_volume = value;
            Refresh();
        }
    }

    public bool IsMuted
    {
        get => m_isMuted;
        set
        {
            m_isMuted = value;
            Refresh();
        }
    }

    public bool Loops
    {
        get => m_loops;
        set
        {
            m_loops = value;
            Refresh();
        }
    }

    /// <summary>Whether the clip is playing; false while it is paused.</summary>
    public bool IsPlaying => m_voice is { IsOver: false, IsPaused: false };

    /// <summary>Factor on the recorded pitch and pace. A change applies from the next <see cref="Play"/> on.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Seconds in which the sound fades when it stops or pauses, and comes back. A change applies from the next <see cref="Play"/> on.</summary>
    public float FadeSeconds { get; set; }

    /// <summary>Plays the clip from its beginning.</summary>
    public void Play()
    {
        Stop();
        if (IsLive && Clip.OrNull() is { } clip)
        {
            m_voice = new Voice(clip, Output, Pitch, FadeSeconds);
            Refresh();
            SoundMix.Start(m_voice);
        }
    }

    public void Stop()
    {
        m_voice?.Stop();
        m_voice = null;
    }

    public void Pause() => SetPaused(true);

    /// <summary>Goes on where it was paused.</summary>
    public void Resume() => SetPaused(false);

    private protected override void OnLiveChanged()
    {
        if (!IsLive)
            Stop();
    }

    private void SetPaused(bool paused)
    {
        if (m_voice is not null)
            m_voice.IsPaused = paused;
    }

    private void Refresh()
    {
        if (m_voice is not null)
        {
            m_voice.Volume = m_isMuted ? 0 : m_volume;
            m_voice.Loops = m_loops;
        }
    }
}
