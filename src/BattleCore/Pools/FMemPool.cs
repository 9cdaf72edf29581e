/*
 * Wraps FDataPool so that InitFromPool runs on new and reused objects alike, and Destroy runs
 * before an object is stored; freeing null does nothing.
 */
namespace BattleCore;

/// <summary>A pool of objects of one class.</summary>
public sealed class FMemPool<T> : FMemPoolBase where T : class, FMemPoolObject, new()
{
    private readonly FDataPool<T> m_objPool = new();

    public T Alloc()
    {
        var obj = m_objPool.Alloc();
        obj.InitFromPool();
        return obj;
    }

    public void Free(T? obj)
    {
        obj?.Destroy();
        m_objPool.Free(obj);
    }

    public void ClearPool() => m_objPool.Clear();
}
