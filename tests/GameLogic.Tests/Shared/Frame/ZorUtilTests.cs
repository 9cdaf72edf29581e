/*
 * Checks the weighted draws of ZorUtil, the resource paths of CommHelper and the normalizing of
 * ZorVector2. The tests share no state.
 */
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Frame;

public class ZorUtilTests
{
    [Fact]
    public void Draws_without_replacement_give_each_pair_equally_often()
    {
        // The items 1, 2 and 4 have a different sum for each pair, so the sum tells which pair was
        // drawn. Of 9000 draws each pair should get about 3000; the margin of 300 is over six
        // standard deviations, so chance hardly ever fails the test.
        var pairs = Enumerable.Range(0, 9000)
            .Select(_ => ZorUtil.RandomItem([1, 2, 4], 2, _ => 1u, false).Sum())
            .CountBy(sum => sum).ToDictionary();
        Assert.Equal([3, 5, 6], pairs.Keys.Order());
        Assert.All(pairs.Values, count => Assert.InRange(count, 2700, 3300));
    }

    [Theory]
    [InlineData(1u, 5, false, 3)]
    [InlineData(1u, 5, true, 5)]
    [InlineData(0u, 5, true, 0)]
    public void Only_entries_with_a_weight_are_drawn(uint weight, int wanted, bool isPutBack, int drawn) =>
        Assert.Equal(drawn, ZorUtil.RandomItem("abc", wanted, _ => weight, isPutBack).Count);

    /// <summary>
    /// The path is cut after the Resources folder, gets forward slashes and loses only its last
    /// extension.
    /// </summary>
    [Theory]
    [InlineData(@"Assets\Res\Resources\UI\Main.ui.bytes", "UI/Main.ui")]
    [InlineData("ui/icon.png", "ui/icon.png")]
    [InlineData(null, "")]
    public void Resource_paths_are_made_relative_to_the_resource_folder(string? path, string expected) =>
        Assert.Equal(expected, CommHelper.FormatResourcePath(path));

    [Fact]
    public void Nearly_zero_vectors_are_not_normalized()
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
