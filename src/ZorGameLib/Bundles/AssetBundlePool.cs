using System.Text;

namespace ZorGame;

/// <summary>
/// All loaded bundles with named references. A bundle without references is unused: it is unloaded by the next clean-up or after
/// some time, unless it is persistent.
/// </summary>
public sealed partial class AssetBundlePool : BBehaviourSingleton<AssetBundlePool>
{
    private const string c_fromStack = "__from_stack", c_fromNeverExpire = "__from_never_expire";

    private readonly Dictionary<string, AssetBundleInfo> m_allAssetBundle = [];
    private readonly HashSet<string> m_persitAssetBundle = [];
    private readonly List<string> m_neverExpireAssetBundleList = [];
    private readonly AssetBundlePoolStat m_stat = new();

    /// <summary>Bundles that stay loaded, by their names or the beginnings of these.</summary>
    private readonly List<string> m_mapNeedPersistPath = [];
    private readonly List<AssetBundleLoadStackItem> m_listAllocStack = [];
    private readonly HashSet<string> m_unusedRefAbSet = [];

    /// <summary>Returns a loaded bundle and restarts its expiry time.</summary>
    public AssetBundle? TryGetAssetBundle(string abPath)
    {
        if (!m_allAssetBundle.TryGetValue(abPath, out var info))
            return null;

        info.Refresh();
        return info.m_assetBundle;
    }

    /// <summary>Begins a load. No bundle expires until <see cref="PopAbStatck"/>.</summary>
    public AssetBundleLoadStackItem PushAbStack()
    {
        var stackItem = new AssetBundleLoadStackItem();
        m_listAllocStack.Add(stackItem);
        return stackItem;
    }

    /// <summary>Ends a load: its bundles reference their dependencies, then the references of the load are removed.</summary>
    public void PopAbStatck(AssetBundleLoadStackItem stackItem)
    {
        if (!m_listAllocStack.Remove(stackItem))
            return;

        foreach (var abPath in stackItem.m_listAbPath)
        {
            if (!m_allAssetBundle.TryGetValue(abPath, out var info))
            {
                BLogger.Warning("PopAbStatck faield, get asetbundle failed: {0}", NameOf(abPath));
                continue;
            }

            foreach (var dep in AssetBundleDepend.Instance.GetAssetDeps(abPath) ?? [])
            {
                if (dep == abPath || !m_allAssetBundle.TryGetValue(dep, out var needed) || info.m_listAddRefer.Contains(needed))
                    continue;

                info.m_listAddRefer.Add(needed);
                AddRef(needed, abPath);
            }

            DecRef(info, c_fromStack);
        }

        stackItem.Reset();
    }

    public void BindAbToStack(AssetBundleLoadStackItem stackItem, string abPath)
    {
        if (!stackItem.PushAssetBundle(abPath))
            return;

        var isLoaded = AddRef(abPath, c_fromStack);
        BLogger.Assert(isLoaded);
    }

    /// <summary>Adds an opened bundle to the pool.</summary>
    public void BindAssetsToPool(AssetBundleLoadStackItem stackItem, string abPath, AssetBundle? assetBundle, bool persist, string? debugFrom)
    {
        if (assetBundle is null)
        {
            BLogger.Warning("BindAssetsToPool failed. AssetBundle is null, abPath: {0}", abPath);
            return;
        }

        if (m_allAssetBundle.TryGetValue(abPath, out var info))
        {
            BLogger.Assert(ReferenceEquals(info.m_assetBundle, assetBundle));
        }
        else
        {
            m_allAssetBundle[abPath] = info = new AssetBundleInfo(abPath, assetBundle, debugFrom);
            BindAbToStack(stackItem, abPath);
            if (AssetBundleDepend.Instance.IsNeverExpireAb(abPath))
            {
                AddRef(info, c_fromNeverExpire);
                m_neverExpireAssetBundleList.Add(abPath);
            }
        }

        info.Refresh();
        if (info.m_persist || !(persist || IsNeedPersistAb(abPath)))
            return;

        info.m_persist = true;
        m_persitAssetBundle.Add(abPath);
        m_unusedRefAbSet.Remove(abPath);
    }

    /// <returns>False if the bundle isn't loaded.</returns>
    public bool AddRef(string abPath, string fromSource)
    {
        if (m_allAssetBundle.TryGetValue(abPath, out var info))
        {
            AddRef(info, fromSource);
            return true;
        }

        BLogger.Warning("Add refer failed, find abpath error: {0}", NameOf(abPath));
        return false;
    }

    public void DecRef(string abPath, string fromSource)
    {
        if (m_allAssetBundle.TryGetValue(abPath, out var info))
            DecRef(info, fromSource);
    }

    /// <summary>Whether the bundle is persistent and its dependencies have been loaded.</summary>
    public bool IsAssetBundleDependLoad(string abPath) => m_allAssetBundle.TryGetValue(abPath, out var info) && info.m_persitAndLoadAllDep;

    public void MarkAssetBundleDependLoad(string abPath)
    {
        if (IsNeedPersistAb(abPath) && m_allAssetBundle.TryGetValue(abPath, out var info))
            info.m_persitAndLoadAllDep = true;
    }

    /// <summary>Marks bundles and their dependencies as persistent: they stay loaded when nothing uses them.</summary>
    public void RegPersistAssetBundlePath(List<string> listAbPath)
    {
        foreach (var abPath in listAbPath.SelectMany(AssetBundleDepend.Instance.GetAssetAllDeps))
        {
            if (!m_mapNeedPersistPath.Contains(abPath))
                m_mapNeedPersistPath.Add(abPath);
        }
    }

    public bool IsNeedPersistAb(string abPath) =>
        abPath == AssetBundleUtil.GetShaderBundlePath() || m_mapNeedPersistPath.Exists(p => abPath.StartsWith(p, StringComparison.Ordinal));

    public int GetAllAssetBundleCount() => m_allAssetBundle.Count;

    /// <summary>Updates and returns the statistics; always the same object.</summary>
    public AssetBundlePoolStat GetStat()
    {
        m_stat.assetBundleCount = m_allAssetBundle.Count;
        m_stat.loadingResourceCount = AssetBundleLoader.Instance.GetAsyncLoadingResourceCount();
        m_stat.noClearnAssetBundleCout = m_persitAssetBundle.Count;
        m_stat.prefabCacheCount = XResCacheMgr.Instance.GetCacheCount();
        m_stat.abLoadingStackCount = m_listAllocStack.Count;
        m_stat.abUnusedCount = m_unusedRefAbSet.Count;
        return m_stat;
    }

    public List<string> GetAllPersistAssetBundle() => [.. m_persitAssetBundle];

    public List<string> GetAllNoExpireCacheAssetBundle() => [.. m_neverExpireAssetBundleList];

    /// <summary>Lists all bundles with their references, persistent ones first.</summary>
    public string GetAllAssetBundleDebugInfo()
    {
        var text = new StringBuilder();
        foreach (var (title, persist) in new[] { ("persistCount", true), ("normalCount", false) })
        {
            var bundles = m_allAssetBundle.Values.Where(b => b.m_persist == persist).ToArray();
            foreach (var b in bundles)
            {
                var isUnused = m_unusedRefAbSet.Contains(b.m_assetMd5Path);
                text.Append($"{b.m_assetMd5Path},ref count:{b.RefCnt},persist:{b.m_persist},unused set:{isUnused}, from:{b.m_debugFrom}\n");
                foreach (var holder in b.ReferredBy)
                    text.Append($"\t-{holder}\n");
            }

            text.Append($"--------------------------{title}:{bundles.Length}{(persist ? "\n" : "")}");
        }

        return text.ToString();
    }

    /// <summary>Whether a bundle is loaded but unused. False for unloaded ones, as the same bundle may have been loaded again.</summary>
    private static bool IsUnusedAb(AssetBundleInfo info) => info is { m_persist: false, RefCnt: < 1, m_assetBundle: not null };

    private static string NameOf(string abPath) => AssetBundleLoader.Instance.MapMd5Name(abPath);

    private void AddRef(AssetBundleInfo info, string fromSource)
    {
        info.AddRef(fromSource);
        m_unusedRefAbSet.Remove(info.m_assetMd5Path);
    }

    private void DecRef(AssetBundleInfo info, string fromSource)
    {
        info.DecRef(fromSource);
        if (IsUnusedAb(info))
            m_unusedRefAbSet.Add(info.m_assetMd5Path);
    }
}
