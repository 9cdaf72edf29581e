namespace BattleCore;

/// <summary>Free objects without any preparation; the last one freed is the first handed out.</summary>
public sealed class FDataPool<T> where T : class, new()
{
    private readonly List<T> m_objPool = [];

    public T Alloc()
    {
        int last = m_objPool.Count - 1;
        if (last < 0)
            return new T();

        T obj = m_objPool[last];
        m_objPool.RemoveAt(last);
        return obj;
    }

    public void Free(T? obj)
    {
        if (obj != null)
            m_objPool.Add(obj);
    }

    public void Clear() => m_objPool.Clear();
}
