/*
 * Builds a chain of checksums over the bundle folder: the file list covers the delivered files,
 * the root covers the file list, and the marker covers the root. Each is written before the next
 * is computed. Write must run after the bundles and other indexes, as it lists what the build has
 * written and reads it from disk.
 */
using System.Text.Json;
using ZorGame;

namespace ContentBuilder;

/// <summary>Writes the list of all delivered files with their checksums, by which an update finds those that differ.</summary>
internal static class VersionIndexes
{
    private const string c_fileList = "file_list.bytes", c_root = "root.bytes", c_marker = "asset_time.bytes";
    private const int c_versionLength = 6;

    public static void Write(Package package)
    {
        // These are left out of the list because they are made from it.
        string[] own = [c_fileList, c_root, c_marker];
        var folder = Path.Combine(package.Build.Output, Package.BundleFolder);
        var files = package.Build.Written
            .Where(f => f.StartsWith(Package.BundleFolder, StringComparison.Ordinal))
            .Select(f => f[Package.BundleFolder.Length..])
            .Except(own)
            .Order(StringComparer.Ordinal);
        // Must come before the new list replaces the old one, whose content and write time are
        // both used.
        var known = ReadUnchangedEntries(folder);
        var list = JsonSerializer.Serialize(new { list = files.Select(f => known.GetValueOrDefault(f) ?? CreateEntry(folder, f)) });
        package.WriteIndex(c_fileList, list);
        // Taken from the list's own hash, so equal content gives an equal version.
        var version = AssetBundleUtil.Md5Sum(list)[..c_versionLength];
        var root = JsonSerializer.Serialize(new { ver = version, plat = "desktop", lua = 0, list = new[] { CreateEntry(folder, c_fileList) } });
        package.WriteIndex(c_root, root);
        package.WriteIndex(c_marker, AssetBundleUtil.Md5Sum(root));
    }

    /// <summary>Entries of the previous list for files that haven't changed since it was written.</summary>
    private static Dictionary<string, object> ReadUnchangedEntries(string folder)
    {
        // A file as old as the list counts as changed and is hashed again. Entries of deleted
        // files may remain here, but are never looked up.
        var last = new FileInfo(Path.Combine(folder, c_fileList));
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
