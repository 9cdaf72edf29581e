using System.IO.Compression;
using Engine;

namespace ZorGame;

/// <summary>An open bundle, whose files the engine can load. Loaded assets stay valid after it is unloaded.</summary>
public sealed class AssetBundle
{
    private const string c_archiveScheme = "jar:file://";

    private readonly BundleFile m_file;

    public AssetBundle(BundleFile file)
    {
        m_file = file;
        OpenBundles.Add(file);
    }

    /// <summary>Opens a file, or a zip entry with an address like "jar:file://archive!/entry". Can be called on any thread.</summary>
    /// <returns>Null if the file is missing or isn't a bundle; the error is logged.</returns>
    public static BundleFile? OpenFile(string address, bool isEnciphered = false) => TryOpen(address, a =>
    {
        var isEntry = a.StartsWith(c_archiveScheme, StringComparison.Ordinal);
        if (!isEntry && !isEnciphered)
            return BundleFile.Open(a);

        var bytes = isEntry ? ReadEntry(a[c_archiveScheme.Length..].Split("!/", 2)) : File.ReadAllBytes(a);
        return BundleFile.Open(isEnciphered ? AssetBundleUtil.DecodeAb(ref bytes)! : bytes);
    });

    /// <inheritdoc cref="OpenFile"/>
    public static BundleFile? OpenBytes(string name, byte[] bytes) => TryOpen(name, _ => BundleFile.Open(bytes));

    /// <summary>Loads an asset by name. Sprites are also searched for in atlases.</summary>
    /// <param name="name">Without folders and extension.</param>
    public EngineObject? LoadAsset(string name, Type type)
    {
        foreach (var path in PathsOf(name))
        {
            if (Assets.Library.Load(path, type) is { } asset)
                return asset;
        }

        return type == typeof(Sprite) ? Sprites.Find(name) : null;
    }

    /// <summary>Reads the asset's file on another thread, so that LoadAsset doesn't block; for a sprite on an atlas, the atlas.</summary>
    public AssetLoad? LoadAssetAsync(string name, Type type)
    {
        AssetLoad? load = null;
        foreach (var path in PathsOf(name))
        {
            load = Assets.Library.LoadAsync(path, type);
            if (load.Asset is not null || !load.IsDone)
                return load;
        }

        var atlas = type == typeof(Sprite) ? m_file.Files.FirstOrDefault(static f => f.EndsWith(".atlas", StringComparison.Ordinal)) : null;
        return atlas is null ? load : Assets.Library.LoadAsync(BundleFile.RemoveExtension(atlas), typeof(Atlas));
    }

    public IEnumerable<EngineObject> LoadAllAssets(Type type) =>
        m_file.Files.Select(BundleFile.RemoveExtension).Distinct().Select(path => Assets.Library.Load(path, type)).OfType<EngineObject>();

    public void Unload()
    {
        OpenBundles.Remove(m_file);
        m_file.Dispose();
    }

    private static BundleFile? TryOpen(string address, Func<string, BundleFile> open)
    {
        try
        {
            return open(address);
        }
        catch (Exception e) when (e is InvalidDataException || XFileUtil.IsFileError(e))
        {
            Log.Error($"bundle {address}: {e.Message}");
            return null;
        }
    }

    private static byte[] ReadEntry(string[] place)
    {
        using var archive = ZipFile.OpenRead(place[0]);
        using var entry = archive.GetEntry(place[^1])?.Open() ?? throw new FileNotFoundException("the archive has no such entry");
        using var bytes = new MemoryStream();
        entry.CopyTo(bytes);
        return bytes.ToArray();
    }

    private IEnumerable<string> PathsOf(string name) =>
        m_file.Files.Where(file => Path.GetFileNameWithoutExtension(file.AsSpan()).SequenceEqual(name)).Select(BundleFile.RemoveExtension).Distinct();
}
