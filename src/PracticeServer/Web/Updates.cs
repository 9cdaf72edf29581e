using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Offers clients the update that the content builder has written into a folder; none while the folder is missing or half written.</summary>
public sealed class Updates(string folder)
{
    public const string Page = "/update", Root = "root.bytes";
    /// <summary>The resource list of the version that the update is made for.</summary>
    private const string c_older = "older.bytes";

    /// <summary>The update's resource list; null when there is no update.</summary>
    public JsonObject? List => ReadList(Find(Root));

    /// <param name="version">The client's version: that of the program, a dot, and that of its files.</param>
    public object Offer(string address, string? version)
    {
        var (latest, installed) = (VersionOf(Root), TrialVersion.ResourceVersionOf(version));

        // The folder holds only the changed files, so clients of other versions can't use it.
        var isMeant = latest is not null && installed != latest && (Find(c_older) is null || VersionOf(c_older) == installed);
        return isMeant ? new { update = 1, version = latest, asseturl = address + Page } : new { update = 0 };
    }

    public IResult Serve(string path) => Find(path) is { } file ? Results.File(file) : Results.NotFound();

    /// <summary>Reads a resource list; null when it is missing or incomplete.</summary>
    public static JsonObject? ReadList(string? file)
    {
        try
        {
            return File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file)) as JsonObject : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private string? VersionOf(string root) => (string?)ReadList(Find(root))?["ver"];

    /// <summary>The file with this path, unless it is outside of the folder: the save file is stored beside it.</summary>
    private string? Find(string path)
    {
        var top = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        var file = Path.GetFullPath(path, top);
        return file.StartsWith(top, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }
}
