namespace ContentBuilder;

/// <summary>Chinese texts that another language has no row for would show up between its own.</summary>
internal static class MissingTranslations
{
    /// <summary>Each language is called by its own name.</summary>
    private const string c_languages = "LanguageConfig.csv";

    /// <param name="rows">After the translation.</param>
    public static void Check(Build build, string language, IEnumerable<TableRow> rows)
    {
        foreach (var row in rows.Where(static row => !row.File.EndsWith(c_languages, StringComparison.Ordinal)))
        {
            if (row.Cells.Values.FirstOrDefault(IsChinese) is { } text)
            {
                build.Report(row.File, row.Line, $"\"{text}\" has no text in the language \"{language}\"");
            }
        }
    }

    private static bool IsChinese(string text) => text.Any(c => c is >= '\u3400' and <= '\u9fff');
}
