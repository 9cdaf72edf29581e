/*
 * Checks that FMultiList joins its lists into one sequence, passes over empty ones, and keeps
 * returning false once the end is reached.
 */
namespace BattleCore.Tests;

public class FMultiListTests
{
    [Fact]
    public void Several_lists_are_enumerated_as_one()
    {
        var all = new FMultiList<string>();
        Assert.True(all.IsEmpty);
        all.AddList([]);
        all.AddList(["a", "b"]);
        all.AddList([]);

        Assert.Equal(2, all.Count);
        Assert.True(all.MoveNext());
        Assert.Equal("a", all.Current);
        Assert.True(all.MoveNext());
        Assert.Equal("b", all.Current);
        Assert.False(all.MoveNext());
        Assert.False(all.MoveNext());
    }
}
