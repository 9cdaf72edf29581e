using ZorGame;

namespace Q9Game;

/// <summary>An object pool for one type. Return each object only once, and don't use it afterwards.</summary>
public sealed class GameMemPool<T> : Singleton<GameMemPool<T>>, DMemPoolBase where T : IMemPoolObject, new()
{
    private readonly List<T> m_objPool = [];

    public GameMemPool() => DMemPoolMgr.Instance.RegMemPool(this);

    /// <summary>Returns an object from the pool, or a new one.</summary>
    public T Alloc()
    {
        T obj;
        if (m_objPool.Count == 0)
        {
            obj = new();
        }
        else
        {
            obj = m_objPool[^1];
            m_objPool.RemoveAt(m_objPool.Count - 1);
        }

        obj.InitFromPool();
        return obj;
    }

    public void Free(T? obj)
    {
        if (obj is null)
            return;

        obj.Destroy();
        m_objPool.Add(obj);
    }

    public void ClearPool()
    {
        BLogger.Info("clear memory[{0}] count[{1}]", typeof(T).FullName, m_objPool.Count);
        m_objPool.Clear();
    }
}
