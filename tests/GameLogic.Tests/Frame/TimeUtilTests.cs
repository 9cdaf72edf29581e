/*
 * Checks the server clock, which counts on from the last time set, and the counting of days from a
 * reset time.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

public class TimeUtilTests : FrameTest
{
    [Fact]
    public void The_server_clock_goes_on_with_the_seconds_since_the_start()
    {
        Clock.RealTimeSource = () => 10.9;
        TimeUtil.SetServerTime(1000, 28800);
        Clock.RealTimeSource = () => 12.1;

        // Whole seconds are cut off before subtracting: 12 - 10 = 2, hence 1002. The detailed
        // clock adds 12.1 - 10.9 = 1.2.
        Assert.Equal(1002, TimeUtil.GetServerSeconds());
        Assert.Equal(1001.2, TimeUtil.GetServerDetailSeconds(), 3);
        Assert.Equal(29802, TimeUtil.GetSvrLocalSec());
        Assert.Equal(new DateTime(1970, 1, 1, 8, 16, 42), TimeUtil.GetSvrDateTime(false));
        Assert.Equal(29801u, TimeUtil.GetServerTodaySeconds(true));
    }

    /// <summary>
    /// With a reset at 57600, a day begins at 86400 + 57600 = 144000, so 143999 still belongs to
    /// the day before. The order of the two times doesn't matter.
    /// </summary>
    [Theory]
    [InlineData(86399, 86400, 0, 1)]
    [InlineData(86400, 86399, 0, 1)]
    [InlineData(86400, 172799, 0, 0)]
    [InlineData(144000, 144000, 57600, 0)]
    [InlineData(143999, 144000, 57600, 1)]
    [InlineData(144000, 230399, 57600, 0)]
    public void A_day_begins_at_the_reset(uint time1, uint time2, uint reset, uint days) =>
        Assert.Equal(days, TimeUtil.CalcDiffDay(time1, time2, reset));
}
