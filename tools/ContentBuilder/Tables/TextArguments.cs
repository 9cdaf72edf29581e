/*
 * Works out how many values a text takes from the highest placeholder in it. AddCount puts that
 * number into the row before ConfigTables fills the record, and CompareCounts holds translations
 * against their original.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>Fills the column for the number of a text's arguments by counting its placeholders.</summary>
internal static partial class TextArguments
{
    private const string c_count = "ArgNum", c_text = "Content";

    /// <summary>Returns the row with its number of arguments. Rows of other tables stay as they are.</summary>
    public static TableRow AddCount(Build build, TableRow row, Type record)
    {
        if (record.GetField(c_count) is null || !row.Cells.TryGetValue(c_text, out var text))
            return row;

        var count = CountIn(text).ToString(CultureInfo.InvariantCulture);
        // A number written by hand is compared as text, and the counted one replaces it even when
        // they differ.
        if (row.Cells.TryGetValue(c_count, out var written) && written != count)
            build.Report(row.File, row.Line, $"the text takes {count} values, not {written}");

        return row with { Cells = new Dictionary<string, string>(row.Cells) { [c_count] = count } };
    }

    public static void CompareCounts(Build build, TableRow original, TableRow translated)
    {
        foreach (var (column, text) in translated.Cells)
        {
            var (count, wanted) = (CountIn(text), CountIn(original.Cells.GetValueOrDefault(column, "")));
            if (count != wanted)
                build.Report(translated.File, translated.Line, $"the text takes {count} values, the original {wanted}");
        }
    }

    /// <summary>
    /// The result is the highest index plus one, not the number of placeholders: "{0} of {2}" takes
    /// 3 values, "{0} {0}" takes 1, and a text without any takes 0.
    /// </summary>
    private static int CountIn(string text) =>
        Placeholder().Matches(text).Select(m => int.Parse(m.Groups[1].ValueSpan, CultureInfo.InvariantCulture) + 1).DefaultIfEmpty().Max();

    /// <summary>
    /// Whatever follows the index, such as the format in "{0:N2}", is matched but not counted.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)[^{}]*\}")]
    private static partial Regex Placeholder();
}
