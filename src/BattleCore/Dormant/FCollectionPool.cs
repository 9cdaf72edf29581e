namespace BattleCore;

/// <summary>The free collections of one kind; every one handed out is empty.</summary>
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
