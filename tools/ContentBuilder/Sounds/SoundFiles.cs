using Engine;

namespace ContentBuilder;

/// <summary>Plays each recipe of content/sounds into a file: "content/sounds/ui/click.sound" is the sound "Sounds/ui/click".</summary>
internal static class SoundFiles
{
    /// <summary>Seconds. What loops and is longer is music, and packed.</summary>
    private const float c_longest = 20;

    public static void Play(Build build) =>
        build.Make("Playing sounds", build.Find("content/sounds", "*.sound").Select(file =>
        {
            var path = "Sounds/" + Path.ChangeExtension(build.PathBelow("content/sounds", file), null);
            return new Job(path, [file], () => Score.Read(build, file) is { } score ? [Write(path, score)] : []);
        }));

    private static (string Path, byte[] Bytes) Write(string path, Score score)
    {
        var samples = Orchestra.Play(score);
        return score.Loops && score.Length > c_longest
            ? (path + MusicCodec.Extension, MusicCodec.Encode(samples, Instruments.Rate))
            : (path + ".wav", WaveFile.Write(samples));
    }
}
