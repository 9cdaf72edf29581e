using Engine;

namespace ZorGame;

/// <summary>Cache of loaded assets by path. They are removed after some time without use, except for those with persistent paths.</summary>
public sealed class XResCacheMgr : BSingleton<XResCacheMgr>
{
    private readonly Dictionary<string, ResCacheData> m_cachePool = [], m_persistCachePool = [];
    private readonly List<ResourceCacheConfig> m_needCacheResList = [];

    /// <summary>An asset whose path contains one of these texts stays cached for the whole run.</summary>
    private readonly List<string> m_needPersistResList = [];

    private BTimerTick? m_tickCheckExpire;

    public XResCacheMgr() => _ = XResCacheBehaveCaller.Instance;

    /// <summary>Whether no new assets are cached.</summary>
    public bool PauseCache { get; set; }

    public int CacheCount => m_cachePool.Count;

    public int PersistCount => m_persistCachePool.Count;

    public void Init() => m_tickCheckExpire = new BTimerTick(1, CheckExpireCache);

    public void OnUpdate() => m_tickCheckExpire?.OnUpdate();

    public void RegCacheResPath(string resPath, int cacheTime, int maxPoolCnt, int poolGoFreeTime, int minPoolCnt) =>
        m_needCacheResList.Add(new ResourceCacheConfig(resPath, cacheTime, maxPoolCnt, poolGoFreeTime, minPoolCnt));

    public void RegPersistResPath(IEnumerable<string> list) => m_needPersistResList.AddRange(list);

    /// <summary>Returns the first rule for a path. Persistent paths without a rule have default settings.</summary>
    public bool IsNeedCache(string resPath, out ResourceCacheConfig rule)
    {
        foreach (var candidate in m_needCacheResList)
        {
            if (!resPath.StartsWith(candidate.m_resPath, StringComparison.Ordinal))
                continue;

            rule = candidate;
            return true;
        }

        var isPersistent = IsNeedPersist(resPath);
        rule = isPersistent ? new ResourceCacheConfig(resPath, 0, GameCoreConfig.PersistCachePoolCount, 0, 0) : default;
        return isPersistent;
    }

    public bool IsNeedPersist(string resPath) => m_needPersistResList.Exists(part => resPath.Contains(part, StringComparison.Ordinal));

    /// <param name="forcePersist">Whether to keep it permanently even if its path isn't persistent.</param>
    /// <returns>False only without an asset; true also while caching is paused.</returns>
    public bool AddCache(string resPath, EngineObject? obj, LoadFromType loadFromType, int cacheTime, bool forcePersist)
    {
        BLogger.Assert(loadFromType != LoadFromType.FROM_INVALD);
        if (obj is null)
        {
            BLogger.Info("add cache failed, resPath: {0}", resPath);
            return false;
        }

        if (m_persistCachePool.ContainsKey(resPath))
            return true;

        var isPersistent = forcePersist || IsNeedPersist(resPath);
        if (m_cachePool.TryGetValue(resPath, out var cached))
        {
            if (!isPersistent)
                return true;

            m_cachePool.Remove(resPath);
            m_persistCachePool[resPath] = cached;
        }
        else if (!PauseCache)
        {
            (isPersistent ? m_persistCachePool : m_cachePool)[resPath] = new ResCacheData(obj, loadFromType, cacheTime) { cacheRefreshTime = Clock.Time };
        }

        return true;
    }

    /// <summary>Returns a cached asset and restarts its expiry time.</summary>
    public EngineObject? GetCacheData(string resPath, out LoadFromType loadFromType)
    {
        loadFromType = LoadFromType.FROM_INVALD;
        if (!m_cachePool.TryGetValue(resPath, out var cached) && !m_persistCachePool.TryGetValue(resPath, out cached))
            return null;

        loadFromType = cached.loadFromType;
        cached.cacheRefreshTime = Clock.Time;
        return cached.obj;
    }

    public bool IsResourceCached(string resPath) => m_cachePool.ContainsKey(resPath) || m_persistCachePool.ContainsKey(resPath);

    /// <summary>Removes assets from the cache, except for persistent ones.</summary>
    public void RemoveCache(string resPath) => m_cachePool.Remove(resPath);

    /// <inheritdoc cref="RemoveCache"/>
    public void RemoveAllCache() => m_cachePool.Clear();

    public int GetCacheCount() => CacheCount + PersistCount;

    /// <summary>Removes expired assets. Templates with objects in use are kept, because these return to the pool.</summary>
    private void CheckExpireCache()
    {
        var now = Clock.Time;
        foreach (var (resPath, cached) in m_cachePool.Where(c => c.Value.IsExpired(now)).ToArray())
        {
            if (cached.obj is Template && !XGoPoolMgr.Instance.IsNeedAutoFree(resPath))
            {
                cached.cacheRefreshTime = now;
                continue;
            }

            m_cachePool.Remove(resPath);
            XGoPoolMgr.Instance.FreeGoByResPath(resPath);
        }
    }

    private sealed class ResCacheData(EngineObject obj, LoadFromType loadFromType, int cacheExpireTime)
    {
        public readonly EngineObject obj = obj;
        public readonly LoadFromType loadFromType = loadFromType;
        public float cacheRefreshTime;

        public bool IsExpired(float now) => cacheExpireTime > 0 && now > cacheRefreshTime + cacheExpireTime;
    }
}

/// <summary>Updates the cache every frame.</summary>
public sealed class XResCacheBehaveCaller : BBehaviourSingleton<XResCacheBehaveCaller>
{
    protected override void Start() => XResCacheMgr.Instance.Init();

    protected override void Update() => XResCacheMgr.Instance.OnUpdate();
}
