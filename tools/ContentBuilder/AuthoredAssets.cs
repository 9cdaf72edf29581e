/*
 * Loads the built assets of four types through the game's own library and turns each line logged
 * meanwhile into a problem of the build. Report reads a line such as "a/b.mat(12): text" as a file
 * below content, a line number and a message; one of another form is reported whole, for the
 * content folder.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Engine;

namespace ContentBuilder;

/// <summary>Loads all skeletons, animators, curves and materials as the game does, and reports what it would only log.</summary>
internal static partial class AuthoredAssets
{
    private static readonly Type[] s_types = [typeof(Skeleton), typeof(AnimatorController), typeof(Curve), typeof(Material)];

    public static void Check(Build build)
    {
        using var built = new BuiltAssets(build);
        Log.Written += Report;
        // Count runs through the result, so that assets which load lazily are loaded too.
        foreach (var type in s_types)
            Assets.Library.LoadAll(type).Count();

        // Log.Written is static, so Report would otherwise go on listening after the check.
        Log.Written -= Report;

        void Report(LogLevel level, string line)
        {
            if (FaultLine().Match(line) is { Success: true } place)
            {
                var file = Path.Combine(build.Root, "content", place.Groups[1].Value);
                build.Report(file, int.Parse(place.Groups[2].Value, CultureInfo.InvariantCulture), place.Groups[3].Value);
            }
            else
            {
                build.Report(Path.Combine(build.Root, "content"), 1, line);
            }
        }
    }

    [GeneratedRegex(@"^(.+?)\((\d+)\): (.+)$")]
    private static partial Regex FaultLine();
}
