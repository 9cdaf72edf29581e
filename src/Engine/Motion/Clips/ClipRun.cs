namespace Engine;

/// <summary>Plays one clip after another, each fading in over the one before.</summary>
internal sealed class ClipRun
{
    /// <summary>Longest step in seconds. A longer one counts as a jump, and the events in it aren't raised.</summary>
    private const float c_longestStep = 10;

    private Clip? m_last;

    /// <summary>Time at which the last clip was left.</summary>
    private float m_lastTime;

    /// <summary>Seconds of the cross-fade, and how many of them have passed.</summary>
    private float m_fadeTime, m_faded;

    /// <summary>The playing clip; with null the pose of the lower layers shows.</summary>
    public Clip? Clip { get; private set; }

    public float Time { get; private set; }

    public bool Loops { get; private set; }

    /// <summary>Progress of the cross-fade from the last clip, from 0 to 1.</summary>
    public float Fade => m_faded < m_fadeTime ? m_faded / m_fadeTime : 1;

    public bool HasEnded => Clip is null || (!Loops && Time >= Clip.Length);

    public bool HasNoEffect => Clip is null && Fade >= 1;

    /// <summary>Starts a clip, which fades in over the current one.</summary>
    /// <param name="fade">Seconds of the cross-fade from the current clip.</param>
    /// <param name="loops">Null leaves it to the clip.</param>
    public void Start(Clip? clip, float fade = 0, float time = 0, bool? loops = null)
    {
        m_last = Clip;
        m_lastTime = Time;
        m_fadeTime = fade;
        m_faded = 0;
        Clip = clip;
        Time = time;
        Loops = clip is { Length: > 0 } && (loops ?? clip.Loops);
    }

    /// <summary>Advances the clip and the cross-fade.</summary>
    /// <param name="events">Receives the ids of the events in this step.</param>
    public void Advance(float seconds, List<int>? events = null)
    {
        m_faded += seconds;
        if (HasEnded || seconds <= 0)
            return;

        var length = Clip!.Length;
        if (events is not null && seconds <= c_longestStep)
            AddEvents(Clip, Time, Time + seconds, events);

        Time = Loops ? (Time + seconds) % length : Math.Min(length, Time + seconds);
    }

    /// <summary>Adds the ids of the events between two times. A looping clip goes on at its beginning.</summary>
    private void AddEvents(Clip clip, float from, float to, List<int> events)
    {
        while (true)
        {
            foreach (var (time, id) in clip.Events)
            {
                if (time >= from && (time < to || to >= clip.Length))
                    events.Add(id);
            }

            if (!Loops || to < clip.Length)
                return;

            from = 0;
            to -= clip.Length;
        }
    }

    public void Sample(Span<float> pose) => Clip?.Sample(Time, pose);

    public void SampleLast(Span<float> pose) => m_last?.Sample(m_lastTime, pose);
}
