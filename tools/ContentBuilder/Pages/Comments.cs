using System.Text.RegularExpressions;

namespace ContentBuilder;

internal static partial class Comments
{
    /// <summary>What a comment says, in one line and without its marks.</summary>
    public static string Plain(string comment)
    {
        var words = Marks.Replace(comment, static mark => mark.Groups["name"] is { Success: true } name ? $"`{name}`" : "").Replace("///", "");
        return string.Join(' ', words.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)).Replace("|", "\\|");
    }

    [GeneratedRegex("""<[^>]*?(?:(?:cref|name)="(?:\w+\.)*(?<name>\w+)[^"]*")?/?>""")]
    private static partial Regex Marks { get; }
}
