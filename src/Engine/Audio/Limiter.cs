using System.Numerics;

namespace Engine;

/// <summary>
/// Look-ahead limiter: lowers the volume where the mix would clip. Its output is one block late, so that it is already softer when a loud block
/// comes.
/// </summary>
internal sealed class Limiter
{
    /// <summary>Loudest sample: -1.5 dB. The wave between two samples rises a little higher, and must not clip either.</summary>
    private const float c_ceiling = 0.84f;

    /// <summary>Gain regained in each block after a peak.</summary>
    private const float c_recovery = 0.02f;

    private readonly Vector2[] m_held = new Vector2[SoundMix.BlockSize];

    /// <summary>Gain at the end of the last output, and the gain that the held block needs.</summary>
    private float m_gain = 1, m_heldGain = 1;

    /// <summary>Replaces the block by the one before it, limited.</summary>
    public void Run(Span<Vector2> block)
    {
        var gain = c_ceiling / Math.Max(c_ceiling, Peak(block));
        var end = Math.Min(Math.Min(gain, m_heldGain), m_gain + c_recovery);
        var step = (end - m_gain) / block.Length;
        for (var i = 0; i < block.Length; i++)
        {
            // Outputs the block before, and holds this one.
            (m_held[i], block[i]) = (block[i], m_held[i] * (m_gain + (step * i)));
        }

        m_gain = end;
        m_heldGain = gain;
    }

    private static float Peak(ReadOnlySpan<Vector2> block)
    {
        var peak = Vector2.Zero;
        foreach (var sample in block)
            peak = Vector2.Max(peak, Vector2.Abs(sample));

        return Math.Max(peak.X, peak.Y);
    }
}
