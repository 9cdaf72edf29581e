using nietras.SeparatedValues;

namespace ContentBuilder;

/// <summary>
/// A table of content/tables: the rows of all files with its name, whatever their folder, so that each feature has its own rows.
/// The files are joined in the order of their first rows.
/// "GoodsConfig.en.csv" has the English texts of "GoodsConfig.csv".
/// </summary>
internal sealed class TableSource(string name)
{
    public string Name { get; } = name;

    public List<TableRow> Rows { get; } = [];

    /// <summary>Rows with translated texts, by language code.</summary>
    public SortedDictionary<string, List<TableRow>> Translations { get; } = [];

    /// <summary>The columns of all files, even of those without rows.</summary>
    public List<(string File, string Name)> Columns { get; } = [];

    public static IReadOnlyList<TableSource> ReadAll(Build build)
    {
        var tables = new SortedDictionary<string, TableSource>(StringComparer.Ordinal);
        foreach (var file in build.Find("content/tables", "*.csv").OrderBy(ReadFirstRow, StringComparer.Ordinal))
        {
            var names = Path.GetFileNameWithoutExtension(file).Split('.', 2);
            if (!tables.TryGetValue(names[0], out var table))
                tables[names[0]] = table = new TableSource(names[0]);

            table.Add(names.Length > 1 ? names[1] : "", ReadRows(build, file, table.Columns));
        }

        return [.. tables.Values];
    }

    /// <summary>The text by which the files are ordered. By their paths, renaming a folder would change which skills a battle offers.</summary>
    private static string ReadFirstRow(string file) => File.ReadLines(file).ElementAtOrDefault(1) ?? "";

    private void Add(string language, IEnumerable<TableRow> rows)
    {
        if (language.Length > 0)
            Translations.TryAdd(language, []);

        (language.Length > 0 ? Translations[language] : Rows).AddRange(rows);
    }

    public static List<TableRow> ReadRows(Build build, string file, List<(string File, string Name)>? head = null)
    {
        var rows = new List<TableRow>();
        try
        {
            using var reader = Sep.New(',').Reader(o => o with { Unescape = true }).FromFile(file);
            var columns = reader.Header.ColNames;
            head?.AddRange(columns.Where(c => !c.StartsWith('#')).Select(c => (file, c)));
            foreach (var row in reader)
            {
                var cells = new Dictionary<string, string>();
                for (var i = 0; i < columns.Count; i++)
                {
                    if (row[i].Span.Length > 0 && !columns[i].StartsWith('#'))
                        cells[columns[i]] = row[i].ToString();
                }

                rows.AddRange(ShareRow(new TableRow(file, row.LineNumberFrom, cells), columns[0]));
            }
        }
        catch (Exception e) when (e is InvalidDataException or ArgumentException or FormatException)
        {
            build.Report(file, rows.Count > 0 ? rows[^1].Line + 1 : 1, e.Message.ReplaceLineEndings(" "));
        }

        return rows;
    }

    /// <summary>A row for each id in the first cell: "501&amp;18501" gives both levels the same wave.</summary>
    private static IEnumerable<TableRow> ShareRow(TableRow row, string column)
    {
        var ids = row.Cells.GetValueOrDefault(column)?.Split('&') ?? [];
        return ids.Length > 1 && Array.TrueForAll(ids, static id => uint.TryParse(id, out _))
            ? ids.Select(id => row with { Cells = new Dictionary<string, string>(row.Cells) { [column] = id } })
            : [row];
    }
}
