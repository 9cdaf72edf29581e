namespace BattleCore;

/// <summary>A pool of simple objects, which aren't reset. The last one returned is reused first.</summary>
public sealed class FDataPool<T> where T : class, new()
{
    private readonly List<T> m_objPool = [];

    public T Alloc()
    {
        var last = m_objPool.Count - 1;
        if (last < 0)
            return new T();

        var obj = m_objPool[last];
        m_objPool.RemoveAt(last);
        return obj;
    }

    public void Free(T? obj)
    {
        if (obj is not null)
            m_objPool.Add(obj);
    }

    public void Clear() => m_objPool.Clear();
}
