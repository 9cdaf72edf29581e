namespace ContentBuilder;

/// <summary>Plays each recipe of content/sounds into a wave file: "content/sounds/ui/click.sound" is the sound "Sounds/ui/click".</summary>
internal static class SoundFiles
{
    public static void Play(Build build) =>
        build.Make("Playing sounds", build.Find("content/sounds", "*.sound").Select(file =>
        {
            var path = "Sounds/" + Path.ChangeExtension(build.PathBelow("content/sounds", file), ".wav");
            return new Job(path, [file], () => Score.Read(build, file) is { } score ? [(path, WaveFile.Write(Orchestra.Play(score)))] : []);
        }));
}
