namespace Engine;

/// <summary>Loads assets from a list of sources, each only once. Sources are searched in the order they were added.</summary>
public sealed class AssetLibrary(params IAssetSource[] sources)
{
    /// <summary>Replaced as a whole, because files are read on other threads too.</summary>
    private IAssetSource[] m_sources = sources;
    private readonly Dictionary<(AssetFormat, string Path), EngineObject> m_loaded = [];
    private readonly Dictionary<(AssetFormat, string Path), AssetLoad> m_loading = [];

    /// <summary>Grows when sources come or go, or change their files.</summary>
    public int Version { get; private set; }

    /// <summary>The paths of all files, with their extensions.</summary>
    public IEnumerable<string> Files => m_sources.SelectMany(s => s.Files).Distinct();

    /// <param name="isFirst">Whether its files override those with the same path in the other sources.</param>
    public void AddSource(IAssetSource source, bool isFirst = false)
    {
        m_sources = isFirst ? [source, .. m_sources] : [.. m_sources, source];
        Version++;
    }

    /// <summary>Raises <see cref="Version"/>. Call it when the files of a source have changed.</summary>
    public void MarkChanged() => Version++;

    public void RemoveSource(IAssetSource source)
    {
        m_sources = [.. m_sources.Where(s => s != source)];
        Version++;
    }

    /// <returns>Null when no source has such a file of that kind.</returns>
    public EngineObject? Load(string path, Type type)
    {
        if (FindFormat(path, type) is not { } format)
            return null;

        if (m_loading.TryGetValue((format, path), out var load))
            load.Finish();

        if (FindLoaded(format, path) is { } loaded)
            return loaded;

        var asset = ReadFile(path + format.Extension) is { } bytes ? format.ReadSafely(new AssetFile(this, path, bytes)) : null;
        return AddToCache(format, path, asset);
    }

    /// <summary>Loads the asset in the background. It is there in a later frame, or at once if it was loaded before.</summary>
    public AssetLoad LoadAsync(string path, Type type)
    {
        if (FindFormat(path, type) is not { } format)
            return new AssetLoad(null);

        if (FindLoaded(format, path) is { } loaded)
            return new AssetLoad(loaded);

        if (!m_loading.TryGetValue((format, path), out var load) || load.IsAborted)
        {
            load = m_loading[(format, path)] = new AssetLoad(StartReading(format, path), asset =>
            {
                m_loading.Remove((format, path));
                return AddToCache(format, path, asset);
            });
        }

        return load;
    }

    /// <summary>All assets of a kind, in the order of their paths.</summary>
    public IEnumerable<EngineObject> LoadAll(Type type) =>
        AssetFormat.For(type)
            .SelectMany(f => Files.Where(file => file.EndsWith(f.Extension, StringComparison.Ordinal)).Select(file => file[..^f.Extension.Length]))
            .Distinct()
            .Order(StringComparer.Ordinal)
            .ToArray()
            .Select(path => Load(path, type))
            .OfType<EngineObject>();

    /// <summary>Removes the assets of a path from the cache: the next request reads the file again. Code that still uses them keeps them.</summary>
    public void Release(string path)
    {
        foreach (var format in AssetFormat.All)
            m_loaded.Remove((format, path));
    }

    /// <summary>Removes the assets from the cache that are no longer in use.</summary>
    public void UnloadUnused()
    {
        var held = GetWeakReferences();
        m_loaded.Clear();
        GC.Collect();
        foreach (var (key, reference) in held)
        {
            if (reference.TryGetTarget(out var asset))
                m_loaded[key] = asset;
        }
    }

    /// <summary>Empties the cache.</summary>
    public void Clear() => m_loaded.Clear();

    internal byte[]? ReadFile(string file)
    {
        foreach (var source in m_sources)
        {
            if (source.Read(file) is { } bytes)
                return bytes;
        }

        return null;
    }

    private AssetFormat? FindFormat(string path, Type type)
    {
        foreach (var format in AssetFormat.For(type))
        {
            if (FindLoaded(format, path) is not null || Array.Exists(m_sources, s => s.Has(path + format.Extension)))
                return format;
        }

        return null;
    }

    private EngineObject? FindLoaded(AssetFormat format, string path) => m_loaded.GetValueOrDefault((format, path)).OrNull();

    private EngineObject? AddToCache(AssetFormat format, string path, EngineObject? asset)
    {
        if (asset is not null)
            m_loaded[(format, path)] = asset;

        return asset;
    }

    /// <summary>Starts to read a file in the background. The result is a function for the main thread, which returns the asset.</summary>
    private Task<Func<EngineObject?>> StartReading(AssetFormat format, string path) => Task.Run<Func<EngineObject?>>(() =>
    {
        if (ReadFile(path + format.Extension) is not { } bytes)
            return () => null;

        var file = new AssetFile(this, path, bytes);
        if (!format.AnyThread)
            return () => format.ReadSafely(file);

        var asset = format.ReadSafely(file);
        return () => asset;
    });

    /// <summary>Returns the cached assets as weak references. Isn't inlined, because a hidden local of the caller could keep an asset alive.</summary>
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    private List<((AssetFormat, string) Key, WeakReference<EngineObject> Asset)> GetWeakReferences() =>
        [.. m_loaded.Select(l => (l.Key, new WeakReference<EngineObject>(l.Value)))];
}
