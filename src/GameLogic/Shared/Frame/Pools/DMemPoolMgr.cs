using ZorGame;

namespace Q9Game;

/// <summary>An object pool of any type.</summary>
public interface DMemPoolBase;

/// <summary>Lists all object pools.</summary>
public sealed class DMemPoolMgr : Singleton<DMemPoolMgr>
{
    private readonly List<DMemPoolBase> m_listPool = [];

    public void RegMemPool(DMemPoolBase pool)
    {
        BLogger.Assert(!m_listPool.Contains(pool));
        m_listPool.Add(pool);
    }
}
