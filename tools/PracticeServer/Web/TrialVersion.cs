using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace PracticeServer.Web;

/// <summary>The trial version: the files of the game beside the server, under a version number of its own.</summary>
public static class TrialVersion
{
    private const string c_mark = "t";

    /// <param name="version">That the game has.</param>
    public static object Offer(string address, string? version) =>
        new { update = version?.EndsWith(c_mark, StringComparison.Ordinal) == true ? 0 : 1, asseturl = address + "/trial" };

    /// <summary>The version that it is a trial of; any other stays as it is.</summary>
    public static string BaseOf(string version) => version.EndsWith(c_mark, StringComparison.Ordinal) ? version[..^c_mark.Length] : version;

    public static IResult Root(Updates updates)
    {
        var file = updates.RootFile ?? Path.Combine(AppContext.BaseDirectory, "ab_enc", "ab", Updates.Root);
        if (!File.Exists(file)) return Results.NotFound();
        var root = JsonNode.Parse(File.ReadAllText(file))!;
        root["ver"] = root["ver"] + c_mark;
        return Results.Text(root.ToJsonString());
    }
}
