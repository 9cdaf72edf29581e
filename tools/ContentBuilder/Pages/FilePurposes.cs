using System.Text;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>Writes the pages that tell what each file is for, from the summary of its class.</summary>
public static partial class FilePurposes
{
    private static readonly string[] s_leftOut = ["Dormant", "GameProto", "Generators"];
    private static readonly string[] s_sharedByFeatures =
        ["BattleFlow", "BattleHud", "Config", "Features", "Frame", "Presentation", "Session", "UI"];

    /// <summary>Of what no single feature owns.</summary>
    public static string WriteShared(string root) => Write(root, IsShared, static path => path.Split('/')[0], """
        # What each file is for

        Battles, screens, server, engine and tools: whatever no single feature owns. Search this page for what happens, such as "wave" or "camera";
        for a feature, [its own files](feature-files.md). A path lies below `src`, but for those in `tools`. `dotnet run --project
        tools/ContentBuilder -- pages .` writes this page from the summaries of the classes, so whoever can't find a file here mends its summary.

        """);

    /// <summary>Of the features in the game. Their rules stand in the map.</summary>
    public static string WriteFeatures(string root) => Write(root, IsFeatures, static path => path.Split('/')[1], """
        # What each file of a feature is for

        The windows of the features and what the game knows of them. Search this page for what a player sees, such as "koi" or "bells"; what the
        server decides stands in the rules that the [map](map.md) names, and what no single feature owns in [files](files.md). A path lies below
        `src`. `dotnet run --project tools/ContentBuilder -- pages .` writes this page from the summaries of the classes.

        """);

    private static string Write(string root, Func<Source, bool> isMeant, Func<string, string> chapterOf, string opening)
    {
        var page = new StringBuilder(opening);
        var tools = new Sources(root, "tools").Files.Select(static file => file with { Path = "tools/" + file.Path });
        foreach (var chapter in new Sources(root, "src").Files.Concat(tools).Where(isMeant).GroupBy(file => chapterOf(file.Path)))
        {
            var rows = chapter.Select(static file => (file.Path, About: Summary.Match(file.Text).Groups["about"].Value)).Where(static row => row.About != "");
            page.Append($"\n## {chapter.Key}\n\n| | |\n|---|---|\n");
            page.AppendJoin("", rows.Select(static row => $"| {row.Path} | {Comments.Plain(row.About)} |\n"));
        }

        return page.ToString();
    }

    private static bool IsShared(Source file) => IsAlive(file) && !IsFeatures(file) && !file.Class.EndsWith("Rules", StringComparison.Ordinal);

    private static bool IsFeatures(Source file) =>
        IsAlive(file) && file.Path.Split('/') is ["GameLogic", var folder, _, ..] && !s_sharedByFeatures.Contains(folder);

    private static bool IsAlive(Source file) => !file.Path.Split('/').Intersect(s_leftOut).Any();

    [GeneratedRegex(@"^/// <summary>(?<about>.*?)</summary>", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Summary { get; }
}
