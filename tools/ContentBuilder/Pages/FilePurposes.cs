using System.Text;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>Writes the page that tells what each file is for, from the summary of its class. Features are left to their map.</summary>
public static partial class FilePurposes
{
    private static readonly string[] s_leftOut = ["Dormant", "GameProto", "Generators"];
    private static readonly string[] s_sharedByFeatures =
        ["BattleFlow", "BattleHud", "Config", "Features", "Frame", "Presentation", "Session", "UI"];

    public static string Write(string root)
    {
        var page = new StringBuilder("""
            # What each file is for

            Battles, screens, server and engine: whatever no single feature owns. Search this page for what happens, such as "wave" or "corpse"; for a
            feature, the [map](map.md). A path lies below `src`. `dotnet run --project tools/ContentBuilder -- pages .` writes this page from the
            summaries of the classes, so whoever can't find a file here mends its summary.

            """);
        foreach (var project in new Sources(root, "src").Files.Where(IsShared).GroupBy(static file => file.Path.Split('/')[0]))
        {
            var rows = project.Select(static file => (file.Path, About: Summary.Match(file.Text).Groups["about"].Value)).Where(static row => row.About != "");
            page.Append($"\n## {project.Key}\n\n| | |\n|---|---|\n");
            page.AppendJoin("", rows.Select(static row => $"| {row.Path} | {Comments.Plain(row.About)} |\n"));
        }

        return page.ToString();
    }

    private static bool IsShared(Source file)
    {
        var steps = file.Path.Split('/');
        return !steps.Intersect(s_leftOut).Any() && !file.Class.EndsWith("Rules", StringComparison.Ordinal)
            && (steps[0] != "GameLogic" || s_sharedByFeatures.Contains(steps[1]));
    }

    [GeneratedRegex(@"^/// <summary>(?<about>.*?)</summary>", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Summary { get; }
}
