using System.Collections;
using Engine;

namespace ZorGame;

/// <summary>Loads bundles with their dependencies, and the assets in them.</summary>
public sealed partial class AssetBundleLoader : BBehaviourSingleton<AssetBundleLoader>
{
    /// <summary>Readable names of bundles, for the log.</summary>
    private readonly Dictionary<string, string> m_md5Map = [];

    /// <summary>Bundles that the current synchronous load has handled.</summary>
    private readonly HashSet<string> m_syncReadAbMerge = [];

    private readonly AssetBundleWWWLoader m_wwwLoader = new();

    /// <summary>Whether <see cref="Init"/> has succeeded. Nothing can be loaded before.</summary>
    public bool m_bInited { get; private set; }

    public static int ResourceMaxAsyncLoadNum => GameCoreConfig.ResourceMaxAsyncLoadNum;

    private static AssetBundlePool Pool => AssetBundlePool.Instance;

    private static AssetBundleDepend Depend => AssetBundleDepend.Instance;

    /// <summary>Creates the file system and reads the index files. If that fails, <see cref="m_bInited"/> stays false.</summary>
    /// <param name="traceMd5">Also loads the readable names of bundles, for the log.</param>
    public IEnumerator Init(bool traceMd5)
    {
        if (m_bInited)
            yield break;

        BLogger.Info("AssetBundle init now..");
        if (!AssetBundleFileMgr.Instance.Init())
            yield break;

        yield return StartRoutine(Depend.Init(this));
        if (!Depend.IsInited())
            yield break;

        AssetBundleFileMgr.Instance.ClearFileExistCache();
        m_wwwLoader.Init();
        yield return StartRoutine(LoadAssetBundleAsync(AssetBundleUtil.GetShaderBundlePath(), null, null, 0, "", true));
        if (GameCoreConfig.InitWarmupShader && !GameCoreConfig.DisableWarmupShader && !GameCoreConfig.RunWebGLMode)
            WarmupAllShaders();

        if (traceMd5)
            LoadMd5Map();

        m_bInited = true;
    }

    /// <summary>Loads an asset synchronously, with its bundle and the bundle's dependencies.</summary>
    public EngineObject? LoadResource(string requestAsset, Type type, bool logNotFound = true)
    {
        if (!m_bInited)
            return null;

        if (Depend.GetOwnerAbHashPathFromResourcePath(requestAsset) is not { } abPath)
        {
            if (logNotFound)
                BLogger.Info("Resource.Load({0}) failed, cant find asset bundle", requestAsset);

            return null;
        }

        if (!SyncLoadAllDependAsset(abPath, AssetBundleLoadFromType.FromResource, requestAsset))
        {
            if (logNotFound)
                BLogger.Info("LoadResource({0}) failed, LoadAllDependsAsset[{1}] error", requestAsset, abPath);

            return null;
        }

        var asset = Pool.TryGetAssetBundle(abPath)?.LoadAsset(GetResourceFileName(requestAsset), type);
        if (asset is null && logNotFound)
            BLogger.Info("Resource load failed: {0}", requestAsset);

        return asset;
    }

    public T? LoadResource<T>(string requestAsset, bool logNotFound = true) where T : EngineObject => LoadResource(requestAsset, typeof(T), logNotFound) as T;

    /// <summary>Loads all assets of a bundle that contains a whole folder; null for those of another type.</summary>
    public EngineObject?[]? LoadAllResource(string requestAsset, Type type)
    {
        if (!m_bInited || Depend.GetOwnerAbHashPathFromResourcePath(requestAsset) is not { } abPath)
            return null;

        if (Depend.GetIncResourceNameListInAb(abPath) is not { } names)
            return null;

        if (!SyncLoadAllDependAsset(abPath, AssetBundleLoadFromType.FromResource, requestAsset))
            return null;

        var bundle = Pool.TryGetAssetBundle(abPath);
        return [.. names.Select(name => bundle?.LoadAsset(name, type))];
    }

    /// <param name="fromSource">The requesting resource or scene, for log messages and for the preloaded items of web builds.</param>
    /// <returns>False if the bundle can't be opened. Missing dependencies are ignored.</returns>
    public bool SyncLoadAllDependAsset(string abPath, AssetBundleLoadFromType fromType, string fromSource, bool persist = false)
    {
        if (GameCoreConfig.RunWebGLMode)
            return IsLoadedForWeb(abPath, fromType, fromSource);

        m_syncReadAbMerge.Clear();
        var stackItem = Pool.PushAbStack();
        try
        {
            return DoLoadAllDependsAsset(stackItem, abPath, m_syncReadAbMerge, persist, fromSource);
        }
        finally
        {
            Pool.PopAbStatck(stackItem);
        }
    }

    /// <param name="mapMerge">Bundles that this load has handled.</param>
    public bool DoLoadAllDependsAsset(AssetBundleLoadStackItem stackItem, string abPath, HashSet<string> mapMerge, bool persist, string debugFrom)
    {
        var isLoaded = Pool.TryGetAssetBundle(abPath) is not null;
        if (!mapMerge.Add(abPath))
            return true;

        if (!isLoaded)
        {
            if (CreateAssetBundle(abPath) is not { } assetBundle)
                return false;

            Pool.BindAssetsToPool(stackItem, abPath, assetBundle, persist, debugFrom);
        }

        if (Pool.IsAssetBundleDependLoad(abPath))
            return true;

        foreach (var dep in Depend.GetAssetDeps(abPath) ?? [])
        {
            if (!mapMerge.Contains(dep))
                DoLoadAllDependsAsset(stackItem, dep, mapMerge, persist, abPath);
        }

        Pool.MarkAssetBundleDependLoad(abPath);
        return true;
    }

    public AssetBundle? CreateAssetBundle(string abPath)
    {
        if (!AssetBundleUtil.traceAssetBundleDebug)
            return FastCreateAssetBundle(abPath);

        var watch = new BTickWatcher();
        var assetBundle = FastCreateAssetBundle(abPath);
        BLogger.Info("FastCreateAssetBundle {0} used time: {1}", abPath, watch.ElapseTime());
        return assetBundle;
    }

    public AssetBundle? FastCreateAssetBundle(string abPath) => m_wwwLoader.StartSyncLoad(abPath);

    public bool IsCompressTypeAb(string abPath) => AssetBundleEncMgr.Instance.IsAbCompressType(AssetBundleUtil.GetAssetBundleFileName(abPath));

    public bool IsCanFastCreateAb(string abPath) => !IsCompressTypeAb(abPath);

    public AssetBundle? GetAssetBundle(string abPath) => Pool.TryGetAssetBundle(abPath);

    public List<string> GetAbAllDependList(string abPath) => Depend.GetAssetAllDeps(abPath);

    public bool IsAllDependAbLoaded(string abPath) => GetAbAllDependList(abPath).TrueForAll(static p => Pool.TryGetAssetBundle(p) is not null);

    public bool IsAssetBundleExist(string abPath)
    {
        var ignored = "";
        return AssetBundleFileMgr.Instance.IsAbExist(abPath, ref ignored);
    }

    public bool IsResourceAbExist(string resPath)
    {
        if (!m_bInited)
            BLogger.Fatal("AssetBundleLoader is not inited");

        return m_bInited && Depend.GetOwnerAbHashPathFromResourcePath(resPath) is { } abPath && IsAssetBundleExist(abPath);
    }

    public bool IsSceneAbExist(string sceneName) => IsAssetBundleExist(AssetBundleUtil.GetPathHash(AssetBundleUtil.NormalScenePath(sceneName)));

    public static string GetResourceFileName(string resPath) => resPath[(resPath.LastIndexOf('/') + 1)..];

    /// <summary>Reads the readable names of bundles. False when there is no such list or it is damaged.</summary>
    public bool LoadMd5Map()
    {
        if (GameCoreConfig.RunWebGLMode)
            return false;

        if (IndexJson.ParseObject(AssetBundleUtil.ReadTextFile(AssetBundleUtil.m_externAssetBundleDir + "md5map.bytes")) is not { } json)
            return false;

        foreach (var entry in json.Items("list"))
        {
            if (entry.Text("md5") is not { Length: > 0 } md5)
                return false;

            m_md5Map.TryAdd(md5, entry.Text("path") ?? md5);
        }

        return true;
    }

    /// <summary>Returns the readable name of a bundle, or the given one if there is none.</summary>
    public string MapMd5Name(string? md5) => md5 is null ? "" : m_md5Map.GetValueOrDefault(md5, md5);

    protected override void OnDestroy() => AssetBundleFileMgr.Instance.Destroy();
}
