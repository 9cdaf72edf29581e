/*
 * Collects query parameters through chained AddParam calls and joins them to the base URL whenever
 * UrlFullPath is read.
 */
namespace Q9Game;

/// <summary>Builds a URL with query parameters.</summary>
public sealed class HttpRequestUrl(string url)
{
    private readonly List<string> m_params = [];

    public string UrlFullPath => m_params.Count == 0 ? url : $"{url}?{string.Join('&', m_params)}";

    public HttpRequestUrl AddParam(string name, string val)
    {
        // Escaping keeps separators inside a value from splitting it: "a&b" becomes "a%26b".
        m_params.Add($"{Uri.EscapeDataString(name)}={Uri.EscapeDataString(val)}");
        return this;
    }
}
