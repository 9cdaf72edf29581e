using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Offers clients the update that the content builder has written into a folder; none while the folder is missing.</summary>
public sealed class Updates(string folder)
{
    public const string Page = "/update", Root = "root.bytes";
    private const string c_older = "older.bytes";

    /// <summary>The update's resource list; null when there is no update.</summary>
    public string? RootFile => Find(Root);

    /// <param name="version">The client's version: that of the program, a dot, and that of its files.</param>
    public object Offer(string address, string? version)
    {
        var (latest, installed) = (VersionOf(Root), TrialVersion.ResourceVersionOf(version));

        // The folder holds only the changed files, so clients of other versions can't use it.
        var isMeant = latest is not null && installed != latest && (VersionOf(c_older) ?? installed) == installed;
        return isMeant ? new { update = 1, version = latest, asseturl = address + Page } : new { update = 0 };
    }

    public IResult Serve(string path) => Find(path) is { } file ? Results.File(file) : Results.NotFound();

    private string? VersionOf(string root) => Find(root) is { } file ? (string?)JsonNode.Parse(File.ReadAllText(file))?["ver"] : null;

    /// <summary>The file with this path, unless it is outside of the folder: the save file is stored beside it.</summary>
    private string? Find(string path)
    {
        var top = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        var file = Path.GetFullPath(path, top);
        return file.StartsWith(top, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }
}
