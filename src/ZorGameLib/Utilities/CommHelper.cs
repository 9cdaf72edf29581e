namespace ZorGame;

/// <summary>Converts resource paths.</summary>
public static class CommHelper
{
    private const string c_root = "Resources/";

    /// <summary>Converts a path to a resource path: relative to the resources' root, with "/" and without extension.</summary>
    public static string FormatResourcePath(string? name)
    {
        if (string.IsNullOrEmpty(name)) return "";
        var path = name.Replace('\\', '/');
        var root = path.IndexOf(c_root, StringComparison.Ordinal);
        if (root < 0) return path;
        path = path[(root + c_root.Length)..];
        return path.LastIndexOf('.') is var end and >= 0 ? path[..end] : path;
    }
}
