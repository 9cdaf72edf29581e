using System.Numerics;
using Engine;

namespace ZorGame;

/// <summary>
/// Object pools for the instances of templates. Only objects that were registered at their creation can return to the pool, and only
/// while their template is cached.
/// </summary>
public sealed class XGoPoolMgr : BBehaviourSingleton<XGoPoolMgr>
{
    private readonly Dictionary<string, GoPoolNode> m_cacheGo = [];

    /// <summary>All registered objects by instance id, pooled or in use.</summary>
    private readonly Dictionary<int, GoProperty> m_goProperty = [];

    /// <summary>Objects with a delayed release, the earliest first.</summary>
    private readonly List<(float Time, SceneObject Go, GoProperty Property)> m_delayDestroyList = [];

    private Transform? m_poolRootTrans;

    /// <summary>Game time of the last late update.</summary>
    private float m_frameTime;

    public bool LogWhenPoolFull { get; set; } = true;

    /// <summary>Whether released objects are destroyed instead of pooled.</summary>
    public bool PauseGoPool { get; set; }

    public int TotalPoolObjectCount { get; private set; }

    public int DelayDestroyCount => m_delayDestroyList.Count;

    /// <summary>Unused capacity of the list of delayed releases.</summary>
    public int FreedDestroyCount => m_delayDestroyList.Capacity - m_delayDestroyList.Count;

    /// <returns>A pooled object, reset to its initial state; null if there is none.</returns>
    public SceneObject? AllocCacheGo(string resPath, Transform? parentTrans, bool haveLocalPos, Vector3 localPos, Quaternion localRot, bool initEnable)
    {
        if (!m_cacheGo.TryGetValue(resPath, out var pool))
            return null;

        // Restarts the expiry time of the template in the cache.
        XResCacheMgr.Instance.GetCacheData(resPath, out _);
        for (var i = 0; i < pool.m_listGo.Count;)
        {
            var go = pool.m_listGo[i];
            var property = m_goProperty.GetValueOrDefault(go.InstanceId);
            if (go != null && property is not null && WasJustReleased(property))
            {
                i++;
                continue;
            }

            pool.m_listGo[i] = pool.m_listGo[^1];
            pool.m_listGo.RemoveAt(pool.m_listGo.Count - 1);
            TotalPoolObjectCount--;
            if (go == null)
                continue;

            if (property is null)
            {
                BLogger.Warning("AllocCacheGo Find property failed, bug [{0}]", go.Name);
                continue;
            }

            property.isPooled = false;
            if (PauseGoPool)
                RemoveGoProperty(go);

            // The initial scale is that in the world, whatever the new parent's is.
            go.Transform.SetParent(null);
            go.Transform.LocalScale = property.initScale;
            go.Transform.SetParent(parentTrans);
            go.Layer = property.layer;
            if (haveLocalPos)
            {
                go.Transform.LocalPosition = localPos;
                go.Transform.LocalRotation = localRot;
            }

            go.SetActive(initEnable);
            return go;
        }

        return null;
    }

    /// <summary>Returns an object to its pool. Does nothing if it is already there.</summary>
    /// <returns>False if it was destroyed instead.</returns>
    public bool AddCacheGo(SceneObject go, GoProperty property)
    {
        if (property.isPooled)
            return true;

        m_delayDestroyList.RemoveAll(d => ReferenceEquals(d.Go, go));
        if (m_poolRootTrans.OrNull() is not { } root)
        {
            DoDestroy(go);
            return false;
        }

        go.SetActive(false);
        var pool = GetOrNewResourceNode(property.resPath);
        if (!pool.AddCacheGo(go, m_frameTime))
        {
            if (LogWhenPoolFull)
                BLogger.Info("cache is full, ResPath[{0}] Max cache count:{1}", property.resPath, pool.MaxCacheCnt);

            DoDestroy(go);
            return false;
        }

        go.Transform.SetParent(root, false);
        property.frameTime = m_frameTime;
        property.isPooled = true;
        AddGoProperty(go, property);
        TotalPoolObjectCount++;
        return true;
    }

    /// <summary>Returns an object to its pool after a delay in seconds of game time.</summary>
    public void DelayDestroy(SceneObject go, GoProperty property, float delayTime)
    {
        if (property.isPooled)
            return;

        if (delayTime <= 0.001f)
        {
            AddCacheGo(go, property);
            return;
        }

        var time = Clock.Time + delayTime;
        var at = m_delayDestroyList.FindIndex(d => d.Time >= time);
        m_delayDestroyList.Insert(at < 0 ? m_delayDestroyList.Count : at, (time, go, property));
    }

    public void ClearAllDelayDestroy() => ReturnDelayed(float.PositiveInfinity);

    /// <summary>Registers a new object, so that it can return to the pool.</summary>
    public void AddNewRecycleProperty(SceneObject go, string resPath, Vector3 initScale)
    {
        if (!PauseGoPool)
            AddGoProperty(go, new GoProperty(resPath, go.Layer, initScale) { frameTime = m_frameTime });
    }

    /// <returns>False if the object must be destroyed; it is then no longer registered.</returns>
    public bool IsNeedRecycle(SceneObject go, out GoProperty? property, bool forceNoPool)
    {
        if (!m_goProperty.TryGetValue(go.InstanceId, out property))
            return false;

        if (!PauseGoPool && !forceNoPool && XResCacheMgr.Instance.IsResourceCached(property.resPath))
            return true;

        RemoveGoProperty(go);
        return false;
    }

    /// <summary>Destroys the pooled objects of a template. None of its objects may be in use.</summary>
    public void FreeGoByResPath(string resPath)
    {
        if (!m_cacheGo.TryGetValue(resPath, out var pool))
            return;

        BLogger.Assert(pool.m_listGo.Count >= pool.m_goRefCnt);
        Empty(pool);
        m_cacheGo.Remove(resPath);
    }

    /// <summary>Empties all pools. Objects in use are destroyed when they are released.</summary>
    public void FreeAllCacheGo()
    {
        foreach (var pool in m_cacheGo.Values)
            Empty(pool);

        m_cacheGo.Clear();
        m_goProperty.Clear();
    }

    /// <summary>Whether no object of the template is in use.</summary>
    public bool IsNeedAutoFree(string resPath) => !m_cacheGo.TryGetValue(resPath, out var pool) || pool.m_listGo.Count >= pool.m_goRefCnt;

    public bool IsExistInCache(string resPath) => m_cacheGo.TryGetValue(resPath, out var pool) && pool.m_goRefCnt > 0;

    protected override void Awake()
    {
        var root = new SceneObject("_XG_GO_POOL_ROOT");
        root.KeepAcrossScenes();
        m_poolRootTrans = root.Transform;
    }

    protected override void Update()
    {
        ReturnDelayed(Clock.Time);
        if (XResource.PoolCacheFreeEnable)
            CheckPoolCacheFree();
    }

    protected override void LateUpdate() => m_frameTime = Clock.Time;

    protected override void OnDestroy() => m_poolRootTrans = null;

    /// <summary>Whether the object was released less than PoolWaitReuseTime seconds ago, so that its last user may still touch it.</summary>
    private bool WasJustReleased(GoProperty property) => property.frameTime <= m_frameTime && m_frameTime <= property.frameTime + XResource.PoolWaitReuseTime;

    private void ReturnDelayed(float now)
    {
        while (m_delayDestroyList.Count > 0 && m_delayDestroyList[0].Time <= now)
        {
            var (_, go, property) = m_delayDestroyList[0];
            m_delayDestroyList.RemoveAt(0);
            if (go != null)
            {
                AddCacheGo(go, property);
                continue;
            }

            BLogger.Warning("delay destroy gameobject is freed: {0}", property.resPath);
            RemoveGoProperty(go!);
        }
    }

    /// <summary>Empties the pools to which no object has returned for some time.</summary>
    private void CheckPoolCacheFree()
    {
        foreach (var (resPath, pool) in m_cacheGo)
        {
            if (!pool.IsIdle(m_frameTime))
                continue;

            Empty(pool);
            m_cacheGo.Remove(resPath);
        }
    }

    private void Empty(GoPoolNode pool)
    {
        TotalPoolObjectCount -= pool.m_listGo.Count;
        foreach (var go in pool.m_listGo)
            DoDestroy(go);

        pool.m_listGo.Clear();
    }

    private GoPoolNode GetOrNewResourceNode(string resPath)
    {
        if (m_cacheGo.TryGetValue(resPath, out var pool))
            return pool;

        XResCacheMgr.Instance.IsNeedCache(resPath, out var rule);
        return m_cacheGo[resPath] = new GoPoolNode(rule);
    }

    private void AddGoProperty(SceneObject go, GoProperty property)
    {
        if (m_goProperty.TryAdd(go.InstanceId, property))
            GetOrNewResourceNode(property.resPath).m_goRefCnt++;
    }

    private void RemoveGoProperty(SceneObject go)
    {
        if (m_goProperty.Remove(go.InstanceId, out var property))
            GetOrNewResourceNode(property.resPath).m_goRefCnt--;
    }

    private void DoDestroy(SceneObject go)
    {
        RemoveGoProperty(go);
        EngineObject.Destroy(go);
    }
}
