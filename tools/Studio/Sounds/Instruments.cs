namespace ContentBuilder;

/// <summary>Synthesizes one note of a voice, until it has faded.</summary>
internal delegate float[] Instrument(Note note, Voice voice, Random random);

/// <summary>Synthesizes the instruments that scores can name.</summary>
internal static class Instruments
{
    public const int Rate = 32000;

    private static readonly Dictionary<string, Instrument> s_all = new()
    {
        ["string"] = PlayString,
        ["flute"] = PlayFlute,
        ["drum"] = PlayDrum,
        ["wood"] = (note, voice, _) => PlayPartials(note, 0.09f * voice.Ring, voice.Bright, (1, 1), (2.76f, 0.6f), (5.4f, 0.25f)),
        ["bell"] = (note, voice, _) =>
            PlayPartials(note, 2.5f * voice.Ring, voice.Bright, (0.5f, 0.3f), (1, 1), (1.19f, 0.5f), (2, 0.6f), (2.74f, 0.4f), (3.76f, 0.25f)),
        ["blade"] = (note, voice, _) =>
            PlayPartials(note, 0.7f * voice.Ring, voice.Bright, (1, 0.5f), (1.51f, 0.8f), (2.33f, 1), (3.17f, 0.8f), (4.61f, 0.6f), (6.03f, 0.5f)),
        ["air"] = PlayAir,
    };

    public static string Names => string.Join(", ", s_all.Keys);

    public static Instrument? Find(string name) => s_all.GetValueOrDefault(name);

    /// <summary>Plucked string (Karplus-Strong): a burst of noise repeats at the pitch and is filtered and damped each time.</summary>
    private static float[] PlayString(Note note, Voice voice, Random random)
    {
        var fade = 2.2f * voice.Ring * MathF.Sqrt(220 / note.From);
        var sound = new float[(int)(fade * 1.4f * Rate)];
        var first = Math.Min(sound.Length, (int)(Rate / note.From) + 2);
        FillWithNoise(sound.AsSpan(0, first), voice, random);
        var (turn, loss) = (0f, 0f);
        for (var i = first; i < sound.Length; i++)
        {
            if (turn == 0 || note.Slides)
            {
                turn = Rate / note.PitchAt((float)i / Rate);
                loss = MathF.Pow(0.001f, turn / Rate / fade);
            }

            // The filter below delays by half a sample.
            var at = i - turn + 0.5f;
            var index = (int)at;
            var part = at - index;
            var older = GetSample(sound, index - 1) * (1 - part) + GetSample(sound, index) * part;
            var newer = GetSample(sound, index) * (1 - part) + GetSample(sound, index + 1) * part;
            sound[i] = (older + newer) * 0.5f * loss;
        }

        return sound;
    }

    /// <summary>Fills the first period with filtered noise, and removes its mean: a constant offset would be heard as a thump at the tone's ends.</summary>
    private static void FillWithNoise(Span<float> turn, Voice voice, Random random)
    {
        var (soft, sum) = (0f, 0f);
        foreach (ref var sample in turn)
        {
            soft += (random.NextSingle() * 2 - 1 - soft) * (0.15f + 0.8f * voice.Bright);
            sample = soft;
            sum += soft;
        }

        foreach (ref var sample in turn)
            sample -= sum / turn.Length;
    }

    private static float GetSample(float[] sound, int index) => index < 0 ? 0 : sound[index];

    private static float[] PlayFlute(Note note, Voice voice, Random random)
    {
        const float attack = 0.07f, release = 0.18f;
        var sound = new float[(int)((note.Length + release) * Rate)];
        var (phase, breath) = (0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (float)i / Rate;
            var tremble = 1 + 0.006f * Math.Clamp((time - 0.25f) * 3, 0, 1) * MathF.Sin(time * 33);
            phase += note.PitchAt(time) * tremble * MathF.Tau / Rate;
            breath += (random.NextSingle() * 2 - 1 - breath) * 0.3f;
            var strength = Math.Min(1, time / attack) * Math.Min(1, (note.Length + release - time) / release);
            var tone = MathF.Sin(phase) + voice.Bright * (0.5f * MathF.Sin(2 * phase) + 0.3f * MathF.Sin(3 * phase));
            sound[i] = strength * (0.6f * tone + (0.05f + 0.25f * MathF.Exp(-time * 25)) * breath);
        }

        return sound;
    }

    /// <summary>Drum: a tone whose pitch falls after the stroke, as the skin is tighter at first, and a short noise.</summary>
    private static float[] PlayDrum(Note note, Voice voice, Random random)
    {
        var fade = 0.45f * voice.Ring;
        var sound = new float[(int)(fade * 1.5f * Rate)];
        var (phase, stroke) = (0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (float)i / Rate;
            phase += note.PitchAt(time) * (1 + 0.9f * MathF.Exp(-time * 28)) * MathF.Tau / Rate;
            stroke += (random.NextSingle() * 2 - 1 - stroke) * (0.05f + 0.5f * voice.Bright);
            sound[i] = MathF.Pow(0.001f, time / fade / 1.5f) * MathF.Sin(phase) + stroke * MathF.Exp(-time * 90);
        }

        return sound;
    }

    /// <summary>Struck wood and metal: a sum of inharmonic partials, of which the high ones fade first.</summary>
    private static float[] PlayPartials(Note note, float fade, float bright, params (float Pitch, float Strength)[] tones)
    {
        var sound = new float[(int)(fade * 1.5f * Rate)];
        foreach (var (pitch, strength) in tones.Where(t => t.Pitch * note.From < Rate / 2.2f))
        {
            var (phase, own) = (0f, strength * MathF.Pow(0.4f + bright, pitch - 1));
            var loss = MathF.Pow(0.001f, MathF.Sqrt(Math.Max(1, pitch)) / fade / 1.5f / Rate);
            for (var i = 0; i < sound.Length; i++, own *= loss)
            {
                var time = (float)i / Rate;
                phase += pitch * note.PitchAt(time) * MathF.Tau / Rate;
                sound[i] += own * MathF.Sin(phase);
            }
        }

        return sound;
    }

    /// <summary>Wind, or a swung sleeve or blade: band-pass noise around the pitch that swells and fades.</summary>
    private static float[] PlayAir(Note note, Voice voice, Random random)
    {
        var sound = new float[(int)(note.Length * Rate)];
        var width = 1.2f - voice.Bright;
        var (low, band) = (0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (float)i / Rate;
            var f = 2 * MathF.Sin(MathF.PI * Math.Min(note.PitchAt(time), Rate / 6.5f) / Rate);
            low += f * band;
            band += f * (random.NextSingle() * 2 - 1 - low - width * band);
            var swell = MathF.Sin(MathF.PI * MathF.Sqrt(time / note.Length));
            sound[i] = band * swell * swell;
        }

        return sound;
    }
}
