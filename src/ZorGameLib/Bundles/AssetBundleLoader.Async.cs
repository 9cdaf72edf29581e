using System.Collections;
using Engine;

namespace ZorGame;

/// <summary>Asynchronous loading.</summary>
public sealed partial class AssetBundleLoader
{
    private const string c_fromLoadResource = "__from_load_resource";

    private readonly ResourceLoadingList m_resourceLoading = new();

    public bool IsHaveLoadingTask() => m_resourceLoading.Count > 0;

    public int GetAsyncLoadingResourceCount() => m_resourceLoading.Count;

    /// <inheritdoc cref="LoadAssetBundleAsync"/>
    public Routine StartLoadAssetBundleAsync(
        string abPath, Action<float>? progress = null, Action<string, AssetBundle?>? loadedAction = null, string? debugFrom = null, bool loadAsFast = false) =>
        StartRoutine(LoadAssetBundleAsync(abPath, progress, loadedAction, intervalDur: 1 / 60f, debugFrom, loadAsFast));

    /// <summary>Loads a bundle and its dependencies asynchronously. Each file is only opened once, even if several loads need it.</summary>
    /// <param name="progress">Called with the progress from 0 to 1; not called if everything is already loaded.</param>
    /// <param name="loadedAction">Called with the bundle; null if it can't be opened.</param>
    /// <param name="intervalDur">Time limit per frame in seconds.</param>
    /// <param name="loadAsFast">Ignores the time limit.</param>
    public IEnumerator LoadAssetBundleAsync(
        string abPath, Action<float>? progress, Action<string, AssetBundle?>? loadedAction, float intervalDur, string? debugFrom, bool loadAsFast)
    {
        var stackItem = Pool.PushAbStack();
        var queue = new List<AsyncLoadNode>();
        try
        {
            CollectNodes(stackItem, abPath, string.IsNullOrEmpty(debugFrom) ? abPath : $"{abPath}:{debugFrom}", queue, []);
            for (var total = queue.Count; queue.Count > 0;)
            {
                CheckLoadingQueue(stackItem, queue, intervalDur, loadAsFast);
                progress?.Invoke((total - queue.Count) / (float)total);
                if (queue.Count > 0)
                    yield return null;
            }
        }
        finally
        {
            queue.ForEach(FreeLoadingNode);
            Pool.PopAbStatck(stackItem);
        }

        loadedAction?.Invoke(abPath, Pool.TryGetAssetBundle(abPath));
    }

    /// <inheritdoc cref="LoadResoruceAsync"/>
    public Routine StartLoadResourceAsync(
        string resPath, Type type, Action<float>? progress = null, Action<EngineObject?>? loadedAction = null, BAsyncOper? oper = null) =>
        StartRoutine(LoadResoruceAsync(resPath, type, progress, loadedAction, oper));

    /// <summary>Loads an asset asynchronously. Waits while too many other loads are running.</summary>
    /// <param name="oper">If it is cancelled before the load starts, nothing is opened.</param>
    public IEnumerator LoadResoruceAsync(string resPath, Type type, Action<float>? progress, Action<EngineObject?>? loadedAction, BAsyncOper? oper)
    {
        if (Depend.GetOwnerAbHashPathFromResourcePath(resPath) is not { } abPath)
        {
            BLogger.Info("XResource.Load({0}) failed, cant find asset bundle", resPath);
            loadedAction?.Invoke(null);
            yield break;
        }

        var operId = oper?.CurrOperId ?? 0;
        yield return null;
        while ((GameCoreConfig.EnableResourceAsyncLimit && m_resourceLoading.IsFull) || m_resourceLoading.Contains(resPath))
            yield return null;

        // Without a callback the load only fills the cache, which later requests use, too.
        if (oper is not null && loadedAction is not null && !oper.IsCurrOperValid(operId))
        {
            loadedAction(null);
            yield break;
        }

        if (XResCacheMgr.Instance.GetCacheData(resPath, out _) is not null)
        {
            yield return null;
            if (XResCacheMgr.Instance.GetCacheData(resPath, out _) is { } cached)
            {
                loadedAction?.Invoke(cached);
                yield break;
            }
        }

        EngineObject? asset = null;
        m_resourceLoading.Add(resPath);
        try
        {
            yield return LoadFromBundle(abPath, resPath, type, progress, loaded => asset = loaded);
        }
        finally
        {
            m_resourceLoading.Remove(resPath);
        }

        loadedAction?.Invoke(asset);
    }

    private IEnumerator LoadFromBundle(string abPath, string resPath, Type type, Action<float>? progress, Action<EngineObject?> loaded)
    {
        var watch = new BTickWatcher();
        var isHeld = false;
        yield return LoadAssetBundleAsync(
            abPath, progress, (_, bundle) => isHeld = bundle is not null && Pool.AddRef(abPath, c_fromLoadResource),
            intervalDur: 0.01f, resPath, loadAsFast: false);
        if (Pool.TryGetAssetBundle(abPath) is not { } assetBundle)
        {
            BLogger.Info("Load resource async failed, AbPath[{0}] Resource Name[{1}]", MapMd5Name(abPath), resPath);
            yield break;
        }

        try
        {
            yield return assetBundle.LoadAssetAsync(GetResourceFileName(resPath), type);
        }
        finally
        {
            if (isHeld)
                Pool.DecRef(abPath, c_fromLoadResource);
        }

        if (AssetBundleUtil.traceAssetBundleDebug)
            BLogger.Info("LoadAssetAsync {0} used time: {1}", resPath, watch.ElapseTime());

        if (Pool.TryGetAssetBundle(abPath) is null)
            BLogger.Warning("AssetBundle LoadAsync failed, AbPath[{0}] Resource Name[{1}] AssetBundle is unloaded", MapMd5Name(abPath), resPath);
        else
            loaded(assetBundle.LoadAsset(GetResourceFileName(resPath), type));
    }

    /// <summary>References the loaded ones among a bundle and its dependencies, and queues the others.</summary>
    /// <param name="merge">Bundles that were already handled.</param>
    private void CollectNodes(AssetBundleLoadStackItem stackItem, string abPath, string debugFrom, List<AsyncLoadNode> queue, HashSet<string> merge)
    {
        foreach (var path in GetAbAllDependList(abPath).Where(merge.Add))
        {
            if (Pool.TryGetAssetBundle(path) is not null)
                Pool.BindAbToStack(stackItem, path);
            else
                queue.Add(AllocLoadingNode(path, debugFrom));
        }
    }
}
