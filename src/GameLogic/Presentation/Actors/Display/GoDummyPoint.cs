using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Finds the dummy points of a model, to which other objects are attached. Results are cached, also for missing points.</summary>
public sealed class GoDummyPoint
{
    private readonly Dictionary<DummyPoint, Transform?> m_dummyCacheMap = [];
    private readonly Dictionary<DummyPoint, Transform> m_staticDummyCacheMap = [];
    private Transform? m_goRootTrans;

    /// <summary>Clears the cache and searches below <paramref name="root"/> from now on.</summary>
    public void Refresh(Transform? root)
    {
        m_goRootTrans = root;
        m_dummyCacheMap.Clear();
    }

    /// <summary>Adds a point that takes precedence over the model's own point with this id.</summary>
    public void AddStaticDummyPoint(DummyPoint id, Transform transform) => m_staticDummyCacheMap.Add(id, transform);

    public void Clear()
    {
        Refresh(null);
        m_staticDummyCacheMap.Clear();
    }

    public Transform? GetDummyPoint(DummyPoint id)
    {
        if (id == DummyPoint.DM_NONE)
            return null;

        if (m_staticDummyCacheMap.TryGetValue(id, out var known) || m_dummyCacheMap.TryGetValue(id, out known))
            return known;

        return m_dummyCacheMap[id] = AvatarDefine.GetDummyPointName((int)id) is { } name ? m_goRootTrans.OrNull()?.FindDeep(name) : null;
    }
}
