using Engine;

namespace ZorGame;

/// <summary>Loads assets by path, from bundles or from the files that come with the program.</summary>
public static partial class XResource
{
    /// <summary>Seconds before a released object can be reused.</summary>
    public static float PoolWaitReuseTime { get; set; } = 0.2f;

    /// <summary>Whether pools are emptied after some time without returned objects.</summary>
    public static bool PoolCacheFreeEnable { get; set; }

    /// <summary>Whether released scene objects return to their pools.</summary>
    public static bool EnableGoPoolRecycle { get; set; }

    private static XResCacheMgr Cache => XResCacheMgr.Instance;

    public static EngineObject? LoadAsset(string? path, Type type, out LoadFromType loadFromType, bool logNotFound)
    {
        loadFromType = LoadFromType.FROM_INVALD;
        if (string.IsNullOrEmpty(path))
        {
            BLogger.Warning("load resource path is null");
            return null;
        }

        AssetBundleUtil.RecordLoadFileFunc?.Invoke(path);
        if (Cache.GetCacheData(path, out loadFromType) is { } cached)
            return cached;

        loadFromType = GameCoreConfig.UseAssetBundle ? LoadFromType.FROM_ASSETBUNDLE : LoadFromType.FROM_RESOURCE;
        var asset = GameCoreConfig.UseAssetBundle ? AssetBundleLoader.Instance.LoadResource(path, type) : Assets.Library.Load(path, type);
        if (asset is not null)
            AddToCache(path, asset, loadFromType);
        else if (logNotFound)
            BLogger.Info("load resource[{0}] failed", path);

        return asset;
    }

    public static T? LoadAsset<T>(string? path, bool logNotFound = false) where T : EngineObject => LoadAsset(path, typeof(T), out _, logNotFound) as T;

    public static byte[]? LoadBin(string path, bool logNotFound)
    {
        var bytes = LoadAsset<DataAsset>(path)?.Bytes;
        if (bytes is null && logNotFound)
            BLogger.Info("Resource.Load({0}) failed", path);

        return bytes;
    }

    /// <param name="loadedAction">Called with the asset, null if it is missing; not called if <paramref name="oper"/> is cancelled.</param>
    /// <returns>Null if the asset was cached; the callback has then been called already.</returns>
    public static Routine? LoadAsync(string resPath, Type type, Action<EngineObject?>? loadedAction, BAsyncOper? oper = null)
    {
        var path = CommHelper.FormatResourcePath(resPath);
        AssetBundleUtil.RecordLoadFileFunc?.Invoke(path);
        if (path.Length > 0 && Cache.GetCacheData(path, out _) is { } cached)
        {
            loadedAction?.Invoke(cached);
            return null;
        }

        // From here on the path is used as it was given, as by LoadAsset.
        var operId = oper?.CurrOperId ?? 0;
        return GameCoreConfig.UseAssetBundle
            ? AssetBundleLoader.Instance.StartLoadResourceAsync(resPath, type, null, asset => Complete(asset, LoadFromType.FROM_ASSETBUNDLE), oper)
            : ResourceInst.Instance.StartLoadResourceAsync(resPath, type, asset => Complete(asset, LoadFromType.FROM_RESOURCE), oper);

        void Complete(EngineObject? asset, LoadFromType from)
        {
            // Opening the bundle was expensive, so the asset is cached even if its request was cancelled.
            var isWanted = oper is null || oper.IsCurrOperValid(operId);
            if (asset is not null && (isWanted || from == LoadFromType.FROM_ASSETBUNDLE))
                AddToCache(resPath, asset, from);

            if (isWanted)
                loadedAction?.Invoke(asset);
            else
                BLogger.Info("curr operation is cancel: {0}", resPath);
        }
    }

    /// <summary>Finds a shader in the shader bundle, or else among those of the engine.</summary>
    public static Shader? FindShader(string shaderName) =>
        (GameCoreConfig.UseAssetBundle ? AssetBundleLoader.Instance.FindShader(shaderName) : null) ?? Shader.Find(shaderName);

    public static void UnloadResource(string resPath)
    {
        XGoPoolMgr.Instance.FreeGoByResPath(resPath);
        Cache.RemoveCache(resPath);
    }

    /// <summary>Unloads the bundle of a file that was read and isn't needed any more.</summary>
    public static void UnloadBinAssetBundle(string resPath)
    {
        if (!GameCoreConfig.UseAssetBundle)
            Assets.Library.Release(resPath);
        else if (AssetBundleDepend.Instance.GetOwnerAbHashPathFromResourcePath(CommHelper.FormatResourcePath(resPath)) is { } abPath)
            AssetBundlePool.Instance.UnloadBinAssetBundle(abPath);
        else
            BLogger.Info("Find Assetbundle from respath failed: {0}", resPath);
    }

    public static void UnloadUnusedAb(bool unloadNeverExpireAb)
    {
        if (GameCoreConfig.UseAssetBundle)
            AssetBundlePool.Instance.UnloadAllUnused(unloadNeverExpireAb);
    }

    public static void FreeAllCacheAndGo()
    {
        if (XGoPoolMgr.HasInstance)
            XGoPoolMgr.Instance.FreeAllCacheGo();

        Cache.RemoveAllCache();
    }

    public static void PauseAllCache() => Cache.PauseCache = XGoPoolMgr.Instance.PauseGoPool = true;

    public static void ResumeAllCache() => Cache.PauseCache = XGoPoolMgr.Instance.PauseGoPool = false;

    public static void StartAssetBundleAutoExpire()
    {
        if (GameCoreConfig.UseAssetBundle)
            AssetBundlePool.Instance.StartAutoExpire();
    }

    public static void StopAutoResourceExpire()
    {
        if (GameCoreConfig.UseAssetBundle)
            AssetBundlePool.Instance.StopAutoExpire();
    }

    /// <summary>Does nothing: every bundle can be unloaded at any time.</summary>
    public static void MarkResourceAbHotUnload(string resPath)
    {
    }

    public static void RegPersistResPath(IEnumerable<string> list) => Cache.RegPersistResPath(list);

    public static void RegCacheResPath(string resPath, int cacheTime, int maxPoolCnt, int poolGoFreeTime, int minPoolCnt) =>
        Cache.RegCacheResPath(resPath, cacheTime, maxPoolCnt, poolGoFreeTime, minPoolCnt);

    public static int GetCacheResourceCount() => Cache.GetCacheCount();

    private static void AddToCache(string path, EngineObject asset, LoadFromType from)
    {
        if (Cache.IsNeedCache(path, out var rule))
            Cache.AddCache(path, asset, from, rule.m_cacheTime, false);
    }
}
