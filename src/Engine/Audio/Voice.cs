using System.Numerics;

namespace Engine;

/// <summary>A playing clip. The game sets volume and state, the audio thread mixes it, and neither waits for the other.</summary>
internal sealed class Voice(AudioClip clip, AudioGroup? output, float pitch, float fadeSeconds)
{
    private readonly float[] m_samples = new float[1024];

    /// <summary>Change of m_presence in a block.</summary>
    private readonly float m_fadeStep = (float)SoundMix.BlockSize / SoundMix.Rate / Math.Max(fadeSeconds, 0.001f);

    private volatile float m_volume;
    private volatile bool m_isPaused, m_loops, m_isStopped, m_isOver;
    private SampleStream? m_stream;

    /// <summary>Number of decoded samples, and the index of the next one.</summary>
    private int m_count, m_next;

    /// <summary>The two source samples between which the output is interpolated.</summary>
    private Vector2 m_from, m_to;

    /// <summary>Position between these samples, from 0 to 1. At 1 or more the next sample is read; it starts at 2, to read both.</summary>
    private double m_position = 2;

    /// <summary>Volume at the end of the last block; -1 before the first.</summary>
    private float m_lastVolume = -1;

    /// <summary>Factor on the volume: 1 while the voice is heard, 0 while it isn't, in between while it fades.</summary>
    private float m_presence;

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

    /// <summary>Adds the next samples to the mix. A clip that can't be decoded ends there.</summary>
    public void Play(Span<Vector2> mix)
    {
        try
        {
            MixOrPause(mix);
        }
        catch (Exception e)
        {
            Log.Error(e, clip);
            m_isOver = true;
        }

        if (m_isOver)
            m_stream?.Dispose();
    }

    /// <summary>Mixes the next samples, with a fade when the voice pauses, stops or has no listener.</summary>
    private void MixOrPause(Span<Vector2> mix)
    {
        var isHalted = m_isStopped || m_isPaused || output is { IsHalted: true };
        var isHeard = !isHalted && m_volume > 0 && AudioListener.HasLive;
        var isNew = m_lastVolume < 0;
        m_presence = isNew && isHeard ? 1 : Math.Clamp(m_presence + (isHeard ? m_fadeStep : -m_fadeStep), 0, 1);
        var volume = m_volume * (output?.FullVolume ?? 1) * m_presence;

        // Music waits while it isn't heard, because decoding it takes time. Other sounds go on, so that they end.
        if (m_presence > 0 || m_lastVolume > 0 || !(isHalted || m_loops))
        {
            Read(mix, isNew ? volume : m_lastVolume, volume);
            m_lastVolume = volume;
        }

        m_isOver |= m_isStopped && m_presence == 0;
    }

    /// <summary>Adds the next samples to the mix. The volume is ramped over the block, because a jump would click.</summary>
    private void Read(Span<Vector2> mix, float volume, float endVolume)
    {
        m_stream ??= clip.Open();
        var step = (double)m_stream.Rate / SoundMix.Rate * pitch;
        var change = (endVolume - volume) / mix.Length;
        foreach (ref var sample in mix)
        {
            for (; m_position >= 1; m_position--)
            {
                m_from = m_to;
                if (!ReadNext())
                {
                    m_isOver = true;
                    return;
                }
            }

            sample += Vector2.Lerp(m_from, m_to, (float)m_position) * volume;
            volume += change;
            m_position += step;
        }
    }

    /// <summary>Reads the next sample. False at the end of the stream.</summary>
    private bool ReadNext()
    {
        var channels = m_stream!.Channels;
        if (m_next + channels > m_count)
        {
            m_next = 0;
            m_count = Fill(m_samples.Length / channels * channels);
            if (m_count < channels)
                return false;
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
