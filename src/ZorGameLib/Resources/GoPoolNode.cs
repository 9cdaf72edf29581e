using System.Numerics;
using Engine;

namespace ZorGame;

/// <summary>The resting copies of one template.</summary>
public sealed class GoPoolNode(ResourceCacheConfig rule)
{
    public readonly List<SceneObject> m_listGo = [];

    /// <summary>Copies that can come back, resting or in use.</summary>
    public int m_goRefCnt;

    private float m_poolGoRefreshTime;

    /// <returns>False when the pool is full.</returns>
    public bool AddCacheGo(SceneObject go, float now)
    {
        if (m_listGo.Count >= rule.m_maxPoolCnt) return false;
        m_listGo.Add(go);
        m_poolGoRefreshTime = now;
        return true;
    }

    public int MaxCacheCnt => rule.m_maxPoolCnt;

    public bool IsIdle(float now) => rule.m_poolGoFreeTime > 0 && m_poolGoRefreshTime + rule.m_poolGoFreeTime < now;
}

/// <summary>What a copy of a template needs to become like new.</summary>
public sealed class GoProperty(string resPath, int layer, Vector3 initScale)
{
    public readonly string resPath = resPath;
    public readonly int layer = layer;
    public readonly Vector3 initScale = initScale;

    /// <summary>When it was made or came back.</summary>
    public float frameTime;

    /// <summary>It lies in its pool.</summary>
    public bool isResting;
}
