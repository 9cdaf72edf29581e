namespace Engine;

/// <summary>Plays a <see cref="Film"/>, also while the game is paused. The last picture stays.</summary>
public sealed class VideoPlayer : RawImage
{
    [Transient] private List<ReadOnlyMemory<byte>> m_pictures = [];
    [Transient] private Texture? m_screen;
    [Transient] private float m_time;
    [Transient] private int m_shown;

    public bool Loops { get; set; }

    public bool IsPlaying => m_pictures.Count > 0;

    /// <summary>A film that loops never ends.</summary>
    [field: Transient]
    public Signal Ended { get; } = new();

    /// <summary>Plays a film from its beginning.</summary>
    /// <returns>False when it is no film.</returns>
    public bool Play(byte[] film)
    {
        m_pictures = Film.Read(film);
        m_time = 0;
        m_shown = 0;
        m_screen ??= new Texture(1, 1);
        if (!IsPlaying || !m_screen.Decode(m_pictures[0].Span))
        {
            m_pictures = [];
            return false;
        }

        Texture = m_screen;
        return true;
    }

    protected internal override void Update()
    {
        if (!IsPlaying)
            return;

        m_time += Clock.UnscaledDeltaTime;
        var due = (int)(m_time * Film.PicturesPerSecond);
        if (due >= m_pictures.Count && !Loops)
        {
            m_pictures = [];
            Ended.Raise();
        }
        else if (due != m_shown)
        {
            m_shown = due;
            m_screen!.Decode(m_pictures[due % m_pictures.Count].Span);
        }
    }

    protected internal override void OnDestroy()
    {
        Destroy(m_screen);
        base.OnDestroy();
    }
}
