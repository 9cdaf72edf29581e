using System.Numerics;
using Engine;

namespace ZorGame;

/// <summary>Pool of unused instances of one template.</summary>
public sealed class GoPoolNode(ResourceCacheConfig rule)
{
    public readonly List<SceneObject> m_listGo = [];

    /// <summary>Number of the pool's instances, unused and in use.</summary>
    public int m_goRefCnt;

    private float m_poolGoRefreshTime;

    /// <returns>False if the pool is full.</returns>
    public bool AddCacheGo(SceneObject go, float now)
    {
        if (m_listGo.Count >= rule.m_maxPoolCnt)
            return false;

        m_listGo.Add(go);
        m_poolGoRefreshTime = now;
        return true;
    }

    public int MaxCacheCnt => rule.m_maxPoolCnt;

    public bool IsIdle(float now) => rule.m_poolGoFreeTime > 0 && m_poolGoRefreshTime + rule.m_poolGoFreeTime < now;
}

/// <summary>Values that a pooled instance is reset to when it is reused.</summary>
public sealed class GoProperty(string resPath, int layer, Vector3 initScale)
{
    public readonly string resPath = resPath;
    public readonly int layer = layer;
    public readonly Vector3 initScale = initScale;

    /// <summary>Time when it was created or last returned to the pool.</summary>
    public float frameTime;

    /// <summary>Whether the object is in its pool.</summary>
    public bool isPooled;
}
