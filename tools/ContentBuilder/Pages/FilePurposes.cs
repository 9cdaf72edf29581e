/*
 * Builds two pages with a line about each source file, one for features and one for the rest. Both
 * public methods hand Write a filter, a rule for chapters and an opening. IsShared is the opposite
 * of IsFeatures among the files that aren't left out, so no file is meant for both pages. About
 * picks the summary to show; files without one, or with one that says too little, get no row.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>Writes the pages that tell what each file is for, from the summary of its class.</summary>
public static partial class FilePurposes
{
    /// <summary>
    /// Compared with whole steps of a path, at any depth: a folder "Dormant" below "GameLogic" is
    /// left out as well, a file "DormantShop.cs" isn't.
    /// </summary>
    private static readonly string[] s_leftOut = ["Dormant", "GameProto", "Generators"];

    /// <summary>Folders of the game and of the server.</summary>
    private static readonly string[] s_sharedByFeatures =
    [
        "BattleFlow", "BattleHud", "Battles", "Config", "Connections", "Features", "Frame", "Presentation", "Relay", "Rules", "Saving", "Session", "UI",
        "Web", "World",
    ];

    /// <summary>Of what no single feature owns.</summary>
    public static string WriteShared(string root) => Write(root, IsShared, static path => path.Split('/')[0], """
        # What each file is for

        Battles, screens, server, engine and tools: whatever no single feature owns. Search this page for what happens, such as "wave" or "camera";
        for a feature, [its own files](feature-files.md). A path lies below `src`, but for those in `tools`. `dotnet run --project
        tools/ContentBuilder -- pages .` writes this page from the summaries of the classes, so whoever can't find a file here mends its summary.

        """);

    /// <summary>Of the features, in the game and on the server.</summary>
    public static string WriteFeatures(string root) => Write(root, IsFeatures, static path => path.Split('/')[1], """
        # What each file of a feature is for

        What the server decides, and what the game knows and shows. Search this page for a player's word, such as "koi" or "bells"; what no single
        feature owns stands in [files](files.md). Left out is what does nothing else than to open a feature's windows (`Controller`), to talk with
        the server (`NetMgr`) or to lead to it (`Btn`). A path lies below `src`. `dotnet run --project tools/ContentBuilder -- pages .`
        writes this page from the summaries of the classes.

        """);

    private static string Write(string root, Func<Source, bool> isMeant, Func<string, string> chapterOf, string opening)
    {
        var page = new StringBuilder(opening);
        // Sources gives paths relative to its folder. With the prefix, these files share the
        // chapter "tools" and can't be mistaken for some below src. Class and Words are copied as
        // they are, which is right as the file's name stays the same.
        var tools = new Sources(root, "tools").Files.Select(static file => file with { Path = "tools/" + file.Path });
        // Chapters come in the order in which their first file is met. On the page of features,
        // "GameLogic/Lottery" and "PracticeServer/Lottery" fall into one chapter, "Lottery".
        foreach (var chapter in new Sources(root, "src").Files.Concat(tools).Where(isMeant).GroupBy(file => chapterOf(file.Path)))
        {
            page.Append($"\n## {chapter.Key}\n\n| | |\n|---|---|\n");
            // False sorts before true, so the server's files stand above the game's. The sort is
            // stable and keeps the order of paths within both.
            var rows = chapter.OrderBy(static file => file.Path.StartsWith("GameLogic", StringComparison.Ordinal))
                .Select(static file => (file.Path, About: About(file))).Where(static row => row.About != "" && !GoesWithoutSaying.IsMatch(row.About));
            page.AppendJoin("", rows.Select(static row => $"| {row.Path} | {row.About} |\n"));
        }

        return page.ToString();
    }

    /// <summary>A file may begin with small things that the class it is named after works with.</summary>
    private static string About(Source file)
    {
        var summaries = Summary.Matches(file.Text);
        // The line behind the summary must declare a type with the file's name up to its first
        // dot; otherwise the first summary of the file has to do. With no summary at all the text
        // is empty, and Write drops the row.
        var own = summaries.FirstOrDefault(summary => Regex.IsMatch(summary.Groups["type"].Value, $@"(class|struct|record|interface|enum) {file.Class}\b"))
            ?? summaries.FirstOrDefault();
        return Comments.Plain(own?.Groups["about"].Value ?? "");
    }

    private static bool IsShared(Source file) => IsAlive(file) && !IsFeatures(file);

    /// <summary>
    /// Takes at least three steps: "GameLogic/Lottery/Wheel.cs" belongs to a feature,
    /// "GameLogic/Main.cs" is shared. WriteFeatures relies on this when it takes the second step as
    /// the chapter.
    /// </summary>
    private static bool IsFeatures(Source file) =>
        IsAlive(file) && file.Path.Split('/') is ["GameLogic" or "PracticeServer", var folder, _, ..] && !s_sharedByFeatures.Contains(folder);

    private static bool IsAlive(Source file) => !file.Path.Split('/').Intersect(s_leftOut).Any();

    /// <summary>
    /// Summaries must start at the beginning of a line, so those of indented members don't count.
    /// Further comment lines and attributes are skipped to reach the line with the type.
    /// </summary>
    [GeneratedRegex(@"^/// <summary>(?<about>.*?)</summary>[^\n]*\n(?:(?:///|\[)[^\n]*\n)*(?<type>[^\n]*)", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Summary { get; }

    /// <summary>
    /// Matches only a single sentence: "Opens the shop." is dropped, but "Opens the shop. Remembers
    /// its tab." stays, as the second sentence tells something.
    /// </summary>
    [GeneratedRegex(@"^(Opens the |Talks with the server|The way (from home )?to |(One|A row) of `\w+`)[^.]*\.$")]
    private static partial Regex GoesWithoutSaying { get; }
}
