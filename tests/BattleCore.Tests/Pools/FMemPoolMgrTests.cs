/*
 * Checks that pools hand freed objects out again, last one first, and call their hooks on the way.
 * A manager keeps one set of pools of its own, so another manager's pool is a different object.
 */
namespace BattleCore.Tests;

public class FMemPoolMgrTests
{
    private sealed class Ball : FMemPoolObject
    {
        public bool InUse;
        public void InitFromPool() => InUse = true;
        public void Destroy() => InUse = false;
    }

    [Fact]
    public void The_last_object_freed_comes_back_first_until_the_pools_are_cleared()
    {
        var pools = new FMemPoolMgr();
        Ball a = pools.Alloc<Ball>(), b = pools.Alloc<Ball>();
        pools.Free(a);
        pools.Free(b);
        // Freeing null is allowed and must not put anything into the pool, or the next Alloc
        // wouldn't return b.
        pools.Free<Ball>(null);
        Assert.False(b.InUse);

        Assert.Same(b, pools.Alloc<Ball>());
        Assert.True(b.InUse);
        pools.ClearAllPool();
        // The object a was still waiting in the pool, so a new object proves that clearing dropped
        // it.
        Assert.NotSame(a, pools.Alloc<Ball>());
        Assert.NotSame(pools.Pool<FMemPool<Ball>>(), new FMemPoolMgr().Pool<FMemPool<Ball>>());
    }

    [Fact]
    public void A_pooled_collection_is_cleared()
    {
        var pool = new FMemPoolMgr().Pool<FCollectionPool<List<int>, int>>();
        var list = pool.Alloc();
        list.Add(3);
        pool.Free(list);
        Assert.Same(list, pool.Alloc());
        Assert.Empty(list);
    }
}
