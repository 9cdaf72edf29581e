namespace ContentBuilder;

/// <summary>Reports Chinese texts that aren't translated to another language.</summary>
internal static class MissingTranslations
{
    /// <summary>The names of the languages, which stay untranslated.</summary>
    private const string c_languages = "LanguageConfig.csv";

    /// <param name="rows">After the translation.</param>
    public static void Check(Build build, string language, IEnumerable<TableRow> rows)
    {
        foreach (var row in rows.Where(static row => !row.File.EndsWith(c_languages, StringComparison.Ordinal)))
        {
            if (row.Cells.Values.FirstOrDefault(IsChinese) is { } text)
                build.Report(row.File, row.Line, $"\"{text}\" has no text in the language \"{language}\"");
        }
    }

    private static bool IsChinese(string text) => text.Any(c => c is >= '\u3400' and <= '\u9fff');
}
