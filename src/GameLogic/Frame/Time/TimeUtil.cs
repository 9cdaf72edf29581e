namespace Q9Game;

/// <summary>
/// The server's clock: the time that the server last told, and the seconds since. The device's own clock plays no part.
/// </summary>
public static partial class TimeUtil
{
    private const int c_daySeconds = 86400;

    public static readonly DateTime InitTime = new(1970, 1, 1);

    /// <summary>UTC seconds when the server last told them, 0 before.</summary>
    public static long ServerTime;

    /// <summary>Seconds by which the server's wall clock is ahead of UTC.</summary>
    public static int ServerTimeGreenwich;

    /// <summary>Seconds since the start when <see cref="ServerTime"/> came.</summary>
    public static float lastUpdateSeverTime;

    public static void SetServerTime(ulong curSvrTime, int secsWest)
    {
        lastUpdateSeverTime = GameTime.realtimeSinceStartup;
        ServerTime = (long)curSvrTime;
        ServerTimeGreenwich = secsWest;
    }

    public static int GetServerSeconds() => (int)ServerTime + (int)GameTime.realtimeSinceStartup - (int)lastUpdateSeverTime;

    public static double GetServerDetailSeconds() => ServerTime + (double)GameTime.realtimeSinceStartup - lastUpdateSeverTime;

    public static int GetSvrLocalSec() => GetServerSeconds() + ServerTimeGreenwich;

    public static double UTCToSvrLocalSec(double utcTime) => utcTime + ServerTimeGreenwich;

    public static DateTime UTCToSvrLocalDateTime(double utcTime) => InitTime.AddSeconds(UTCToSvrLocalSec(utcTime));

    /// <summary>The server's wall clock.</summary>
    /// <param name="isUTC">True gives fractions of a second too.</param>
    public static DateTime GetSvrDateTime(bool isUTC) =>
        isUTC ? UTCToSvrLocalDateTime(GetServerDetailSeconds()) : InitTime.AddSeconds(GetSvrLocalSec());

    /// <summary>Seconds since the server's midnight.</summary>
    public static uint GetServerTodaySeconds(bool isUTC) => (uint)GetSvrDateTime(isUTC).TimeOfDay.TotalSeconds;

    public static DateTime UtcToLocalDateTime(uint utcTime) => DateTimeOffset.FromUnixTimeSeconds(utcTime).LocalDateTime;

    /// <summary>The device's wall clock at that time, as seconds since 1970.</summary>
    public static long UTCToClientLocalSec(uint utcTime) => (long)(UtcToLocalDateTime(utcTime) - InitTime).TotalSeconds;

    /// <summary>How many times a day's reset lies between two times.</summary>
    /// <param name="offsetZeroSecond">The reset's seconds after midnight, on the clock that both times are of.</param>
    public static uint CalcDiffDay(uint time1, uint time2, uint offsetZeroSecond)
    {
        var first = Math.Min(time1, time2) - offsetZeroSecond;
        var last = Math.Max(time1, time2) - offsetZeroSecond;
        return (last - first + (first % c_daySeconds)) / c_daySeconds;
    }

    /// <inheritdoc cref="CalcDiffDay"/>
    public static uint CalcPassTimes(uint time1, uint time2, uint offsetZeroSecond) => CalcDiffDay(time1, time2, offsetZeroSecond);

    /// <summary>Days of the device's calendar from one time to another; negative when the second is the earlier one.</summary>
    public static int GetSpanDay(int preServerTime, int rearServerTime, int offsetZeroSecond)
    {
        return DayOf(rearServerTime) - DayOf(preServerTime);

        int DayOf(int time) => DateOnly.FromDateTime(DateTimeOffset.FromUnixTimeSeconds((long)time - offsetZeroSecond).LocalDateTime).DayNumber;
    }

    /// <summary>Seconds to the next midnight of the clock that <paramref name="time"/> is of.</summary>
    public static int GetHowManySecondToNextTime(int time, int offset) => time == 0 ? 0 : c_daySeconds + offset - (time % c_daySeconds);

    /// <summary>Whether the server's day has turned since then: what a player did then is no longer today's.</summary>
    /// <param name="utcTime">UTC seconds, 0 for never.</param>
    /// <param name="dayStart">When the day turns, in seconds after the server's midnight.</param>
    public static bool IsNewDay(double utcTime, uint dayStart = 0) => IsNewSvrLocalDay(UTCToSvrLocalSec(utcTime), dayStart);

    /// <summary>The same for a time that was noted by the server's wall clock.</summary>
    public static bool IsNewSvrLocalDay(double svrLocalTime, uint dayStart = 0) =>
        CalcPassTimes((uint)Math.Max(0, svrLocalTime), (uint)GetSvrLocalSec(), dayStart) != 0;

    /// <summary>Compares days of the clock that both times are of.</summary>
    public static bool IsTheSameDay(int lhs, int rhs) => InitTime.AddSeconds(lhs).Date == InitTime.AddSeconds(rhs).Date;
}
