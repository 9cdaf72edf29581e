using Engine;

namespace ContentBuilder;

/// <summary>Synthesizes each score of content/sounds into a file: "content/sounds/ui/click.sound" is the sound "Sounds/ui/click".</summary>
internal static class SoundFiles
{
    /// <summary>Seconds. Longer loops are music and get compressed.</summary>
    private const float c_maxPlainLoop = 20;

    public static void PlayAll(Build build) =>
        build.RunJobs("Playing sounds", build.Find("content/sounds", "*.sound").Select(file =>
        {
            var path = "Sounds/" + Path.ChangeExtension(build.PathBelow("content/sounds", file), null);
            return new Job(path, [file], () => Score.Read(build, file) is { } score ? [Write(path, score)] : []);
        }));

    private static (string Path, byte[] Bytes) Write(string path, Score score)
    {
        var samples = Orchestra.Play(score);
        return score.Loops && score.Length > c_maxPlainLoop
            ? (path + MusicCodec.Extension, MusicCodec.Encode(samples, Instruments.Rate))
            : (path + ".wav", WaveFile.Write(samples));
    }
}
