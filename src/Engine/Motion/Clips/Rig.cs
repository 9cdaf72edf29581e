namespace Engine;

/// <summary>The animated values of one target, blended every frame from the playing clips, lowest layer first.</summary>
internal abstract class Rig
{
    /// <summary>Values of the channels while no clip animates them.</summary>
    private readonly float[] m_rest;

    /// <summary>The result of the blending.</summary>
    private readonly float[] m_pose;

    /// <summary>Buffers for the values of the current and the last clip.</summary>
    private readonly float[] m_next, m_last;

    protected Rig(ClipSet clips)
    {
        Clips = clips;
        m_rest = [.. clips.Channels.Select(c => c.Rest)];
        m_pose = new float[m_rest.Length];
        m_next = new float[m_rest.Length];
        m_last = new float[m_rest.Length];
    }

    public ClipSet Clips { get; }

    /// <summary>Whether blending has begun and its result isn't applied yet.</summary>
    public bool IsMixing { get; private set; }

    /// <summary>Values of the channels while no clip animates them.</summary>
    protected float[] Rest => m_rest;

    /// <summary>Starts blending, with the values that hold while no clip animates them.</summary>
    public void Begin()
    {
        m_rest.CopyTo(m_pose, 0);
        IsMixing = true;
    }

    /// <summary>Blends a clip over the result so far.</summary>
    public void Mix(ClipRun run, float weight = 1)
    {
        if (run.HasNoEffect || weight <= 0)
            return;

        m_pose.CopyTo(m_next, 0);
        run.Sample(m_next);
        if (run.Fade < 1)
        {
            m_pose.CopyTo(m_last, 0);
            run.SampleLast(m_last);
            Blend(m_last, m_next, run.Fade, m_next);
        }

        Blend(m_pose, m_next, weight, m_pose);
    }

    /// <summary>Applies the result of the blending.</summary>
    public void Show()
    {
        IsMixing = false;
        Apply(m_pose);
    }

    /// <summary>Writes the blended values to the animated target.</summary>
    protected abstract void Apply(ReadOnlySpan<float> pose);

    private void Blend(float[] from, float[] to, float part, float[] result)
    {
        if (part >= 1)
        {
            to.CopyTo(result, 0);
            return;
        }

        for (var i = 0; i < result.Length; i++)
            result[i] = Clips.Channels[i].Blend(from[i], to[i], part);
    }
}
