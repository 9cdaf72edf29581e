using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>The files of a folder, with the words in each.</summary>
/// <param name="skipsQuotes">Leaves out what stands in quotes: a file that only lists the name of a class doesn't use it.</param>
internal sealed partial class Sources(string root, string folder, string pattern = "*.cs", bool skipsQuotes = false)
{
    public IReadOnlyList<Source> Files { get; } =
    [
        .. Directory.EnumerateFiles(Path.Combine(root, folder), pattern, SearchOption.AllDirectories)
            .Select(file => (File: file, Path: Path.GetRelativePath(Path.Combine(root, folder), file).Replace('\\', '/')))
            .Where(static found => !found.Path.Split('/').Any(static step => step is "bin" or "obj"))
            .OrderBy(static found => found.Path, StringComparer.Ordinal)
            .Select(found => new Source(found.Path, skipsQuotes ? Quotes.Replace(File.ReadAllText(found.File), "") : File.ReadAllText(found.File))),
    ];

    public IEnumerable<Source> Below(string path) => Files.Where(file => file.Path.StartsWith(path + "/", StringComparison.Ordinal));

    [GeneratedRegex(@"\w+")]
    public static partial Regex Words { get; }

    [GeneratedRegex(@"""[^""\n]*""")]
    private static partial Regex Quotes { get; }
}

internal sealed record Source(string Path, string Text)
{
    /// <summary>Name of the class: that of the file up to its first dot.</summary>
    public string Class { get; } = System.IO.Path.GetFileName(Path).Split('.')[0];

    public string Name => Path[..Path.LastIndexOf('.')];

    public HashSet<string> Words { get; } = [.. Sources.Words.Matches(Text).Select(static word => word.Value)];
}
