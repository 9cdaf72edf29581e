namespace ContentBuilder.Tests;

public sealed class MapTests
{
    private const string c_remedy = "dotnet run --project tools/ContentBuilder -- pages .";

    /// <summary>Folders of a feature's columns after its name; null for the tables, which are listed in another way.</summary>
    private static readonly string?[] s_below =
        ["src/GameLogic", "src/PracticeServer", "src/BattleCore/Levels/Modes", "src/GameProto", null, "tests", "tests/Smoke/Tours"];

    private static readonly string s_page = File.ReadAllText(Path.Combine(NamesInCodeTests.Root, Pages.Map)).ReplaceLineEndings("\n");

    /// <summary>The columns after the battles are found by similarity, and may be older than the code.</summary>
    [Fact]
    public void The_map_lists_every_feature_and_window_once_with_its_battles()
    {
        var rows = Rows(FeatureMap.Write(NamesInCodeTests.Root)).Select(Name).ToArray();
        Assert.True(rows.SequenceEqual(Rows(s_page).Select(Name)), c_remedy);

        static string Name(string[] row) => string.Join(" | ", row.Take(4));
    }

    [Fact]
    public void The_map_lists_only_existing_files()
    {
        var features = Rows(s_page).Where(static row => row.Length > s_below.Length && row[0] != "Feature");
        var paths = features.SelectMany(static row => s_below.SelectMany((folder, i) => row[i + 1].Split(", ").Select(name => (folder, name))))
            .Where(static path => path is { folder: not null, name: not "" }).Select(static path => $"{path.folder}/{path.name}");
        var lost = paths.Where(static path => !Exists(Path.Combine(NamesInCodeTests.Root, path)));
        Assert.True(!lost.Any(), $"{string.Join(", ", lost)}: {c_remedy}");
    }

    private static bool Exists(string path) => Directory.Exists(path) || File.Exists(path + ".cs") || File.Exists(path + ".tour");

    /// <summary>Returns the cells of all tables.</summary>
    private static IEnumerable<string[]> Rows(string page) => page.Split('\n').Where(static line => line.StartsWith("| ", StringComparison.Ordinal))
        .Select(static line => line[1..^1].Split('|', StringSplitOptions.TrimEntries));
}
