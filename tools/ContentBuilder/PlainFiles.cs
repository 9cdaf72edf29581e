namespace ContentBuilder;

/// <summary>Content that the game reads as it was written: figures, animators, effects, templates, settings. It keeps its path.</summary>
internal static class PlainFiles
{
    private static readonly string[] s_madeByOthers = ["art/", "films/", "sounds/", "tables/"];

    public static void Copy(Build build)
    {
        foreach (var file in build.Find("content", "*"))
        {
            var path = build.PathBelow("content", file);
            if (path.Contains('/') && !s_madeByOthers.Any(path.StartsWith))
            {
                build.Write(path, File.ReadAllBytes(file));
            }
        }
    }
}
