using System.Text.Json;

namespace ZorGame;

/// <summary>Parses the index files of updates.</summary>
public static partial class AssetBundleUtil
{
    /// <summary>Reads the version data of the root index; empty if the text isn't an index.</summary>
    public static AssetRootMetaInfo ParseRootMeta(string? content) => IndexJson.ParseObject(content) is not { } json
        ? new AssetRootMetaInfo()
        : new AssetRootMetaInfo { m_version = json.Text("ver"), m_platform = json.Text("plat"), m_isScript = json.Number("lua") == 1 };

    /// <summary>Reads the files of an index. Fails if a single entry is damaged, because an update must be complete.</summary>
    /// <param name="url">Source of the text, for the error message.</param>
    /// <returns>Null if the text is invalid; <paramref name="error"/> then has the reason.</returns>
    public static List<AssetMd5FileInfo>? ParseAssetMd5List(string url, string? content, ref string error)
    {
        if (IndexJson.ParseObject(content) is not { } json || !json.TryGetProperty("list", out var entries) || entries.ValueKind != JsonValueKind.Array)
        {
            error = $"parse md5 file failed[{url}] Content[{content}]";
            return null;
        }

        var list = new List<AssetMd5FileInfo>(entries.GetArrayLength());
        foreach (var entry in entries.EnumerateArray())
        {
            if (ReadEntry(entry, out var why) is not { } info)
            {
                error = $"parse list error, url[{url}] content[{entry}] err[{why}]";
                return null;
            }

            list.Add(info);
        }

        return list;
    }

    /// <returns>Null if the text isn't a JSON array; <paramref name="error"/> then has the reason.</returns>
    public static JsonElement? ReadJsonList(string url, string? content, ref string error)
    {
        if (IndexJson.Parse(content) is { ValueKind: JsonValueKind.Array } list)
            return list;

        error = $"parse md5 file failed[{url}] Content[{content}]";
        return null;
    }

    private static AssetMd5FileInfo? ReadEntry(JsonElement entry, out string why)
    {
        long size = 0, down = 0;
        why = entry.ValueKind != JsonValueKind.Object ? "no object"
            : !entry.TryGetProperty("size", out var sizeValue) || !sizeValue.IsWhole(out size) ? "size is no whole number"
            : entry.TryGetProperty("down", out var downValue) && !downValue.IsWhole(out down) ? "down is no whole number"
            : entry.Text("path") is not { Length: > 0 } path || !IsPlainPath(path) ? "path leads elsewhere"
            : "";
        return why.Length > 0 ? null : new AssetMd5FileInfo
        {
            m_md5FilePath = entry.Text("path")!,
            m_md5Content = entry.Text("md5"),
            m_md5ExContent = entry.Text("md5_ex"),
            m_abHash128 = entry.Text("hash128"),
            m_contentSize = (int)size,
            m_crc = (uint)entry.Number("crc"),
            m_compress = entry.Number("com") != 0,
            m_downLoad = down == 1,
        };
    }

    /// <summary>
    /// Whether a path stays within its folder. Indexes come from a server, and files are written to the paths in them.
    /// </summary>
    public static bool IsPlainPath(string path) =>
        path.AsSpan().IndexOfAny('\\', ':', '\0') < 0 && path.Split('/').All(static part => part.Length > 0 && part != "." && part != "..");
}
