using System.Text;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>
/// Writes docs/map.md, which lists the files of each feature. The summary of a rules class begins with the feature's name and its folders
/// in the game; messages, tables, tests and tours are found by the names that these files use.
/// </summary>
public sealed partial class FeatureMap
{
    /// <summary>Largest number of features that can share a name. If more of them use it, it says nothing about any of them, and is ignored.</summary>
    private const int c_mostOwners = 3;

    /// <summary>Largest number of folders that can have a table of the same kind. A kind with tables in more folders is shared by many features.</summary>
    private const int c_mostFolders = 2;

    private readonly string m_root;
    private readonly Sources m_game, m_battles, m_messages, m_tests, m_tours;
    private readonly ILookup<string, string> m_tables;
    private readonly Feature[] m_features;
    private readonly ILookup<string, Feature> m_owners, m_ownersOfClasses;

    private FeatureMap(string root)
    {
        m_root = root;
        m_game = new Sources(root, "src/GameLogic");
        m_battles = new Sources(root, "src/BattleCore/Levels/Modes");
        m_messages = new Sources(root, "src/GameProto");
        m_tests = new Sources(root, "tests", "*Tests.cs", skipsQuotes: true);
        m_tours = new Sources(root, "tests/Smoke/Tours", "*.tour");
        m_tables = new Sources(root, "content/tables", "*.csv").Files.Where(static table => table.Path.Contains('/') && !table.Name.Contains('.'))
            .ToLookup(static table => table.Class, static table => table.Path[..table.Path.LastIndexOf('/')]);
        m_features = [.. new Sources(root, "src/PracticeServer").Files.SelectMany(ReadFeature).OrderBy(static feature => feature.Word, StringComparer.Ordinal)];
        m_owners = IndexByName(static feature => feature.Words);
        m_ownersOfClasses = IndexByName(static feature => feature.Classes);
    }

    public static string Write(string root) => new FeatureMap(root).Write();

    private string Write()
    {
        var page = new StringBuilder("""
            # Where everything is

            A row for each feature: what the player calls it, and where it is.
            The rules say what happens, and the costs that aren't in a table. Classes that they use are in the same folder: `Social/RedPacket`.
            `dotnet run --project tools/ContentBuilder -- pages .` writes this page, and what the columns of all tables mean into `artifacts/tables.md`.

            | | below |
            |---|---|
            | Game | `src/GameLogic` |
            | Rules | `src/PracticeServer` |
            | Battles | `src/BattleCore/Levels/Modes`: what happens in a fight |
            | Messages | `src/GameProto` |
            | Tables | `content/tables`: a folder and its tables |
            | Tests | `tests`: the file that names most of its classes, or messages |
            | Tour | `tests/Smoke/Tours` |

            | Feature | Game | Rules | Battles | Messages | Tables | Tests | Tour |
            |---|---|---|---|---|---|---|---|

            """);
        foreach (var feature in m_features)
        {
            string[] cells =
            [
                feature.Word, List(feature.Folders), feature.Rules.Name, List(FindBattles(feature)), List(FindMessages(feature)),
                string.Join("; ", FindTables(feature)), FindMostRelatedFile(feature, m_tests), FindMostRelatedFile(feature, m_tours),
            ];
            page.Append("| ").AppendJoin(" | ", cells).Append(" |\n");
        }

        page.Append("""

            These windows have no rules of their own.

            | Game | Windows |
            |---|---|

            """);
        var named = m_features.SelectMany(static feature => feature.Game).ToHashSet();
        foreach (var folder in m_game.Files.Where(file => !named.Contains(file) && IsWindow(file)).GroupBy(static file => Path.GetDirectoryName(file.Path)))
            page.Append($"| {folder.Key} | {List(folder.Select(static file => file.Class).Distinct())} |\n");

        return page.ToString();
    }

    private ILookup<string, Feature> IndexByName(Func<Feature, IEnumerable<string>> names) =>
        m_features.SelectMany(feature => names(feature).Select(name => (name, feature))).ToLookup(static use => use.name, static use => use.feature);

    private IEnumerable<Feature> ReadFeature(Source rules)
    {
        if (rules.Name.Contains('.') || !Rules.IsMatch(rules.Text))
            yield break;

        if (Summary.Match(rules.Text) is not { Success: true } summary)
        {
            const string wanted = "begin the summary with the player's word and the game's folder: \"Pets (Companions/Pets). …\"";
            throw new FormatException($"src/PracticeServer/{rules.Path}: {wanted}");
        }

        var folders = summary.Groups["folders"].Value.Split(", ");
        foreach (var folder in folders.Where(folder => !Directory.Exists(Path.Combine(m_root, "src/GameLogic", folder))))
            throw new FormatException($"src/PracticeServer/{rules.Path}: src/GameLogic has no folder {folder}");

        if (!folders.Select(SubsystemOf).Contains(rules.Path.Split('/')[0]))
            throw new FormatException($"src/PracticeServer/{rules.Path}: its folder is called as in the game, {SubsystemOf(folders[0])}");

        yield return new Feature(summary.Groups["word"].Value, folders, rules, [.. folders.SelectMany(m_game.Below)]);
    }

    /// <summary>Only the game keeps the subsystems that serve all others in a folder of their own.</summary>
    private static string SubsystemOf(string folder) => folder.Split('/') switch { ["Shared", var subsystem, ..] => subsystem, var steps => steps[0] };

    /// <summary>The modes of battle that the feature's rules name, by their class or by the type of their levels.</summary>
    private IEnumerable<string> FindBattles(Feature feature) => m_battles.Files
        .Where(mode => feature.Rules.Words.Contains(mode.Class) || feature.Rules.Words.Contains(LevelType.Match(mode.Text).Groups[1].Value))
        .Select(static mode => mode.Class).Distinct();

    private IEnumerable<string> FindMessages(Feature feature)
    {
        var named = MessagesOf(feature).ToHashSet();
        return m_messages.Files.Where(file => Declared.Matches(file.Text).Any(type => named.Contains(type.Groups[1].Value))).Select(static file => file.Name);
    }

    private IEnumerable<string> MessagesOf(Feature feature) =>
        feature.Rules.Words.Where(word => word.StartsWith("CS", StringComparison.Ordinal) && IsOwn(word));

    /// <summary>The feature's tables, grouped by folder. One whose rows lie in two folders stands in both.</summary>
    private IEnumerable<string> FindTables(Feature feature) =>
        feature.Words.Where(word => m_tables[word].Count() is > 0 and <= c_mostFolders && IsOwn(word)).Order(StringComparer.Ordinal)
            .SelectMany(table => m_tables[table].Select(folder => (folder, table))).GroupBy(static place => place.folder, static place => place.table)
            .Select(static folder => $"{folder.Key}: {string.Join(' ', folder)}");

    private bool IsOwn(string word) => m_owners[word].Count() <= c_mostOwners;

    /// <summary>
    /// Finds the file that names most of the feature's classes in relation to its size, preferably one called like the feature, or in a folder
    /// called like its subsystem. There, one that only names its messages will do.
    /// </summary>
    private string FindMostRelatedFile(Feature feature, Sources files)
    {
        var classes = feature.Classes.Where(name => m_ownersOfClasses[name].Count() <= c_mostOwners).ToArray();
        var messages = MessagesOf(feature).ToArray();
        var home = $"/{feature.Rules.Path.Split('/')[0]}/";
        return files.Files.Select(file => (file.Name, IsNear: feature.IsCalled(file.Name) || file.Name.Contains(home, StringComparison.Ordinal),
                Classes: Share(file, classes), Messages: Share(file, messages)))
            .Where(static file => file.Classes > 0 || (file.IsNear && file.Messages > 0))
            .OrderByDescending(static file => file.IsNear).ThenByDescending(static file => file.Classes).ThenByDescending(static file => file.Messages)
            .Select(static file => file.Name).FirstOrDefault("");

        static float Share(Source file, string[] names) => MathF.Pow(names.Count(file.Words.Contains), 2) / file.Words.Count;
    }

    private bool IsWindow(Source file) => File.Exists(Path.Combine(m_root, "src/GameLogic", file.Name + ".xml")) && Window.IsMatch(file.Text);

    private static string List(IEnumerable<string> names) => string.Join(", ", names);

    [GeneratedRegex(@"<summary>\s*(?:///\s*)?(?<word>[^.(<]+) \((?<folders>[A-Z][\w/, ]*)\)\.")]
    private static partial Regex Summary { get; }

    [GeneratedRegex(@"^public sealed (?:partial )?class \w+Rules\b", RegexOptions.Multiline)]
    private static partial Regex Rules { get; }

    [GeneratedRegex(@"class \w+(\([^)]*\))? : \w*(?:Window|UI)\b")]
    private static partial Regex Window { get; }

    [GeneratedRegex(@"\bm_levelLogicType = LevelLogicType\.(\w+)")]
    private static partial Regex LevelType { get; }

    [GeneratedRegex(@"\bclass (\w+)")]
    private static partial Regex Declared { get; }

    private sealed record Feature(string Word, string[] Folders, Source Rules, Source[] Game)
    {
        /// <summary>Classes whose main file belongs to the feature, so not those of which it only has a part, such as "Class.Part.cs".</summary>
        public HashSet<string> Classes { get; } = [.. Game.Where(static file => !file.Name.Contains('.')).Select(static file => file.Class), Rules.Class];

        public HashSet<string> Words { get; } = [.. Game.Append(Rules).SelectMany(static file => file.Words)];

        /// <summary>Whether a tour bears the feature's name, or that of one of its folders: "luck-wheel" in "Lottery/LuckWheel".</summary>
        public bool IsCalled(string tour) => Folders.SelectMany(static folder => folder.Split('/')).Append(Word.Replace(" ", ""))
            .Contains(tour.Replace("-", ""), StringComparer.OrdinalIgnoreCase);
    }
}
