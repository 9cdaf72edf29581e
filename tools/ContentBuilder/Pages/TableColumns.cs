/*
 * Joins four sources into one page: record classes found in the code by regular expressions, the
 * tables' headers, the links between tables, and the words of the code that may read a column.
 * Write indexes these by table or as a set, then goes through the tables that have a record class.
 * For each it lines up the possible meanings of the columns by priority, and Rows takes the first
 * that isn't empty and merges neighbours that mean the same. RowNotes adds the notes on rows.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>
/// Writes the page that explains the columns of the tables, from the comments in their record classes: the client's first, then
/// the battle's.
/// </summary>
public static partial class TableColumns
{
    /// <summary>
    /// A table in six folders has them listed; one in seven only says "7 folders".
    /// </summary>
    private const int c_mostFolders = 6;
    private const string c_unread = "nothing reads it";

    /// <summary>
    /// The order counts: lookups keep it, so where two classes share a name, the comment from the
    /// earlier folder wins.
    /// </summary>
    private static readonly string[] s_code = ["src/GameProto", "src/BattleCore", "src/GameBase"];
    private static readonly string[] s_readers = ["src/GameLogic", "src/BattleCore", "src/BattleProto", "src/PracticeServer", "src/Startup", "src/GameNative"];

    public static string Write(string root)
    {
        var sources = s_code.SelectMany(folder => new Sources(root, folder).Files);
        var records = sources.SelectMany(static file => Record.Matches(file.Text)).ToLookup(static record => record.Groups["name"].Value);
        // A line "Shop.ItemID,Item.ID" gives the table Shop the pair ItemID and "names a row of
        // `Item`". Lines of another form land under the empty key, which no table asks for.
        var links = File.ReadLines(Path.Combine(root, "content/links.csv")).Select(static line => Link.Match(line)).ToLookup(
            static link => link.Groups["table"].Value, static link => (link.Groups["column"].Value, $"names a row of `{link.Groups["to"].Value}`"));
        var readers = s_readers.SelectMany(folder => new Sources(root, folder).Files);
        // A column counts as read when its name occurs as a word anywhere in these files. Folders
        // called Records are skipped, as src/BattleCore is also searched for record classes, and a
        // declaration there would count as a use.
        var read = readers.Where(static file => file.Path.Split('/')[0] != "Records").SelectMany(static file => file.Words).ToHashSet();
        // Files of the same name in different folders are one table.
        var tables = new Sources(root, "content/tables", "*.csv").Files.Where(static table => !table.Name.Contains('.')).GroupBy(static table => table.Class);
        var page = new StringBuilder("""
            # Tables

            What stands in the columns of `content/tables`; [content](../docs/content.md) tells how a table is written. Where an enumeration is named, a cell
            may hold one of its names. This page is generated from the comments of the records in `src/GameProto` and `src/BattleCore`: if you find out what
            a column does, write it there. Notes on single rows come from the column `#` of their table.

            """);
        foreach (var table in tables.Where(table => records.Contains(table.Key)).OrderBy(static table => table.Key, StringComparer.Ordinal))
        {
            var folders = table.Select(static file => Path.GetDirectoryName(file.Path)).Distinct().ToArray();
            page.Append($"\n## {table.Key}\n\n");
            var about = FirstNonEmpty(records[table.Key].Select(static record => Comments.ToPlainText(record.Groups["about"].Value)));
            if (about != "")
                page.Append(about + "\n\n");

            page.Append($"In {(folders.Length > c_mostFolders ? $"{folders.Length} folders" : string.Join(", ", folders))}.\n\n| | | |\n|---|---|---|\n");
            // Only the first line of a file is searched, and the names from all files of the table
            // are united. The column "#" has no word characters and so doesn't appear.
            var header = table.SelectMany(static file => Sources.Words.Matches(file.Text.Split('\n')[0])).Select(static name => name.Value).ToHashSet();
            // Fields that are neither read nor in a header are left out. A field whose type is
            // itself a record also shows that record's fields as the format of its cell, such as
            // "as `ID:Count`".
            var columns = records[table.Key].SelectMany(record => Columns(record.Groups["body"].Value, records))
                .Where(column => read.Contains(column.Name) || header.Contains(column.Name)).ToArray();
            var unread = columns.Where(column => !read.Contains(column.Name)).Select(static column => (column.Name, c_unread));
            var usual = columns.Select(column => (column.Name, DefaultColumnMeanings.Find(table.Key, column.Name)));
            // Rows would write a line for whatever name it gets, so links of columns that aren't
            // shown must go.
            var linked = links[table.Key].Where(link => columns.Any(column => column.Name == link.Item1));

            // A column can be in several of these lists. Its first meaning that isn't empty is shown.
            page.AppendJoin("", Rows(table.Key, [.. columns, .. unread, .. linked, .. usual]));
            page.Append(RowNotes.Write(table));
        }

        return page.ToString();
    }

    /// <summary>Returns the first comment that isn't empty.</summary>
    private static string FirstNonEmpty(IEnumerable<string> comments) => comments.FirstOrDefault(static comment => comment != "", "");

    /// <summary>Writes a row for each run of columns with the same meaning. It ends with the table's name, so that a search shows it.</summary>
    private static IEnumerable<string> Rows(string table, (string Name, string Meaning)[] columns)
    {
        // Holds the run that is still open. Meanings x, x, y for A, B, C give a row for A and B
        // and one for C; equal meanings that aren't neighbours stay apart.
        var (names, last) = ("", "");
        foreach (var column in columns.GroupBy(static column => column.Name))
        {
            var meaning = FirstNonEmpty(column.Select(static same => same.Meaning));
            if (names != "" && meaning != last)
            {
                yield return $"| {names} | {last} | {table} |\n";
                names = "";
            }

            (names, last) = ($"{names} `{column.Key}`".TrimStart(), meaning);
        }

        // The loop writes a run only when the next one begins, so the last is still to be written.
        yield return $"| {names} | {last} | {table} |\n";
    }

    /// <summary>Reads the fields of a record with the comment above or behind them. For a nested record it adds the format of its cell.</summary>
    private static IEnumerable<(string Name, string Meaning)> Columns(string body, ILookup<string, Match> records) =>
        from line in Fields.Matches(body)
        let comment = Comments.ToPlainText(line.Groups["above"].Value + line.Groups["end"].Value.TrimStart(' ', '/', '}')).TrimEnd('.')
        let parts = records[line.Groups["type"].Value].Take(1).SelectMany(static inner => Fields.Matches(inner.Groups["body"].Value)).SelectMany(Names)
        let form = string.Join(':', parts)
        let meaning = form == "" ? comment : comment == "" ? $"as `{form}`" : $"{comment}; as `{form}`"
        from name in Names(line)
        select (name, meaning);

    /// <summary>
    /// One declaration may name several fields: "Min, Max" gives two names, which share its
    /// comment.
    /// </summary>
    private static string[] Names(Match line) => line.Groups["names"].Value.Split(',', StringSplitOptions.TrimEntries);

    /// <summary>
    /// White space in the pattern is ignored, so a space that counts is escaped. The body ends at
    /// the first brace that begins a line, or that ends one after a space, which lets a class on a
    /// single line match too.
    /// </summary>
    [GeneratedRegex("""
        (?<about>(?:^///.*\n)*) (?:^\[.*\]\n)*
        ^public\ (?:sealed\ )?partial\ class\ (?<name>\w+)[^{]*\{ (?<body>(?:.*?\n)*?.*?) (?:^\}|\ \}$)
        """, RegexOptions.Multiline | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Record { get; }

    /// <summary>
    /// Takes public fields without an initial value: "public int Min, Max;" matches, while
    /// properties and "public int Min = 1;" don't. The comment may stand above the field or behind
    /// it on the same line.
    /// </summary>
    [GeneratedRegex("""
        (?<above>(?:^\ *///.*\n)*) ^?[\ {]* (?:\[[^\]]*\]\ *)*
        public\ (?!const|static|override)(?<type>\w+)[<>\[\].?]*\ (?<names>\w+(?:,\ ?\w+)*); (?<end>(?:\ *//.*)?)
        """, RegexOptions.Multiline | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Fields { get; }

    [GeneratedRegex(@"^(?<table>\w+)\.(?<column>\w+),(?<to>\w+)\.")]
    private static partial Regex Link { get; }
}
