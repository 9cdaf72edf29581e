/*
 * Checks the planned steps of two draw animations, without a window: where the light or highlight
 * goes and that it ends on the target.
 */
using Q9Game;

namespace GameLogic.Tests.Lottery;

public class DrawShowTests
{
    [Theory]
    [InlineData(9, 5, 3, 13, 13)]
    [InlineData(8, 0, 0, 8, 9)]
    [InlineData(1, 0, 0, 1, 2)]
    public void The_running_light_slows_down_and_stops_on_its_target(int cells, int start, int target, int fast, int slow)
    {
        // From cell 5 of 9, 13 fast steps lead to 18, which is cell 0 again. The slow part takes
        // one more round and goes on to target 3, 9 + 3 + 1 = 13 steps, and 4 more stay there.
        var steps = RunningLight.Usual.PlanSteps(cells, start, target).ToList();
        Assert.Equal((start, fast + slow + 4), (steps[0].index, steps.Count));
        Assert.Equal(new(0, 0.01f), steps[fast]);
        Assert.All(steps.TakeLast(5), step => Assert.Equal(target, step.index));
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 10)]
    [InlineData(7, 2, 10)]
    public void The_money_tree_never_highlights_the_same_coin_twice_in_a_row(int coins, int target, int count)
    {
        // A single coin gets one hop, since a second would repeat it.
        var hops = ZhaoCaiUI.PlanHops(coins, target);
        Assert.Equal((count, target), (hops.Count, hops[^1]));
        Assert.DoesNotContain(hops.Zip(hops.Skip(1)), pair => pair.First == pair.Second);
    }
}
