using System.Collections.Concurrent;
using Engine;

namespace ZorGame;

/// <summary>
/// Provides the files of all open bundles to the engine's asset library, so that assets can refer to assets in other bundles. They
/// take precedence over files that came with the program.
/// </summary>
internal sealed class OpenBundles : IAssetSource
{
    private static readonly OpenBundles s_instance = new();
    private readonly ConcurrentDictionary<string, BundleFile> m_owners = [];

    private OpenBundles() => Assets.Library.AddSource(this, isFirst: true);

    public IEnumerable<string> Files => m_owners.Keys;

    public bool Has(string file) => m_owners.ContainsKey(file);

    public byte[]? Read(string file) => m_owners.GetValueOrDefault(file)?.Read(file);

    public static void Add(BundleFile bundle) => s_instance.Change(bundle, static (owners, path, bundle) => owners[path] = bundle);

    public static void Remove(BundleFile bundle) =>
        s_instance.Change(bundle, static (owners, path, bundle) => owners.TryRemove(KeyValuePair.Create(path, bundle)));

    private void Change(BundleFile bundle, Action<ConcurrentDictionary<string, BundleFile>, string, BundleFile> change)
    {
        var hasAtlas = false;
        foreach (var path in bundle.Files)
        {
            change(m_owners, path, bundle);
            Assets.Library.Release(BundleFile.RemoveExtension(path));
            hasAtlas |= path.EndsWith(".atlas", StringComparison.Ordinal);
        }

        // Only atlases are indexed. The index is rebuilt only for bundles with one, because that is slow.
        if (hasAtlas)
            Assets.Library.MarkChanged();
    }
}
