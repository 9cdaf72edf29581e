using System.Numerics;

namespace Engine;

/// <summary>
/// One playing of a clip, whose volume glides so that it doesn't crack.
/// The game sets how it plays, another thread plays it; neither waits for the other.
/// </summary>
internal sealed class Voice(AudioClip clip, AudioGroup? output)
{
    private readonly float[] m_samples = new float[1024];
    private volatile float m_volume;
    private volatile bool m_isPaused, m_loops, m_isStopped, m_isOver;
    private SampleStream? m_stream;
    private int m_count, m_next;

    /// <summary>The two moments between which the sound stands, and how far it is on the way.</summary>
    private Vector2 m_from, m_to;
    private double m_way = 2;
    private float m_heardVolume = -1;

    public float Volume
    {
        set => m_volume = value;
    }

    public bool IsPaused
    {
        get => m_isPaused;
        set => m_isPaused = value;
    }

    public bool Loops
    {
        set => m_loops = value;
    }

    public bool IsOver => m_isOver;

    public void Stop() => m_isStopped = true;

    /// <summary>Adds the next moments to the mix. A clip that turns out to be broken ends there.</summary>
    public void Play(Span<Vector2> mix)
    {
        try
        {
            PlayOrHalt(mix);
        }
        catch (Exception e)
        {
            Log.Error(e, clip);
            m_isOver = true;
        }

        if (m_isOver)
        {
            m_stream?.Dispose();
        }
    }

    private void PlayOrHalt(Span<Vector2> mix)
    {
        var isHalted = m_isStopped || m_isPaused || output is { IsHalted: true };
        var volume = isHalted || !AudioListener.Hears ? 0 : m_volume * (output?.FullVolume ?? 1);
        if (!isHalted || m_heardVolume > 0)
        {
            Read(mix, m_heardVolume < 0 ? volume : m_heardVolume, volume);
            m_heardVolume = volume;
        }

        m_isOver |= m_isStopped;
    }

    /// <summary>The volume changes on the way, because a leap would crack.</summary>
    private void Read(Span<Vector2> mix, float volume, float endVolume)
    {
        m_stream ??= clip.Open();
        var step = (double)m_stream.Rate / SoundMix.Rate;
        var change = (endVolume - volume) / mix.Length;
        foreach (ref var moment in mix)
        {
            for (; m_way >= 1; m_way--)
            {
                m_from = m_to;
                if (!ReadNext())
                {
                    m_isOver = true;
                    return;
                }
            }

            moment += Vector2.Lerp(m_from, m_to, (float)m_way) * volume;
            volume += change;
            m_way += step;
        }
    }

    private bool ReadNext()
    {
        var channels = m_stream!.Channels;
        if (m_next + channels > m_count)
        {
            m_next = 0;
            m_count = Fill(m_samples.Length / channels * channels);
            if (m_count < channels)
            {
                return false;
            }
        }

        m_to = new Vector2(m_samples[m_next], m_samples[m_next + Math.Min(1, channels - 1)]);
        m_next += channels;
        return true;
    }

    private int Fill(int room)
    {
        var count = m_stream!.Read(m_samples.AsSpan(0, room));
        if (count == 0 && m_loops)
        {
            m_stream.Rewind();
            count = m_stream.Read(m_samples.AsSpan(0, room));
        }

        return count;
    }
}
