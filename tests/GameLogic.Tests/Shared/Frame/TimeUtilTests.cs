/*
 * Checks TimeUtil against times worked out by hand. TimeUtil keeps the server's time in static
 * state, so a test that depends on it sets Clock.RealTimeSource and then calls SetServerTime. The
 * clock moves only when a test replaces its source.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

public class TimeUtilTests : FrameTest
{
    [Fact]
    public void Server_time_advances_with_the_clients_clock()
    {
        Clock.RealTimeSource = () => 10.9;
        // This ties second 1000 to the clock's 10.9, so at 12.1 the precise time is 1001.2.
        // GetServerSeconds makes 1002 of it, but the seconds of the day are cut to 1001 + 28800 =
        // 29801.
        TimeUtil.SetServerTime(1000, 28800);
        Clock.RealTimeSource = () => 12.1;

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
    public void Days_are_counted_from_the_reset_time(uint time1, uint time2, uint reset, uint days) =>
        Assert.Equal(days, TimeUtil.CalcDiffDay(time1, time2, reset));

    /// <summary>The server is in UTC+8, so its tenth day begins at 16:00 UTC on the ninth.</summary>
    [Theory]
    [InlineData(7.9, 8.1, 0, false)]
    [InlineData(15.9, 16.1, 0, true)]
    [InlineData(3.9, 4.1, 12, true)]
    [InlineData(4.1, 27.9, 12, false)]
    [InlineData(4.1, 28.1, 12, true)]
    public void A_new_day_begins_in_the_servers_time_zone(double thenHour, double nowHour, uint dayStartHour, bool isNew)
    {
        // A start hour of 12 is noon in UTC+8 and so 04:00 UTC: 3.9 to 4.1 crosses it, 4.1 to 27.9
        // doesn't.
        const int ninthDay = 9 * 86400;
        Clock.RealTimeSource = () => 0;
        TimeUtil.SetServerTime((ulong)(ninthDay + (nowHour * 3600)), 28800);
        Assert.Equal(isNew, TimeUtil.IsNewDay(ninthDay + (thenHour * 3600), dayStartHour * 3600));
        Assert.True(TimeUtil.IsNewDay(0, dayStartHour * 3600));
    }

    /// <summary>
    /// 90061 s is 1 day, 1 h, 1 min and 1 s; the first type drops the day, the second turns it into
    /// 24 hours. 1.239 s shows hundredths that are cut, not rounded.
    /// </summary>
    [Theory]
    [InlineData(90061, FormatTimeType.HourMinSecType, "01:01:01")]
    [InlineData(90061, FormatTimeType.DayToHourMinSecType, "25:01:01")]
    [InlineData(59.9996, FormatTimeType.MinSecType, "01:00")]
    [InlineData(1.239, FormatTimeType.SecMillType, "01:23")]
    public void Durations_are_rounded_to_milliseconds_before_formatting(double time, FormatTimeType type, string text) =>
        Assert.Equal(text, TimeUtil.GetFormatTime(time, type, ":"));

    [Fact]
    public void Hidden_time_units_are_added_to_the_next_smaller_one()
    {
        var param = new DateFormatParam { mask = DateFormatParam.Minute | DateFormatParam.Second, strMin = "m", strSec = "s" };
        Assert.Equal("62m05s", TimeUtil.GetTimeLeftFormat(3725, param, "", true));
        Assert.Equal("05s", TimeUtil.GetTimeLeftFormat(5, param, "", true));
        param.mask |= DateFormatParam.Day;
        param.strDay = "d ";
        Assert.Equal("<0>d <00>m<05>s", TimeUtil.GetTimeLeftFormat(5, param, "<{0}>", false));
    }

    /// <summary>
    /// 1003 is 3 s ahead of the server and shows as 1 second, not as a negative span.
    /// </summary>
    [Theory]
    [InlineData(1003, TextDefine.ID_LABEL_TIME_SPAN_SECOND)]
    [InlineData(900, TextDefine.ID_LABEL_TIME_SPAN_MINUTE)]
    public void A_time_in_the_future_counts_as_just_now(uint time, TextDefine text)
    {
        Clock.RealTimeSource = () => 0;
        TimeUtil.SetServerTime(1000, 0);
        Assert.Equal(G.R(text, 1), TimeUtil.GetSpanTimeFormat(time));
    }
}
