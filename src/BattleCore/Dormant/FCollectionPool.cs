namespace BattleCore;

/// <summary>A pool of collections, which are cleared when they are returned.</summary>
public sealed class FCollectionPool<T, E> : FMemPoolBase where T : class, ICollection<E>, new()
{
    private readonly FDataPool<T> m_objPool = new();

    public T Alloc() => m_objPool.Alloc();

    public void Free(T? collection)
    {
        collection?.Clear();
        m_objPool.Free(collection);
    }

    public void ClearPool() => m_objPool.Clear();
}
