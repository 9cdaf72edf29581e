/*
 * Checks that ZorDictionary can be read by position as well as by key, and that changing a value
 * leaves its key in place.
 */
using Q9Game;

namespace GameLogic.Tests.Frame;

public class ZorDictionaryTests
{
    [Fact]
    public void Keys_keep_the_order_in_which_they_were_added()
    {
        var map = new ZorDictionary<int, string> { [7] = "a", [3] = "b", [9] = "c" };
        map[3] = "changed";
        Assert.Equal([7, 3, 9], map.Keys);
        Assert.ThrowsAny<Exception>(() => map.Add(9, "again"));

        Assert.True(map.Remove(7));
        Assert.False(map.Remove(7));

        // Without 7, the later entries move up: 3 is now at index 0 and 9 at index 1.
        Assert.Equal((2, 9, "changed"), (map.Count, map.GetKey(1), map.GetValue(0)));
    }
}
