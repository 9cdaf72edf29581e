using System.Reflection;

namespace ContentBuilder;

/// <summary>Puts the texts of one language into the rows of a table.</summary>
internal static class Translation
{
    /// <summary>The columns that are no texts say which row is meant. Rows that share those take their translations in turn.</summary>
    public static List<TableRow> Apply(Build build, List<TableRow> rows, List<TableRow> translated, Type record)
    {
        var result = rows.ToList();
        foreach (var alike in translated.GroupBy(t => string.Join(',', t.Cells.Keys.Where(c => !IsText(record, c)).Order())))
        {
            var keys = alike.Key.Split(',', StringSplitOptions.RemoveEmptyEntries);
            var index = Enumerable.Range(0, rows.Count).ToLookup(i => KeyOf(rows[i], keys));
            foreach (var texts in alike.GroupBy(t => KeyOf(t, keys)).Select(g => g.ToArray()))
            {
                var meant = index[KeyOf(texts[0], keys)].ToArray();
                foreach (var extra in texts.Skip(meant.Length))
                {
                    var name = string.Join(',', keys.Select(k => $" {k} {extra.Cells[k]}"));
                    build.Report(extra.File, extra.Line, $"there is no {(meant.Length > 0 ? "further " : "")}row{name} to translate");
                }

                foreach (var (turn, i) in meant.Index())
                {
                    result[i] = Translate(build, rows[i], result[i], texts[Math.Min(turn, texts.Length - 1)]);
                }
            }
        }

        return result;
    }

    private static TableRow Translate(Build build, TableRow original, TableRow row, TableRow texts)
    {
        TextArguments.Compare(build, original, texts);
        var cells = new Dictionary<string, string>(row.Cells);
        foreach (var (column, text) in texts.Cells)
        {
            cells[column] = text;
        }

        return texts with { Cells = cells };
    }

    private static string KeyOf(TableRow row, string[] keys) => string.Join('\n', keys.Select(k => row.Cells.GetValueOrDefault(k, "")));

    private static bool IsText(Type record, string column)
    {
        Type? type = record;
        foreach (var name in column.Split('.').Where(n => !char.IsAsciiDigit(n[0])))
        {
            type = type?.GetField(name, BindingFlags.Public | BindingFlags.Instance)?.FieldType;
            type = type?.GetElementType() ?? type;
        }

        return type == typeof(string);
    }
}
