/*
 * Loads the built sound files once, as mono samples between -1 and 1 at a common rate, and
 * measures them with simple filters. Peaks and slow swings are checked for all files, while
 * endings, loops and loudness are checked for the rows of SoundBaseConfig, which find their
 * samples by SoundName. The checks yield a message for a faulty sound and null for a good one, and
 * AssertNone receives the lot.
 */
using System.Runtime.InteropServices;
using Engine;
using Q9Game;

namespace ContentBuilder.Tests;

/// <summary>Measures audible faults of the built sounds: thumps, clicks, gaps, and sounds that are too quiet or too loud.</summary>
public sealed class SoundLevelTests
{
    private const int c_fileHead = 44, c_rate = 32000;

    /// <summary>
    /// Keys look like SoundName: relative to the content folder, with "/" and no extension. Two
    /// files that differ only in their extension would therefore throw here as duplicate keys.
    /// </summary>
    private static readonly Dictionary<string, float[]> s_files = Directory
        .EnumerateFiles(NamesInCodeTests.Content + "/Sounds", "*.*", SearchOption.AllDirectories)
        .ToDictionary(static file => Path.ChangeExtension(Path.GetRelativePath(NamesInCodeTests.Content, file).Replace('\\', '/'), null), Read);

    private static readonly List<ResDef.SoundBaseConfig> s_rows = NamesInCodeTests.Rows<ResDef.SoundBaseConfig>();

    [Fact]
    public void No_sound_is_clipped_or_has_a_constant_offset() =>
        NamesInCodeTests.AssertNone(s_files.Select(static file => file.Value.Max(Math.Abs) is < 0.4f or > 0.98f ? $"{file.Key} has a wrong peak"
            : SlowPart(file.Value).Max(Math.Abs) > 0.12f ? $"{file.Key} thumps" : null));

    [Fact]
    public void Sounds_fade_out_and_loops_have_no_click_or_gap()
    {
        NamesInCodeTests.AssertNone(s_rows.Select(static row =>
        {
            var sound = s_files[row.SoundName];
            // The last 2 ms, which are 32000 / 500 = 64 samples, must stay within 0.01. Loops are
            // exempt, as they run on into their own beginning.
            if ((ResDef.SoundPlayMode)row.PlayerMode != ResDef.SoundPlayMode.SOUND_PLAY_RANDOM_ONCE_LOOP)
                return sound[^(c_rate / 500)..].Max(Math.Abs) > 0.01f ? $"{row.SoundName} ends with a tick" : null;

            // The jump from the last sample back to the first may be no larger than the largest
            // step inside the sound, so the seam doesn't stand out.
            var largestStep = sound.Zip(sound.Skip(1), static (a, b) => Math.Abs(a - b)).Max();
            return Math.Abs(sound[0] - sound[^1]) > largestStep ? $"{row.SoundName} cracks when it begins anew"
                : sound.Length < 60 * c_rate ? $"{row.SoundName} is shorter than a minute"
                : sound.Chunk(c_rate).SkipLast(1).Min(Loudness) < Loudness(sound) - 25 ? $"{row.SoundName} has a hole" : null;
        }));
    }

    /// <summary>Limits in decibels at the default volume, for the average of music and the loudest moment of other sounds.</summary>
    [Theory]
    [InlineData("music", -30, -26)]
    [InlineData("touch", -27, -21)]
    [InlineData("blow", -29, -25)]
    [InlineData("foot", -40, -27)]
    [InlineData("event", -27, -16)]
    public void Sounds_of_one_kind_are_equally_loud(string kind, float least, float most) =>
        NamesInCodeTests.AssertNone(s_rows.Where(row => KindOf(row) == kind).Select(row =>
        {
            var sound = s_files[row.SoundName];
            // Other sounds are judged by their loudest fifth of a second, 6400 samples, so that a
            // long quiet tail doesn't lower the result.
            var heard = kind == "music" ? Loudness(sound) : sound.Chunk(c_rate / 5).Max(Loudness);
            // Volume is a factor on the amplitude: 0.5 takes off about 6 dB, and 0 gives minus
            // infinity, which is reported as too quiet.
            heard += 20 * MathF.Log10(row.Volume);
            return heard < least || heard > most ? $"{row.SoundID} ({row.SoundName}): {heard:f1} dB" : null;
        }));

    /// <summary>
    /// The first matching arm wins, so a path with "/music/" decides before the ID does. IDs
    /// without an arm count as events.
    /// </summary>
    private static string KindOf(ResDef.SoundBaseConfig row) => row.SoundID switch
    {
        _ when row.SoundName.Contains("/music/") => "music",
        (int)SysEffectSoundID.SysSoundClick or (int)SysEffectSoundID.SysSoundBtnClick => "touch",
        (int)SysEffectSoundID.SysSoundBackBtn or (int)SysEffectSoundID.SysSoundEquipClick => "touch",
        (>= 301 and <= 305) or (>= 316 and <= 319) => "blow",
        313 or 314 => "foot",
        _ => "event",
    };

    /// <returns>The average of both channels.</returns>
    private static float[] Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        // Samples are interleaved 16-bit pairs. Dividing their sum by 65536 averages and scales at
        // once: 16384 and 16384 give 0.5.
        if (!file.EndsWith(MusicCodec.Extension, StringComparison.Ordinal))
            return [.. MemoryMarshal.Cast<byte, short>(bytes.AsSpan(c_fileHead)).ToArray().Chunk(2).Select(static ears => (ears[0] + ears[1]) / 65536f)];

        float[] music = [.. MusicCodec.Decode(bytes).Chunk(2).Select(static ears => (ears[0] + ears[1]) / 2)];
        // Takes the nearest earlier sample to reach the common rate. The products need long, since
        // a minute of samples times 32000 exceeds an int.
        return [.. Enumerable.Range(0, (int)((long)music.Length * c_rate / MusicCodec.Rate)).Select(i => music[(int)((long)i * MusicCodec.Rate / c_rate)])];
    }

    /// <summary>Returns the level in decibels, without frequencies too low for small speakers.</summary>
    private static float Loudness(float[] sound)
    {
        // What remains after subtracting the part below about 150 Hz is squared and averaged.
        var power = sound.Zip(Smooth(sound, 150), static (all, low) => (all - low) * (all - low)).Average();
        // The small addend keeps the logarithm finite: silence gives -90 dB.
        return 10 * MathF.Log10(power + 1e-9f);
    }

    /// <summary>Returns the inaudible low frequencies.</summary>
    private static float[] SlowPart(float[] sound) => Smooth(Smooth(sound, 15), 15);

    /// <summary>
    /// A one-pole low-pass filter that starts from 0. The captured variable carries the state
    /// along, so samples must be visited once and in order. At 150 Hz a step covers about 2.9 % of
    /// the remaining distance.
    /// </summary>
    private static float[] Smooth(float[] sound, float hertz)
    {
        var (smooth, pace) = (0f, 1 - MathF.Exp(-MathF.Tau * hertz / c_rate));
        return [.. sound.Select(sample => smooth += (sample - smooth) * pace)];
    }
}
