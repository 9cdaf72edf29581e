using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.JiangHuEvents;

public sealed class ErrandTests : ServerTest
{
    /// <summary>The first day comes again after a week.</summary>
    [Fact]
    public void Each_day_has_five_errands_that_the_day_before_had_not()
    {
        const int errands = 5;
        var days = new uint[Season.Days + 1][];
        var day = 0;
        using var client = Enter("hero");
        client.MessageReceived = message =>
        {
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
        Assert.Equal(days[0], days[Season.Days]);
    }
}
