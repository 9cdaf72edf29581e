/*
 * Tests three small helpers on their own: weighted random drawing, the shortening of resource
 * paths and the normalizing of a vector. Each test calls the helper directly with literal input,
 * so no session or window is needed.
 */
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Frame;

public class ZorUtilTests
{
    [Fact]
    public void Draws_without_putting_back_give_each_pair_equally_often()
    {
        // Two of 1, 2 and 4 add up to 3, 5 or 6, so the sum tells which pair was drawn. With equal
        // weights, 9000 draws give about 3000 per pair, and the range below allows 10 percent
        // either way.
        var pairs = Enumerable.Range(0, 9000)
            .Select(_ => ZorUtil.RandomItem([1, 2, 4], 2, _ => 1u, false).Sum())
            .CountBy(sum => sum).ToDictionary();
        Assert.Equal([3, 5, 6], pairs.Keys.Order());
        Assert.All(pairs.Values, count => Assert.InRange(count, 2700, 3300));
    }

    /// <summary>
    /// Without putting back, three items can give at most three draws, even when five are wanted. A
    /// weight of 0 excludes an item, so nothing is drawn even with putting back.
    /// </summary>
    [Theory]
    [InlineData(1u, 5, false, 3)]
    [InlineData(1u, 5, true, 5)]
    [InlineData(0u, 5, true, 0)]
    public void As_many_are_drawn_as_have_a_weight(uint weight, int wanted, bool isPutBack, int drawn) =>
        Assert.Equal(drawn, ZorUtil.RandomItem("abc", wanted, _ => weight, isPutBack).Count);

    [Theory]
    [InlineData(@"Assets\Res\Resources\UI\Main.ui.bytes", "UI/Main.ui")]
    [InlineData("ui/icon.png", "ui/icon.png")]
    [InlineData(null, "")]
    public void Resources_are_asked_for_by_their_path_below_the_root(string? path, string expected) =>
        Assert.Equal(expected, CommHelper.FormatResourcePath(path));

    /// <summary>
    /// A length of 1e-4 is still stretched to 1, but 1e-7 counts as no direction and stays
    /// unchanged.
    /// </summary>
    [Fact]
    public void Only_a_vector_that_has_a_direction_is_made_one_long()
    {
        Assert.Equal("(0.6, 0.8)", Normalized(3, 4));
        Assert.Equal("(1, 0)", Normalized(1e-4f, 0));
        Assert.Equal("(1E-07, 0)", Normalized(1e-7f, 0));

        static string Normalized(float x, float y)
        {
            var vector = new ZorVector2(x, y);
            vector.Normalize();
            return vector.ToString();
        }
    }
}
