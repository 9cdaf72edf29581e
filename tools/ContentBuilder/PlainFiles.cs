using System.Text.Json;

namespace ContentBuilder;

/// <summary>Copies the content that needs no conversion, such as skeletons, animators, effects, templates and settings.</summary>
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
                var bytes = File.ReadAllBytes(file);
                if (path.StartsWith("Config/", StringComparison.Ordinal) && path.EndsWith(".json", StringComparison.Ordinal))
                    Check(build, file, bytes);

                build.Write(path, bytes);
            }
        }
    }

    /// <summary>Reports invalid JSON, which the game would treat like a missing file.</summary>
    private static void Check(Build build, string file, byte[] json)
    {
        try
        {
            JsonDocument.Parse(json).Dispose();
        }
        catch (JsonException e)
        {
            build.Report(file, (int)(e.LineNumber ?? 0) + 1, e.Message);
        }
    }
}
