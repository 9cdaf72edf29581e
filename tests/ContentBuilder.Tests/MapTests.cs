namespace ContentBuilder.Tests;

public sealed class MapTests
{
    /// <summary>Folders of the columns after the feature's name. The last three columns are only found by similarity.</summary>
    private static readonly string[] s_below = ["src/GameLogic", "src/PracticeServer", "src/GameProto"];

    private static readonly string s_page = File.ReadAllText(Path.Combine(NamesInCodeTests.Root, Pages.Map)).ReplaceLineEndings("\n");

    [Fact]
    public void The_map_lists_every_feature()
    {
        var missing = Rows(FeatureMap.Write(NamesInCodeTests.Root)).Select(static row => row[2]).Except(Rows(s_page).Select(static row => row[2]));
        Assert.True(!missing.Any(), $"{string.Join(", ", missing)}: dotnet run --project tools/ContentBuilder -- pages .");
    }

    [Fact]
    public void The_map_lists_only_existing_files()
    {
        var paths = Rows(s_page).SelectMany(static row => s_below.SelectMany((folder, i) => row[i + 1].Split(", ").Select(name => $"{folder}/{name}")));
        var lost = paths.Where(static path => !path.EndsWith('/') && !Exists(Path.Combine(NamesInCodeTests.Root, path)));
        Assert.True(!lost.Any(), $"{string.Join(", ", lost)}: dotnet run --project tools/ContentBuilder -- pages .");
    }

    private static bool Exists(string path) => Directory.Exists(path) || File.Exists(path + ".cs");

    /// <summary>Returns the cells of the table of features.</summary>
    private static IEnumerable<string[]> Rows(string page) =>
        page.Split('\n').Where(static line => line.StartsWith("| ", StringComparison.Ordinal))
            .Select(static line => line.Trim('|').Split('|', StringSplitOptions.TrimEntries))
            .Where(static cells => cells.Length == 7 && cells[0] != "Feature");
}
