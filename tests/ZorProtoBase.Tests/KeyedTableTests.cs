/*
 * Tests that a KeyedTable reads its rows once when two threads ask for them at about the same
 * time.
 */
using ProtoBase;

namespace ZorProtoBase.Tests;

public class KeyedTableTests
{
    [Fact]
    public async Task The_first_thread_loads_the_table_and_the_others_wait_for_it()
    {
        var reads = 0;
        using var begun = new ManualResetEventSlim();
        var table = new Table(() =>
        {
            Interlocked.Increment(ref reads);
            begun.Set();
            Thread.Yield();
            return [.. Enumerable.Range(0, 5000).Select(i => new ResFileHead { tag = (uint)i })];
        });

        var first = Task.Run(() => table.Data.Count);
        // The event is set within the read function, so the next access comes after the first
        // thread has begun to load, and mostly before it is done.
        begun.Wait();
        Assert.Equal((5000, 5000), (table.Data.Count, table.RawList.Count));
        Assert.Equal(5000, await first);
        Assert.Equal(1, reads);
    }

    private sealed class Table(Func<List<ResFileHead>?> read) : KeyedTable<uint, ResFileHead>(read, static row => row.tag);
}
