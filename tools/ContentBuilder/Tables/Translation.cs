/*
 * Lays translated cells over a copy of the original rows, so that the result keeps their number
 * and order. Apply groups the translated rows by the non-text columns they fill, then by the
 * values in those columns, and Translate merges each with the original row it belongs to.
 */
using System.Reflection;

namespace ContentBuilder;

/// <summary>Replaces the texts in the rows of a table by those of one language.</summary>
internal static class Translation
{
    /// <summary>Matches rows by their columns that aren't texts. Rows that are alike in those get their translations in order.</summary>
    public static List<TableRow> Apply(Build build, List<TableRow> rows, List<TableRow> translated, Type record)
    {
        var result = rows.ToList();
        // Empty cells aren't in Cells, so rows of one file may be identified by different columns,
        // and each such set needs its own index. Sorting makes the set independent of the column
        // order.
        foreach (var alike in translated.GroupBy(t => string.Join(',', t.Cells.Keys.Where(c => !IsText(record, c)).Order())))
        {
            // Without any such column there are no keys. All rows then have the key "" and are
            // matched purely by their order.
            var keys = alike.Key.Split(',', StringSplitOptions.RemoveEmptyEntries);
            var index = Enumerable.Range(0, rows.Count).ToLookup(i => GetKey(rows[i], keys));
            foreach (var texts in alike.GroupBy(t => GetKey(t, keys)).Select(g => g.ToArray()))
            {
                var meant = index[GetKey(texts[0], keys)].ToArray();
                foreach (var extra in texts.Skip(meant.Length))
                {
                    var name = string.Join(',', keys.Select(k => $" {k} {extra.Cells[k]}"));
                    build.Report(extra.File, extra.Line, $"there is no {(meant.Length > 0 ? "further " : "")}row{name} to translate");
                }

                // When there are fewer translations than rows, the last one serves the rest: two
                // for three rows are used as 0, 1, 1. Starting from result[i] keeps the texts that
                // an earlier group has set in the same row.
                foreach (var (turn, i) in meant.Index())
                    result[i] = Translate(build, rows[i], result[i], texts[Math.Min(turn, texts.Length - 1)]);
            }
        }

        return result;
    }

    private static TableRow Translate(Build build, TableRow original, TableRow row, TableRow texts)
    {
        TextArguments.CompareCounts(build, original, texts);
        var cells = new Dictionary<string, string>(row.Cells);
        foreach (var (column, text) in texts.Cells)
            cells[column] = text;

        // File and Line come from the translation, so later reports point to the translated file.
        return texts with { Cells = cells };
    }

    private static string GetKey(TableRow row, string[] keys) => string.Join('\n', keys.Select(k => row.Cells.GetValueOrDefault(k, "")));

    private static bool IsText(Type record, string column)
    {
        var type = record;
        // Numbers of array entries are skipped: "Desc.2" leads to Desc, whose element type
        // decides. An unknown column gives null and so counts as a key.
        foreach (var name in column.Split('.').Where(n => !char.IsAsciiDigit(n[0])))
        {
            type = type?.GetField(name, BindingFlags.Public | BindingFlags.Instance)?.FieldType;
            type = type?.GetElementType() ?? type;
        }

        return type == typeof(string);
    }
}
