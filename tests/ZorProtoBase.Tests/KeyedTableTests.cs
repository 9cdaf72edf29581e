using ProtoBase;

namespace ZorProtoBase.Tests;

public class KeyedTableTests
{
    [Fact]
    public async Task Whoever_comes_first_reads_the_table_and_all_others_wait_for_the_whole_of_it()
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
        begun.Wait();
        Assert.Equal((5000, 5000), (table.Data.Count, table.RawList.Count));
        Assert.Equal(5000, await first);
        Assert.Equal(1, reads);
    }

    private sealed class Table(Func<List<ResFileHead>?> read) : KeyedTable<uint, ResFileHead>(read, static row => row.tag);
}
