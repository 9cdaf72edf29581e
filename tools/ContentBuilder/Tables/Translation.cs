using System.Reflection;

namespace ContentBuilder;

/// <summary>Puts the texts of one language into the rows of a table.</summary>
internal static class Translation
{
    /// <summary>The columns that are no texts say which row is meant.</summary>
    public static List<TableRow> Apply(Build build, List<TableRow> rows, List<TableRow> translated, Type record)
    {
        var byKey = new Dictionary<string, ILookup<string, int>>();
        var result = rows.ToList();
        foreach (var texts in translated)
        {
            var keys = texts.Cells.Keys.Where(c => !IsText(record, c)).Order().ToArray();
            var columns = string.Join(',', keys);
            if (!byKey.TryGetValue(columns, out var index))
            {
                byKey[columns] = index = Enumerable.Range(0, rows.Count).ToLookup(i => KeyOf(rows[i], keys));
            }

            var meant = index[KeyOf(texts, keys)];
            if (!meant.Any())
            {
                build.Report(texts.File, texts.Line, $"there is no row {string.Join(", ", keys.Select(k => $"{k} {texts.Cells[k]}"))} to translate");
            }

            foreach (var i in meant)
            {
                TextArguments.Compare(build, rows[i], texts);
                var cells = new Dictionary<string, string>(result[i].Cells);
                foreach (var (column, text) in texts.Cells)
                {
                    cells[column] = text;
                }

                result[i] = texts with { Cells = cells };
            }
        }

        return result;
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
