/*
 * Guesses from the data which columns name sprites or files, and reports the exceptions. The names
 * in the cells are grouped by table and column, then each group is compared once with the drawings
 * and once with the written files. The atlas list must already be in the output folder, and the
 * files must have been written, before this runs.
 */
namespace ContentBuilder;

/// <summary>Reports missing sprites and files in columns where most rows name an existing one.</summary>
internal static class MissingSprites
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var atlases = File.ReadLines(Path.Combine(build.Output, Q9Game.UISpriteHelper.AtlasList + ".txt"));
        var drawings = atlases.Select(static line => line.Split('\t')[0]).ToHashSet();
        var files = build.Written.Select(static file => Path.ChangeExtension(file, null)).ToHashSet();
        foreach (var column in tables.SelectMany(static t => t.Rows.SelectMany(row => CellsOf(t.Name, row))).ToLookup(static cell => cell.Column))
        {
            CheckColumn(build, [.. column], drawings, "drawing");
            CheckColumn(build, [.. column], files, "file");
        }
    }

    /// <summary>
    /// A cell such as "a;b" counts as two names, and empty parts are dropped.
    /// </summary>
    private static IEnumerable<(string Column, TableRow Row, string Name)> CellsOf(string table, TableRow row) =>
        from cell in row.Cells
        from name in cell.Value.Split(';', StringSplitOptions.RemoveEmptyEntries)
        select ($"{table}.{cell.Key}", row, name);

    private static void CheckColumn(Build build, (string Column, TableRow Row, string Name)[] cells, HashSet<string> known, string what)
    {
        var unknown = Array.FindAll(cells, cell => !known.Contains(cell.Name));
        // At least half unknown means that the column holds something else: of 10 names, 4 unknown
        // ones are reported, but 5 are not.
        if (unknown.Length * 2 >= cells.Length)
            return;

        foreach (var (_, row, name) in unknown)
            build.Report(row.File, row.Line, $"there is no {what} {name}");
    }
}
