using System.Text.Json;
using ZorGame;

namespace ContentBuilder;

/// <summary>Writes the list of all delivered files with their checksums, by which an update finds those that differ.</summary>
internal static class VersionIndexes
{
    private const string FileList = "file_list.bytes", Root = "root.bytes", Marker = "asset_time.bytes";
    private const int VersionLength = 6;

    public static void Write(Package package)
    {
        string[] own = [FileList, Root, Marker];
        var folder = Path.Combine(package.Build.Output, Package.BundleFolder);
        var files = package.Build.Written
            .Where(f => f.StartsWith(Package.BundleFolder, StringComparison.Ordinal))
            .Select(f => f[Package.BundleFolder.Length..])
            .Except(own)
            .Order(StringComparer.Ordinal);
        var known = ReadUnchangedEntries(folder);
        var list = JsonSerializer.Serialize(new { list = files.Select(f => known.GetValueOrDefault(f) ?? CreateEntry(folder, f)) });
        package.WriteIndex(FileList, list);
        var version = AssetBundleUtil.Md5Sum(list)[..VersionLength];
        var root = JsonSerializer.Serialize(new { ver = version, plat = "desktop", lua = 0, list = new[] { CreateEntry(folder, FileList) } });
        package.WriteIndex(Root, root);
        package.WriteIndex(Marker, AssetBundleUtil.Md5Sum(root));
    }

    /// <summary>Entries of the previous list for files that haven't changed since it was written.</summary>
    private static Dictionary<string, object> ReadUnchangedEntries(string folder)
    {
        var last = new FileInfo(Path.Combine(folder, FileList));
        return !last.Exists ? [] : JsonElement.Parse(File.ReadAllBytes(last.FullName)).GetProperty("list").EnumerateArray()
            .Select(entry => (Path: entry.GetProperty("path").GetString()!, Entry: (object)entry))
            .Where(listed => File.GetLastWriteTimeUtc(Path.Combine(folder, listed.Path)) < last.LastWriteTimeUtc)
            .ToDictionary();
    }

    private static object CreateEntry(string folder, string file)
    {
        var bytes = File.ReadAllBytes(Path.Combine(folder, file));
        return new { path = file, md5 = AssetBundleUtil.Md5Sum(bytes), size = bytes.Length, crc = new Crc32().ComputeChecksum(bytes) };
    }
}
