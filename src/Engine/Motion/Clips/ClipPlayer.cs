namespace Engine;

/// <summary>Plays single clips on the nodes below it, without states. The first clip starts whenever the object is switched on.</summary>
public sealed class ClipPlayer : Component
{
    [Transient] private readonly ClipRun m_run = new();
    [Transient] private readonly List<int> m_events = [];
    [Transient] private NodeRig? m_rig;
    private AnimatorController? m_clips;

    /// <summary>The file that the clips come from; its states aren't used.</summary>
    public AnimatorController? Clips
    {
        get => m_clips;
        set
        {
            m_clips = value;
            Restore();
            m_rig = null;
            if (IsLive && PlaysAtOnce)
                Play();
        }
    }

    /// <summary>Whether the first clip starts by itself when the object is switched on.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    public bool IsPlaying => m_run.Clip is not null && !m_run.HasEnded;

    /// <summary>Length of the first clip in seconds; 0 without one.</summary>
    public float Length => m_clips?.Clips.Clips.FirstOrDefault()?.Length ?? 0;

    /// <summary>Plays a clip from its beginning.</summary>
    /// <param name="clip">Null is the first.</param>
    public void Play(string? clip = null)
    {
        if (m_clips is null)
            return;

        m_rig ??= new NodeRig(m_clips.Clips, Transform);
        m_run.Start(clip is null ? m_clips.Clips.Clips.FirstOrDefault() : m_clips.Clips.Find(clip));
    }

    /// <summary>Ends the clip and restores the values from before it.</summary>
    public void Stop()
    {
        m_run.Start(null);
        Restore();
    }

    protected internal override void OnEnable()
    {
        if (PlaysAtOnce)
            Play();
    }

    protected internal override void Animate()
    {
        if (m_run.Clip is null)
            return;

        m_run.Advance(Clock.DeltaTime, m_events);
        AnimEvents.Send(SceneObject, m_events);
        m_rig!.Begin();
        m_rig.Mix(m_run);
        m_rig.Show();
    }

    private void Restore()
    {
        m_rig?.Begin();
        m_rig?.Show();
    }
}
