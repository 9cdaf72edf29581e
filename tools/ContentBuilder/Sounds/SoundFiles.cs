namespace ContentBuilder;

/// <summary>Plays each recipe of content/sounds into a wave file: "content/sounds/ui/click.sound" is the sound "Sounds/ui/click".</summary>
internal static class SoundFiles
{
    public static void Play(Build build) =>
        build.Find("content/sounds", "*.sound").AsParallel().ForAll(file =>
        {
            var path = "Sounds/" + Path.ChangeExtension(build.PathBelow("content/sounds", file), ".wav");
            build.Make(path, [file], () => Score.Read(build, file) is { } score ? [(path, WaveFile.Write(Orchestra.Play(score)))] : []);
        });
}
