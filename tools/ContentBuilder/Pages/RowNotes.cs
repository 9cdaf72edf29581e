/*
 * Collects the notes of all files that make up one table into a single section. The result is
 * empty when there are none, so TableColumns can append it unchecked.
 */
using nietras.SeparatedValues;

namespace ContentBuilder;

/// <summary>Lists the notes on single rows of a table, which stand in its column "#".</summary>
internal static class RowNotes
{
    private const string c_column = "#";

    public static string Write(IEnumerable<Source> files)
    {
        var rows = files.SelectMany(Read).ToArray();
        return rows.Length == 0 ? "" : $"\n| row | |\n|---|---|\n{string.Concat(rows)}";
    }

    private static List<string> Read(Source file)
    {
        var rows = new List<string>();
        // Unescape takes the quotes off a cell, which a note with a comma needs.
        using var reader = Sep.New(',').Reader(static o => o with { Unescape = true }).FromText(file.Text);
        // Asking a row for a column that the header lacks would throw.
        if (!reader.Header.ColNames.Contains(c_column))
            return rows;

        foreach (var row in reader)
        {
            var note = row[c_column].ToString();
            if (note != "")
                rows.Add($"| `{file.Path}` `{row[0]}` | {note} |\n");
        }

        return rows;
    }
}
