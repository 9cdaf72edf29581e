using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Finds the points of a figure that things can be attached to. What is looked for by name is remembered, also when it isn't there.</summary>
public sealed class GoDummyPoint
{
    private readonly Dictionary<DummyPoint, Transform?> m_dummyCacheMap = [];
    private readonly Dictionary<DummyPoint, Transform> m_staticDummyCacheMap = [];
    private Transform? m_goRootTrans;

    /// <summary>Looks anew, below <paramref name="root"/>.</summary>
    public void Refresh(Transform? root)
    {
        m_goRootTrans = root;
        m_dummyCacheMap.Clear();
    }

    /// <summary>Goes before the figure's own point of that name.</summary>
    public void AddStaticDummyPoint(DummyPoint id, Transform transform) => m_staticDummyCacheMap.Add(id, transform);

    public void Clear()
    {
        Refresh(null);
        m_staticDummyCacheMap.Clear();
    }

    public Transform? GetDummyPoint(DummyPoint id)
    {
        if (id == DummyPoint.DM_NONE) return null;
        if (m_staticDummyCacheMap.TryGetValue(id, out var known) || m_dummyCacheMap.TryGetValue(id, out known)) return known;
        return m_dummyCacheMap[id] = AvatarDefine.GetDummyPointName((int)id) is { } name ? m_goRootTrans.OrNull()?.FindDeep(name) : null;
    }
}
