/*
 * Play renders each note to samples, adds them into one stereo buffer, then applies reverb,
 * fade-out and scaling in that order, because the first two change the peak. A loop keeps its
 * exact length and wraps what rings over its end to the beginning; other scores get a longer
 * buffer instead.
 */
namespace ContentBuilder;

/// <summary>Mixes the notes of a score into stereo sound.</summary>
internal static class Orchestra
{
    private const float c_peakVolume = 0.85f;

    /// <summary>Seconds of the final fade-out, so that the sound doesn't end with a click.</summary>
    private const float c_fadeOutSeconds = 0.02f;

    /// <returns>Interleaved samples of the left and right channel, from -1 to 1.</returns>
    public static float[] Play(Score score)
    {
        var random = new Random(1);
        // ToArray runs each instrument once, although the notes are enumerated again below; a
        // second run would also draw different random numbers.
        var notes = score.Voices.SelectMany(voice => voice.Notes.Select(note => (voice, note, sound: voice.Instrument(note, voice, random)))).ToArray();
        var frames = (int)(score.Length * Instruments.Rate);
        if (!score.Loops)
        {
            frames = Math.Max(frames, notes.Select(n => StartOf(n.note) + n.sound.Length).DefaultIfEmpty().Max());
            frames += (int)(score.Room * Instruments.Rate);
        }

        var mix = new float[frames * 2];
        foreach (var (voice, note, sound) in notes)
        {
            var volume = voice.Volume * note.Volume;
            // The squares of both factors add up to the squared volume, so panning keeps the
            // power: at volume 1, pan 0 gives 0.707 twice, and -1 gives 1 and 0.
            var (left, right) = (volume * MathF.Sqrt((1 - voice.Pan) / 2), volume * MathF.Sqrt((1 + voice.Pan) / 2));
            for (var (i, frame) = (0, StartOf(note) % frames); i < sound.Length; i++, frame = frame + 1 < frames ? frame + 1 : 0)
            {
                mix[frame * 2] += sound[i] * left;
                mix[frame * 2 + 1] += sound[i] * right;
            }
        }

        Reverb.Add(mix, score.Room, score.Loops);
        if (!score.Loops)
            FadeOut(mix);

        var peak = 0f;
        foreach (var sample in mix)
            peak = Math.Max(peak, MathF.Abs(sample));

        foreach (ref var sample in mix.AsSpan())
            sample *= c_peakVolume / Math.Max(peak, float.Epsilon);

        return mix;
    }

    private static void FadeOut(float[] mix)
    {
        var count = Math.Min(mix.Length, 2 * (int)(c_fadeOutSeconds * Instruments.Rate));
        // Runs backwards from the last sample. The integer i / 2 gives both channels of a frame
        // the same factor, 0 for the last frame.
        for (var i = 0; i < count; i++)
            mix[^(i + 1)] *= (float)(i / 2) / (count / 2);
    }

    private static int StartOf(Note note) => (int)(note.Start * Instruments.Rate);
}
