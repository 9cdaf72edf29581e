namespace ContentBuilder;

/// <summary>Chinese texts that another language has no row for would show up between its own.</summary>
internal static class MissingTranslations
{
    /// <param name="rows">After the translation.</param>
    public static void Check(Build build, string language, List<TableRow> originals, List<TableRow> rows)
    {
        foreach (var (original, row) in originals.Zip(rows))
        {
            if (ReferenceEquals(original, row) && row.Cells.Values.FirstOrDefault(IsChinese) is { } text)
            {
                build.Report(row.File, row.Line, $"\"{text}\" has no text in the language \"{language}\"");
            }
        }
    }

    private static bool IsChinese(string text) => text.Any(c => c is >= '\u3400' and <= '\u9fff');
}
