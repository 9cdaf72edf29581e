using Engine;

namespace ZorGame;

/// <summary>Keeps loaded assets by path. Most go when they weren't used for a while, those of lasting paths never.</summary>
public sealed class XResCacheMgr : BSingleton<XResCacheMgr>
{
    private readonly Dictionary<string, ResCacheData> m_cachePool = [], m_persistCachePool = [];
    private readonly List<ResourceCacheConfig> m_needCacheResList = [];

    /// <summary>An asset whose path contains one of these texts stays cached for the whole run.</summary>
    private readonly List<string> m_needPersistResList = [];

    private BTimerTick? m_tickCheckExpire;

    public XResCacheMgr() => _ = XResCacheBehaveCaller.Instance;

    /// <summary>Nothing new is kept.</summary>
    public bool PauseCache { get; set; }

    public int CacheCount => m_cachePool.Count;

    public int PersistCount => m_persistCachePool.Count;

    public void Init() => m_tickCheckExpire = new BTimerTick(1, CheckExpireCache);

    public void OnUpdate() => m_tickCheckExpire?.OnUpdate();

    public void RegCacheResPath(string resPath, int cacheTime, int maxPoolCnt, int poolGoFreeTime, int minPoolCnt) =>
        m_needCacheResList.Add(new ResourceCacheConfig(resPath, cacheTime, maxPoolCnt, poolGoFreeTime, minPoolCnt));

    public void RegPersistResPath(IEnumerable<string> list) => m_needPersistResList.AddRange(list);

    /// <summary>Of several rules for a path the first counts. A lasting path without a rule has a large pool.</summary>
    public bool IsNeedCache(string resPath, out ResourceCacheConfig rule)
    {
        foreach (var candidate in m_needCacheResList)
        {
            if (!resPath.StartsWith(candidate.m_resPath, StringComparison.Ordinal)) continue;
            rule = candidate;
            return true;
        }

        var isLasting = IsNeedPersist(resPath);
        rule = isLasting ? new ResourceCacheConfig(resPath, 0, GameCoreConfig.PersistCachePoolCount, 0, 0) : default;
        return isLasting;
    }

    public bool IsNeedPersist(string resPath) => m_needPersistResList.Exists(part => resPath.Contains(part, StringComparison.Ordinal));

    /// <param name="forcePersist">Keeps it for the whole run, whatever its path.</param>
    public bool AddCache(string resPath, EngineObject? obj, LoadFromType loadFromType, int cacheTime, bool forcePersist)
    {
        BLogger.Assert(loadFromType != LoadFromType.FROM_INVALD);
        if (obj is null)
        {
            BLogger.Info("add cache failed, resPath: {0}", resPath);
            return false;
        }

        if (m_persistCachePool.ContainsKey(resPath)) return true;
        var isLasting = forcePersist || IsNeedPersist(resPath);
        if (m_cachePool.TryGetValue(resPath, out var cached))
        {
            if (!isLasting) return true;
            m_cachePool.Remove(resPath);
            m_persistCachePool[resPath] = cached;
        }
        else if (!PauseCache)
        {
            (isLasting ? m_persistCachePool : m_cachePool)[resPath] = new ResCacheData(obj, loadFromType, cacheTime) { cacheRefreshTime = Clock.Time };
        }

        return true;
    }

    /// <summary>Counts as a use.</summary>
    public EngineObject? GetCacheData(string resPath, out LoadFromType loadFromType)
    {
        loadFromType = LoadFromType.FROM_INVALD;
        if (!m_cachePool.TryGetValue(resPath, out var cached) && !m_persistCachePool.TryGetValue(resPath, out cached)) return null;
        loadFromType = cached.loadFromType;
        cached.cacheRefreshTime = Clock.Time;
        return cached.obj;
    }

    public bool IsResourceCached(string resPath) => m_cachePool.ContainsKey(resPath) || m_persistCachePool.ContainsKey(resPath);

    /// <summary>Lasting assets stay.</summary>
    public void RemoveCache(string resPath) => m_cachePool.Remove(resPath);

    /// <inheritdoc cref="RemoveCache"/>
    public void RemoveAllCache() => m_cachePool.Clear();

    public int GetCacheCount() => CacheCount + PersistCount;

    /// <summary>A template whose copies are in use stays: they come back to its pool.</summary>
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

/// <summary>Lets the cache look for expired assets.</summary>
public sealed class XResCacheBehaveCaller : BBehaviourSingleton<XResCacheBehaveCaller>
{
    protected override void Start() => XResCacheMgr.Instance.Init();

    protected override void Update() => XResCacheMgr.Instance.OnUpdate();
}
