/*
 * Mixes an echo into interleaved stereo samples, in place. Add copies one channel at a time into a
 * buffer, lets Filter compute only the echo, and adds that scaled by the amount. The mix keeps its
 * length, so what rings past its end is cut off unless the sound loops.
 */
namespace ContentBuilder;

/// <summary>Adds stereo reverb: parallel comb filters, then all-pass filters, with slightly different delays for each channel.</summary>
internal static class Reverb
{
    /// <summary>Seconds until the reverb has faded.</summary>
    private const int LongestEcho = 4;

    private static readonly float[] s_combDelays = [0.0297f, 0.0371f, 0.0411f, 0.0437f];
    private static readonly float[] s_allPassDelays = [0.005f, 0.0017f];

    public static void Add(float[] mix, float amount, bool loops)
    {
        if (amount <= 0)
        {
            return;
        }

        for (var ear = 0; ear < 2; ear++)
        {
            // A loop begins with the reverb of its own end.
            var frames = mix.Length / 2;
            // For a loop, the last seconds are played ahead of the whole to fill the delay lines.
            // With 10 frames and 4 early ones, the buffer holds frames 6 to 9, then 0 to 9. A loop
            // shorter than the echo is put ahead once, whole.
            var early = loops ? Math.Min(frames, LongestEcho * Instruments.Rate) : 0;
            var dry = new float[early + frames];
            for (var i = 0; i < dry.Length; i++)
            {
                dry[i] = mix[(i < early ? frames - early + i : i - early) * 2 + ear];
            }

            // The right channel's delays are 3% longer, so the two sides differ. The slice drops
            // the lead-in, which aligns wet[0] with the first frame of the mix.
            var wet = Filter(dry, 1 + ear * 0.03f).AsSpan(early);
            for (var i = 0; i < frames; i++)
            {
                mix[i * 2 + ear] += wet[i] * amount;
            }
        }
    }

    private static float[] Filter(float[] dry, float stretch)
    {
        var wet = new float[dry.Length];
        foreach (var way in s_combDelays)
        {
            var delay = (int)(way * stretch * Instruments.Rate);
            var (line, dull) = (new float[delay], 0f);
            for (var (i, at) = (0, 0); i < dry.Length; i++, at = at + 1 < delay ? at + 1 : 0)
            {
                // The line is a ring: the slot holds what was stored one delay ago, so it must be
                // read before it is overwritten.
                var back = line[at];
                dull += (back - dull) * 0.6f;
                // The smoothed echo is fed back at 0.8; a factor of 1 or more would keep it from
                // fading.
                line[at] = dry[i] + dull * 0.8f;
                wet[i] += back * 0.5f;
            }
        }

        foreach (var way in s_allPassDelays)
        {
            var delay = (int)(way * stretch * Instruments.Rate);
            var line = new float[delay];
            for (var (i, at) = (0, 0); i < wet.Length; i++, at = at + 1 < delay ? at + 1 : 0)
            {
                var back = line[at];
                // This needs wet[i] as it came in, so it must precede the next line, which
                // overwrites it.
                line[at] = wet[i] + back * 0.6f;
                wet[i] = back - wet[i] * 0.6f;
            }
        }

        return wet;
    }
}
