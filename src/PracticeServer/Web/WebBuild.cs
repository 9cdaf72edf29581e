using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Microsoft.AspNetCore.Http;
using ZorGame;

namespace PracticeServer;

/// <summary>
/// Serves this program's asset bundles, decrypted, to a client that runs the web build. The client adds each file's checksum to its name, so that browsers
/// don't use an outdated copy; it is removed here.
/// </summary>
public static partial class WebBuild
{
    public const string Page = "/web";
    private const string c_preload = "preload_webgl.bytes", c_resources = "resources.bytes", c_enciphered = "enc_list.bytes";

    private static readonly Lazy<HashSet<string?>> s_enciphered = new(static () => [.. Read(c_enciphered).AsArray().Select(static name => (string?)name)]);

    public static IResult Serve(string name)
    {
        var file = Path.GetFileName(ChecksumSuffix().Replace(name, ""));
        if (file == c_preload)
            return Results.Text(ListAll());

        if (!File.Exists(PathOf(file)))
            return Results.NotFound();

        if (!s_enciphered.Value.Contains(file))
            return Results.File(PathOf(file));

        var bytes = File.ReadAllBytes(PathOf(file));
        return Results.Bytes(AssetBundleUtil.DecodeAb(ref bytes)!);
    }

    private static string PathOf(string file) => Path.Combine(AppContext.BaseDirectory, "ab_enc", "ab", file);

    private static JsonNode Read(string file) => JsonNode.Parse(File.ReadAllText(PathOf(file)))!;

    /// <summary>
    /// Lists one asset of every bundle for preloading, because the client loads assets synchronously and needs all bundles at the start.
    /// </summary>
    private static string ListAll()
    {
        var list = Read(c_resources).AsObject().Select(static bundle => (string?)bundle.Value!.AsArray().FirstOrDefault()).OfType<string>()
            .Select(static asset => new JsonObject { ["asset"] = asset, ["use_count"] = -1 });
        return new JsonObject { ["list"] = new JsonArray([.. list]) }.ToJsonString();
    }

    [GeneratedRegex(@"_\d+(?=\.\w+$)")]
    private static partial Regex ChecksumSuffix();
}
