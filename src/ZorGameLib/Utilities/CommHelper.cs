namespace ZorGame;

/// <summary>Converts resource paths.</summary>
public static class CommHelper
{
    private const string c_root = "Resources/";

    /// <summary>
    /// Converts the path of a file to that of a resource: below the folder "Resources", with "/" and without extension. A path without that folder
    /// only gets its slashes.
    /// </summary>
    public static string FormatResourcePath(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return "";

        var path = name.Replace('\\', '/');
        var root = path.IndexOf(c_root, StringComparison.Ordinal);
        if (root < 0)
            return path;

        path = path[(root + c_root.Length)..];
        return path.LastIndexOf('.') is var end and >= 0 ? path[..end] : path;
    }
}
