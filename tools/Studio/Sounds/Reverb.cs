/*
 * Add copies each channel out of the interleaved mix, has Filter compute only its echoes, and adds
 * these, scaled by the amount, to the untouched dry sound. Filter keeps its delay lines in local
 * ring buffers, so channels and calls share no state.
 */
namespace ContentBuilder;

/// <summary>Adds stereo reverb: parallel comb filters, then all-pass filters, with slightly different delays for each channel.</summary>
internal static class Reverb
{
    /// <summary>Seconds until the reverb has faded.</summary>
    private const int c_longestEcho = 4;

    private static readonly float[] s_combDelays = [0.0297f, 0.0371f, 0.0411f, 0.0437f];
    private static readonly float[] s_allPassDelays = [0.005f, 0.0017f];

    public static void Add(float[] mix, float amount, bool loops)
    {
        if (amount <= 0)
            return;

        for (var channel = 0; channel < 2; channel++)
        {
            // A loop begins with the reverb of its own end.
            var frames = mix.Length / 2;
            // A loop's last seconds run through the filters first and their output is cut off,
            // leaving only the echoes in the buffers. With 10 frames and 4 early ones, dry holds
            // frames 6 to 9, then 0 to 9.
            var early = loops ? Math.Min(frames, c_longestEcho * Instruments.Rate) : 0;
            var dry = new float[early + frames];
            for (var i = 0; i < dry.Length; i++)
                dry[i] = mix[(i < early ? frames - early + i : i - early) * 2 + channel];

            var wet = Filter(dry, 1 + channel * 0.03f).AsSpan(early);
            for (var i = 0; i < frames; i++)
                mix[i * 2 + channel] += wet[i] * amount;
        }
    }

    private static float[] Filter(float[] dry, float stretch)
    {
        var wet = new float[dry.Length];
        foreach (var seconds in s_combDelays)
        {
            var delay = (int)(seconds * stretch * Instruments.Rate);
            var (delayed, lowPass) = (new float[delay], 0f);
            for (var (i, at) = (0, 0); i < dry.Length; i++, at = at + 1 < delay ? at + 1 : 0)
            {
                var echo = delayed[at];
                lowPass += (echo - lowPass) * 0.6f;
                // The low-pass makes high tones fade faster with each pass. The feedback must stay
                // below 1, or the echoes would never die away.
                delayed[at] = dry[i] + lowPass * 0.8f;
                wet[i] += echo * 0.5f;
            }
        }

        foreach (var seconds in s_allPassDelays)
        {
            var delay = (int)(seconds * stretch * Instruments.Rate);
            var delayed = new float[delay];
            for (var (i, at) = (0, 0); i < wet.Length; i++, at = at + 1 < delay ? at + 1 : 0)
            {
                var echo = delayed[at];
                // Store the input before the next line overwrites it. The equal factors of 0.6
                // with opposite signs let all frequencies pass equally loud.
                delayed[at] = wet[i] + echo * 0.6f;
                wet[i] = echo - wet[i] * 0.6f;
            }
        }

        return wet;
    }
}
