using System.Collections;
using System.Text;
using Engine;

namespace ZorGame;

/// <summary>Preloading for web builds, which can't load bundles synchronously.</summary>
public sealed partial class AssetBundleLoader
{
    private const string c_fromPreload = "__from_preload";

    private readonly Dictionary<string, AssetPreloadResWebGLItem> m_dictCurrPreloadResource = [], m_dictCurrPreloadScene = [];

    /// <param name="maxPreloadCountOnce">Maximum number of files updated per frame; 0: all.</param>
    /// <param name="progress">Called with the number of finished files and the total number.</param>
    /// <param name="onLoadFailed">Asks the player whether to retry; if null, failed loads are cancelled.</param>
    public IEnumerator PreloadWebGLResList(
        IReadOnlyList<AssetPreloadResWebGLItem> listItem, int maxPreloadCountOnce, Action<int, int>? progress, AssetBundleLoadFailed? onLoadFailed = null)
    {
        if (!GameCoreConfig.UseAssetBundle)
            yield break;

        var stackItem = Pool.PushAbStack();
        var queue = new List<AsyncLoadNode>();
        var collected = new List<AssetPreloadResWebGLItem>();
        try
        {
            CollectAllAssetBundle(stackItem, listItem, queue, collected);
            var failOper = onLoadFailed is null ? null : new AssetBunderLoaderFailOper();
            for (var total = queue.Count; queue.Count > 0;)
            {
                if (failOper is not null)
                    ApplyAnswer(failOper, queue);

                CheckLoadingQueue(stackItem, queue, 0, true, maxPreloadCountOnce, failOper, onLoadFailed);
                progress?.Invoke(total - queue.Count, total);
                yield return null;
            }
        }
        finally
        {
            queue.ForEach(FreeLoadingNode);
            Pool.PopAbStatck(stackItem);
        }

        foreach (var item in collected.Where(static i => i.m_needLoadPrefab))
            yield return LoadTemplate(item);

        collected.ForEach(AddLoadedPreloadResource);
    }

    public IEnumerator PreloadStartupWebGLResList(Action<int, int>? progress, int maxPreloadCountOnce)
    {
        yield return StartRoutine(PreloadWebGLResList(Depend.GetWebGLPreloadResouceList(), maxPreloadCountOnce, progress));
    }

    public static string? GetPreloadAssetBundleName(AssetPreloadResWebGLItem item) => item.m_fromType == AssetBundleLoadFromType.FromScene
        ? AssetBundleUtil.GetPathHash(AssetBundleUtil.NormalScenePath(item.m_resPath))
        : Depend.GetOwnerAbHashPathFromResourcePath(item.m_resPath);

    /// <summary>Keeps the bundle of a preloaded item. If it is already kept, adds the new groups and replaces its use count.</summary>
    public void AddLoadedPreloadResource(AssetPreloadResWebGLItem item)
    {
        var kept = GetCurrPreloadDict(item.m_fromType);
        if (kept.TryGetValue(item.m_resPath, out var before))
        {
            before.AddToGroup(item.m_ownGroupKey);
            before.m_useCount = item.m_useCount;
        }
        else if (GetPreloadAssetBundleName(item) is not { } abPath)
        {
            BLogger.EditorFatal("invalid preload ab path: {0}", item.m_resPath);
        }
        else if (Pool.AddRef(abPath, c_fromPreload))
        {
            kept[item.m_resPath] = item;
        }
    }

    /// <summary>Counts a use of a preloaded item and releases it after the last one.</summary>
    public void CheckClearLoadedPreload(AssetBundleLoadFromType fromType, string fromSource)
    {
        var kept = GetCurrPreloadDict(fromType);
        if (kept.TryGetValue(fromSource, out var item) && item.m_useCount >= 1 && --item.m_useCount == 0)
            ReleasePreload(kept, item);
    }

    /// <summary>Removes a group and releases resources without a group. Those with remaining uses, and scenes, are kept until these are used up.</summary>
    public void ClearWebGLPreload(string groupKey)
    {
        foreach (var item in m_dictCurrPreloadResource.Values.ToArray())
        {
            item.RmvFromGroup(groupKey);
            if (!item.IsInAnyGroup() && item.m_useCount < 0)
                ReleasePreload(m_dictCurrPreloadResource, item);
        }
    }

    public bool IsWebGLPreloaded(AssetBundleLoadFromType fromType, string name) => GetCurrPreloadDict(fromType).ContainsKey(name);

    public bool IsCurrInPreload(string resPath) => m_dictCurrPreloadResource.ContainsKey(resPath);

    public int GetPreloadResourceCount() => m_dictCurrPreloadResource.Count + m_dictCurrPreloadScene.Count;

    public Dictionary<string, AssetPreloadResWebGLItem> GetCurrPreloadDict(AssetBundleLoadFromType fromType) =>
        fromType == AssetBundleLoadFromType.FromScene ? m_dictCurrPreloadScene : m_dictCurrPreloadResource;

    public string GetAllPreloadDebugInfo(AssetBundleLoadFromType fromType)
    {
        var text = new StringBuilder();
        foreach (var (name, item) in GetCurrPreloadDict(fromType))
        {
            text.AppendLine($"{name},use count:{item.m_useCount},GroupCount:{item.m_ownGroupKey.Count}");
            foreach (var key in item.m_ownGroupKey)
                text.AppendLine($"\t-{key}");
        }

        return text.ToString();
    }

    private static void ReleasePreload(Dictionary<string, AssetPreloadResWebGLItem> kept, AssetPreloadResWebGLItem item)
    {
        if (GetPreloadAssetBundleName(item) is { } abPath)
            Pool.DecRef(abPath, c_fromPreload);

        kept.Remove(item.m_resPath);
    }

    private static void ApplyAnswer(AssetBunderLoaderFailOper failOper, List<AsyncLoadNode> queue)
    {
        var isCancelled = failOper.Status == AssetBundleFailOperStatus.StatusConfirmCancel;
        var isRetried = failOper.Status == AssetBundleFailOperStatus.StatusConfrimRetry;
        if (!isCancelled && !isRetried && !failOper.IsTimeOut)
            return;

        if (isCancelled)
            BLogger.Warning("confirm cancel failed loading");

        if (isRetried)
            BLogger.Warning("confirm retry failed loading");

        SetAllLoadFailedNodeStatus(queue, isRetried ? AsyncLoadNodeState.StateConfirmRetry : AsyncLoadNodeState.StateCancelRetry);
        failOper.Status = AssetBundleFailOperStatus.StatuInit;
    }

    private static IEnumerator LoadTemplate(AssetPreloadResWebGLItem item)
    {
        var path = item.m_resPath;
        if (!XResCacheMgr.Instance.IsNeedCache(path, out var rule))
            yield break;

        if (Pool.TryGetAssetBundle(GetPreloadAssetBundleName(item)!)?.LoadAssetAsync(GetResourceFileName(path), typeof(EngineObject)) is not { } load)
        {
            BLogger.Warning("GetAssetBundle failed, res path: {0}, prefab:{1}", path, GetPreloadAssetBundleName(item));
            yield break;
        }

        yield return load;
        if (load.Asset is { } asset)
            XResCacheMgr.Instance.AddCache(path, asset, LoadFromType.FROM_ASSETBUNDLE, rule.m_cacheTime, false);
    }

    /// <summary>Whether a bundle is loaded or preloaded, as web builds can't load it synchronously. Counts as a use of the preloaded item.</summary>
    private bool IsLoadedForWeb(string abPath, AssetBundleLoadFromType fromType, string fromSource)
    {
        if (Pool.TryGetAssetBundle(abPath) is not null)
            return true;

        if (IsWebGLPreloaded(fromType, fromSource))
        {
            CheckClearLoadedPreload(fromType, fromSource);
            return true;
        }

        BLogger.EditorFatal("WebGL not support sync load assetbundle:{0}, from:{1}", MapMd5Name(abPath), fromSource);
        return false;
    }

    private void CollectAllAssetBundle(
        AssetBundleLoadStackItem stackItem, IEnumerable<AssetPreloadResWebGLItem> listItem, List<AsyncLoadNode> queue, List<AssetPreloadResWebGLItem> collected)
    {
        var merge = new HashSet<string>();
        foreach (var item in listItem)
        {
            if (GetPreloadAssetBundleName(item) is not { } abPath)
            {
                BLogger.EditorWarning("Find preload assetbundle failed: {0}", item.m_resPath);
                continue;
            }

            collected.Add(item);
            CollectNodes(stackItem, abPath, $"{abPath}:{item.m_resPath}", queue, merge);
        }
    }
}
