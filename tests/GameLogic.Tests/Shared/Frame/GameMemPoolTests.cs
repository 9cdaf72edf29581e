/*
 * Checks that GameMemPool hands out freed objects again, the last freed one first, and tells them
 * when they are taken and returned.
 */
using Q9Game;

namespace GameLogic.Tests.Frame;

public class GameMemPoolTests
{
    [Fact]
    public void The_pool_reuses_the_last_freed_object_first()
    {
        var pool = new GameMemPool<Pooled>();
        var (first, second) = (pool.Alloc(), pool.Alloc());
        pool.Free(first);
        pool.Free(second);
        // Freeing null must neither throw nor put an entry into the pool.
        pool.Free(null);

        Assert.Same(second, pool.Alloc());
        Assert.Same(first, pool.Alloc());
        // Taken, freed and taken again: InitFromPool runs for new objects as well as for reused
        // ones.
        Assert.Equal("ready freed ready ", first.Calls);
    }

    private sealed class Pooled : IMemPoolObject
    {
        public string Calls { get; private set; } = "";

        public void InitFromPool() => Calls += "ready ";

        public void Destroy() => Calls += "freed ";
    }
}
