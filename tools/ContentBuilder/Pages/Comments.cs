using System.Text.RegularExpressions;

namespace ContentBuilder;

internal static partial class Comments
{
    /// <summary>Returns the text of a documentation comment in one line, without its XML tags.</summary>
    public static string ToPlainText(string comment)
    {
        var words = Marks.Replace(comment, static mark => mark.Groups["name"] is { Success: true } name ? $"`{name}`" : "").Replace("///", "");
        return string.Join(' ', words.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)).Replace("|", "\\|");
    }

    [GeneratedRegex("""<[^>]*?(?:(?:cref|name)="(?:\w+\.)*(?<name>\w+)[^"]*")?/?>""")]
    private static partial Regex Marks { get; }
}
