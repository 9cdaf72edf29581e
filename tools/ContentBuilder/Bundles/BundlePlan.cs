using ZorGame;

namespace ContentBuilder;

/// <summary>A bundle and the files that go into it.</summary>
/// <param name="Name">Without ".ab".</param>
/// <param name="Folder">Set if the bundle has a whole folder, whose files can be loaded together; otherwise null.</param>
internal sealed record PlannedBundle(string Name, string[] Files, string? Folder);

/// <summary>
/// Assigns files to bundles. All shaders share one, and so do the files of each folder that the packing rules name. Of the rest, files
/// that differ only in their extensions share one.
/// </summary>
internal static class BundlePlan
{
    private const string c_scenes = "Scenes/", c_resources = "Assets/Resources/";

    public static PlannedBundle[] Make(Package package)
    {
        var files = package.Files.ToLookup(AssetBundleUtil.IsShaderFile);
        return
        [
            new PlannedBundle(AssetBundleUtil.GetShaderBundlePath(), [.. files[true]], null),
            .. files[false].GroupBy(f => FolderOf(package, f) ?? BundleFile.RemoveExtension(f)).Select(g =>
            {
                var folder = FolderOf(package, g.First());
                return new PlannedBundle(AssetBundleUtil.GetPathHash(SourceOf(folder ?? g.First())), [.. g], folder);
            }),
        ];
    }

    /// <summary>Path that the bundle is named after. The game finds a scene's bundle by the scene's name.</summary>
    private static string SourceOf(string path) =>
        path.StartsWith(c_scenes, StringComparison.Ordinal) ? AssetBundleUtil.NormalScenePath(Path.GetFileNameWithoutExtension(path)) : c_resources + path;

    private static string? FolderOf(Package package, string file)
    {
        if (package.Rules.m_listPack2Dir.Find(r => file.StartsWith(r.m_assetDir + "/", StringComparison.Ordinal)) is not { } rule)
            return null;

        var below = file[(rule.m_assetDir.Length + 1)..].Split('/')[..^1];
        return string.Join('/', below.Take(rule.m_deep).Prepend(rule.m_assetDir));
    }
}
