using System.Runtime.CompilerServices;

namespace BattleCore;

/// <summary>
/// The object pools of one battle. They belong to the battle's context, so that simultaneous battles never share objects. A
/// single pool must be used by one thread at a time; looking up pools is possible while the frame's job runs.
/// </summary>
public sealed class FMemPoolMgr
{
    private static int s_poolKinds;

    private readonly List<FMemPoolBase> m_listPool = [];
    private FMemPoolBase?[] m_poolByKind = [];

    public T Alloc<T>() where T : class, FMemPoolObject, new() => Pool<FMemPool<T>>().Alloc();

    public void Free<T>(T? obj) where T : class, FMemPoolObject, new() => Pool<FMemPool<T>>().Free(obj);

    /// <summary>Returns the battle's pool of this type. It is created on first use.</summary>
    public TPool Pool<TPool>() where TPool : class, FMemPoolBase, new()
    {
        var pools = m_poolByKind;
        var kind = PoolKind<TPool>.Index;
        return kind < pools.Length && pools[kind] is { } pool ? Unsafe.As<TPool>(pool) : CreatePool<TPool>(kind);
    }

    public void RegMemPool(FMemPoolBase pool)
    {
        lock (m_listPool)
            m_listPool.Add(pool);
    }

    /// <summary>Clears all pools in the order of their registration.</summary>
    public void ClearAllPool()
    {
        lock (m_listPool)
        {
            foreach (var pool in m_listPool)
                pool.ClearPool();
        }
    }

    private TPool CreatePool<TPool>(int kind) where TPool : class, FMemPoolBase, new()
    {
        lock (m_listPool)
        {
            if (kind < m_poolByKind.Length && m_poolByKind[kind] is TPool existing)
                return existing;

            var pool = new TPool();
            RegMemPool(pool);

            // Reading isn't locked, so fill the new array completely before assigning it.
            var pools = new FMemPoolBase?[Math.Max(m_poolByKind.Length, kind + 1)];
            m_poolByKind.CopyTo(pools, 0);
            pools[kind] = pool;
            Volatile.Write(ref m_poolByKind, pools);
            return pool;
        }
    }

    private static class PoolKind<TPool>
    {
        public static readonly int Index = Interlocked.Increment(ref s_poolKinds) - 1;
    }
}
