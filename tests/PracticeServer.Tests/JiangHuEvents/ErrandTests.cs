/*
 * Records the errands that the server pushes on each day and compares the days with each other.
 */
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.JiangHuEvents;

public sealed class ErrandTests : ServerTest
{
    /// <summary>The storyteller, who comes first, begins again after two weeks.</summary>
    [Fact]
    public void Each_day_has_five_errands_that_the_day_before_had_not()
    {
        const int errands = 5, tales = 2 * Season.Days;
        // One day more than the cycle has, to see its first day return.
        var days = new uint[tales + 1][];
        var day = 0;
        using var client = Enter("hero");
        client.MessageReceived = message =>
        {
            // The handler writes to the day on which the loop stands, and a later push replaces an
            // earlier one.
            if (message is CSNotifyJiangHuTaskData push)
                days[day] = [.. push.TaskList.Take(push.TaskCnt).Select(static task => task.TaskID)];
        };
        for (; day < days.Length; day++)
        {
            client.Enter("hero");
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            MachineClock.Seconds += ServerClock.DaySeconds;
        }

        Assert.All(days, static today => Assert.Equal(errands, today.Length));
        Assert.All(days.Zip(days.Skip(1)), static pair => Assert.Empty(pair.First.Intersect(pair.Second)));
        // The first errand differs on each day of the cycle, and the extra day adds none.
        Assert.Equal(tales, days.DistinctBy(static today => today[0]).Count());
        Assert.Equal(days[0], days[tales]);
    }
}
