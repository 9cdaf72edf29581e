/*
 * Derives the lookup files from the bundle plan: which paths each bundle serves, which other
 * bundles it needs, which names its folder holds, where shaders are, and which bundles are
 * lasting. Write builds each map by bundle name, and WriteMap drops the empty entries. All of it
 * rests on each file being in exactly one bundle.
 */
using System.Text.Json;
using ZorGame;

namespace ContentBuilder;

/// <summary>Writes the indexes of the bundles: their resources and their dependencies.</summary>
internal static class BundleIndexes
{
    private const string c_shaders = "Shaders/";

    public static void Write(Package package)
    {
        // Throws if a file is in two bundles, since it could then have no single owner.
        var owners = package.Bundles.SelectMany(b => b.Files.Select(f => (File: f, b.Name))).ToDictionary(o => o.File, o => o.Name);
        WriteMap(package, "resources.bytes", package.Bundles.ToDictionary(b => b.Name, b => ResourcesIn(package, b)));
        WriteMap(package, "deps.bytes", package.Bundles.ToDictionary(b => b.Name, NeedsOf));
        WriteMap(package, "resources_dir.bytes", package.Bundles.Where(b => b.Folder is not null).ToDictionary(b => b.Name, NamesIn));
        package.WriteIndex("shader_path_info.bytes", JsonSerializer.Serialize(package.Files.Where(AssetBundleUtil.IsShaderFile)
            .ToDictionary(f => Path.GetFileNameWithoutExtension(f), f => BundleFile.RemoveExtension(f).Replace(c_shaders, ""))));
        // One file under a listed folder makes its whole bundle lasting.
        var lasting = package.Bundles.Where(b => b.Files.Any(f => package.Rules.m_listDirNeverExpire.Exists(f.StartsWith))).Select(b => b.Name).ToArray();
        if (lasting.Length > 0)
            package.WriteIndex("never_expire.bytes", string.Join('\n', lasting));

        // Direct needs only, without the bundle itself. The owner is always found, because
        // references lead only to files of the package, and the plan places all of those.
        IEnumerable<string> NeedsOf(PlannedBundle bundle) =>
            bundle.Files.SelectMany(package.References.FindIn).Select(f => owners[f]).Where(n => n != bundle.Name).Distinct();
    }

    /// <summary>
    /// Files such as a.png and a.xml give the name a once.
    /// </summary>
    private static IEnumerable<string> NamesIn(PlannedBundle bundle) => bundle.Files.Select(f => Path.GetFileNameWithoutExtension(f)).Distinct();

    /// <summary>Hashes of all paths that load something from the bundle: its files, the names of its sprites, and its folder.</summary>
    private static IEnumerable<string> ResourcesIn(Package package, PlannedBundle bundle) =>
        bundle.Files.Select(f => BundleFile.RemoveExtension(f))
            .Concat(bundle.Files.Where(f => Path.GetExtension(f) == ".atlas").SelectMany(package.References.GetSpriteNames))
            .Concat(bundle.Folder is null ? [] : [bundle.Folder])
            .Select(AssetBundleUtil.GetPathHash).Distinct();

    /// <summary>
    /// A bundle that needs no other thus has no entry in deps.bytes, rather than an empty list.
    /// </summary>
    private static void WriteMap(Package package, string name, Dictionary<string, IEnumerable<string>> map) =>
        package.WriteIndex(name, JsonSerializer.Serialize(map.Where(m => m.Value.Any()).ToDictionary()));
}
