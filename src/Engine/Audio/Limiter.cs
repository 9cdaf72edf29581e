using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps the sum of all sounds within what a device can play. It gives each block back one later, so that it is already
/// softer when a loud moment comes.
/// </summary>
internal sealed class Limiter
{
    /// <summary>How much louder it grows from block to block after a loud moment.</summary>
    private const float Recovery = 0.02f;

    private readonly Vector2[] m_held = new Vector2[SoundMix.BlockSize];
    private float m_gain = 1, m_heldGain = 1;

    public void Run(Span<Vector2> block)
    {
        var gain = 1 / Math.Max(1, Peak(block));
        var end = Math.Min(Math.Min(gain, m_heldGain), m_gain + Recovery);
        var step = (end - m_gain) / block.Length;
        for (var i = 0; i < block.Length; i++)
        {
            (m_held[i], block[i]) = (block[i], m_held[i] * (m_gain + (step * i)));
        }

        (m_gain, m_heldGain) = (end, gain);
    }

    private static float Peak(ReadOnlySpan<Vector2> block)
    {
        var peak = Vector2.Zero;
        foreach (var moment in block)
        {
            peak = Vector2.Max(peak, Vector2.Abs(moment));
        }

        return Math.Max(peak.X, peak.Y);
    }
}
