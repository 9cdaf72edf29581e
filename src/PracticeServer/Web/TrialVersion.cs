using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace PracticeServer.Web;

/// <summary>The trial version: the files of the game beside the server, under a version number of its own.</summary>
public sealed class TrialVersion(Updates updates)
{
    public const string Page = "/trial", Back = "/release";
    private const string c_mark = "t";

    private static readonly string s_shippedRoot = Path.Combine(AppContext.BaseDirectory, "ab_enc", "ab", Updates.Root);

    /// <summary>A server that runs apart may have no game beside it, and then no trial either.</summary>
    private string? RootFile => updates.RootFile ?? (File.Exists(s_shippedRoot) ? s_shippedRoot : null);

    public bool IsOffered => RootFile is not null;

    /// <param name="version">That a game has.</param>
    public static bool IsTrial(string? version) => version?.EndsWith(c_mark, StringComparison.Ordinal) == true;

    /// <summary>The version that it is a trial of; any other stays as it is.</summary>
    public static string BaseOf(string version) => IsTrial(version) ? version[..^c_mark.Length] : version;

    /// <summary>Who has the trial is told how to leave it.</summary>
    public static object Offer(string address, string? version)
    {
        var (update, page) = IsTrial(version) ? (0, Back) : (1, Page);
        return new { update, asseturl = address + page };
    }

    public IResult Root(bool isTrial)
    {
        if (RootFile is not { } file) return Results.NotFound();
        var root = JsonNode.Parse(File.ReadAllText(file))!;
        if (isTrial) root["ver"] = root["ver"] + c_mark;
        return Results.Text(root.ToJsonString());
    }
}
