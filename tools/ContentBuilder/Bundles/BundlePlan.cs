using ZorGame;

namespace ContentBuilder;

/// <summary>What lies together in one file.</summary>
/// <param name="Name">Without ".ab".</param>
/// <param name="Folder">The folder that it was made of, all of whose assets can be loaded at once; null for others.</param>
internal sealed record PlannedBundle(string Name, string[] Files, string? Folder);

/// <summary>
/// Says which file goes into which bundle. Files of one path lie together whatever their extensions; shaders, and the folders
/// that the packing rules name, share a bundle; all else has its own.
/// </summary>
internal static class BundlePlan
{
    private const string Scenes = "Scenes/", Resources = "Assets/Resources/";

    public static PlannedBundle[] Make(Package package)
    {
        var files = package.Files.ToLookup(AssetBundleUtil.IsShaderFile);
        return
        [
            new PlannedBundle(AssetBundleUtil.GetShaderBundlePath(), [.. files[true]], null),
            .. files[false].GroupBy(f => FolderOf(package, f) ?? BundleFile.StemOf(f)).Select(g =>
            {
                var folder = FolderOf(package, g.First());
                return new PlannedBundle(AssetBundleUtil.GetPathHash(SourceOf(folder ?? g.First())), [.. g], folder);
            }),
        ];
    }

    /// <summary>The game knows a scene's bundle by the scene's name.</summary>
    private static string SourceOf(string path) =>
        path.StartsWith(Scenes, StringComparison.Ordinal) ? AssetBundleUtil.NormalScenePath(Path.GetFileNameWithoutExtension(path)) : Resources + path;

    private static string? FolderOf(Package package, string file)
    {
        if (package.Rules.m_listPack2Dir.Find(r => file.StartsWith(r.m_assetDir + "/", StringComparison.Ordinal)) is not { } rule)
        {
            return null;
        }

        var below = file[(rule.m_assetDir.Length + 1)..].Split('/')[..^1];
        return string.Join('/', below.Take(rule.m_deep).Prepend(rule.m_assetDir));
    }
}
