namespace ZorFixLib.Tests;

public class TSRandomTests
{
    [Fact]
    public void The_generator_gives_the_published_sequence()
    {
        var random = new TSRandom(5489);
        Assert.Equal((int)(3499211612 >> 1), random.Next());
        Assert.Equal(581869302 >> 1, random.Next());
        for (var i = 2; i < 9999; i++)
            random.Next();

        Assert.Equal((int)(4123659995 >> 1), random.Next());
    }

    [Fact]
    public void Random_ranges_accept_their_bounds_in_any_order()
    {
        int[] draws = [.. Enumerable.Repeat(new TSRandom(7), 200).Select(r => r.Next(5, 2))];
        Assert.Equal([2, 3, 4], draws.Distinct().Order());
        Assert.Equal(new TSRandom(7).Next(FP.Zero, 1), new TSRandom(7).Next(1, FP.Zero));
    }

    [Fact]
    public void Equal_bounds_use_up_a_random_number_only_for_integers()
    {
        var random = new TSRandom(7);
        var same = new TSRandom(7);
        Assert.Equal(FP.Zero, random.Next(FP.Zero, FP.Zero));
        Assert.Equal(3 + same.Next(), random.Next(3, 3));
    }
}
