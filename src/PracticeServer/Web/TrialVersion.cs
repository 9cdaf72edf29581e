using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Simulates a trial release: offers the client the files it already has under another version number.</summary>
public sealed class TrialVersion(Updates updates)
{
    public const string Page = "/trial", Back = "/release";
    /// <summary>What the trial's version number ends with.</summary>
    private const string c_mark = "t";

    /// <summary>Resource list beside this program. A server that runs by itself may have none.</summary>
    private static string OwnRoot => Path.Combine(AppContext.BaseDirectory, "ab_enc", "ab", Updates.Root);

    /// <param name="version">The client's version.</param>
    public static bool IsTrial(string? version) => version?.EndsWith(c_mark, StringComparison.Ordinal) == true;

    /// <summary>Returns the resource version: the part of the version string after the last dot, without the trial mark.</summary>
    public static string ResourceVersionOf(string? version) => (IsTrial(version) ? version![..^c_mark.Length] : version ?? "").Split('.')[^1];

    /// <summary>Whether the trial can be offered: only when the client's files are known here.</summary>
    public bool IsOffered(string? version) => RootOf(ResourceVersionOf(version)) is not null;

    /// <summary>The address of the trial's resource list; for a client that has the trial, the address that leads back.</summary>
    public static object Offer(string address, string? version)
    {
        var files = Uri.EscapeDataString(ResourceVersionOf(version));
        return IsTrial(version) ? new { update = 0, asseturl = $"{address}{Back}/{files}" } : new { update = 1, asseturl = $"{address}{Page}/{files}" };
    }

    public IResult Serve(string files, bool isTrial)
    {
        if (RootOf(files) is not { } root)
            return Results.NotFound();

        if (isTrial)
            root["ver"] = files + c_mark;

        return Results.Text(root.ToJsonString());
    }

    /// <summary>The resource list with this version, if it is known here. The update's own list may be for another version, so both are checked.</summary>
    private JsonObject? RootOf(string files) =>
        Array.Find([updates.List, Updates.ReadList(OwnRoot)], root => root is not null && (string?)root["ver"] == files);
}
