using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Texts are written as "中文|English".</summary>
public static class Wording
{
    public static string Select(string both, bool isChinese)
    {
        if (both.Split('|', 2) is not [var chinese, var english]) return both;
        return isChinese ? chinese : english;
    }

    /// <summary>The half that the game or browser asks for.</summary>
    public static string Words(this HttpRequest request, string both) =>
        Select(both, request.Headers.AcceptLanguage.ToString().StartsWith("zh", StringComparison.OrdinalIgnoreCase));
}
