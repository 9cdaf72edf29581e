using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Selects one language of a text that is written as "中文|English".</summary>
public static class BilingualText
{
    public static string Select(string both, bool isChinese)
    {
        if (both.Split('|', 2) is not [var chinese, var english])
            return both;

        return isChinese ? chinese : english;
    }

    /// <summary>The text in the language that the request's headers ask for.</summary>
    public static string Localize(this HttpRequest request, string both) => Select(both, request.IsChinese() == true);

    /// <summary>Whether the request's headers ask for Chinese; null when they name no language.</summary>
    public static bool? IsChinese(this HttpRequest request) =>
        request.Headers.AcceptLanguage is [{ } language, ..] ? language.StartsWith("zh", StringComparison.OrdinalIgnoreCase) : null;
}
