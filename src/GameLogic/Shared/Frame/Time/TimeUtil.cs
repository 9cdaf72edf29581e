namespace Q9Game;

/// <summary>
/// The server's clock: the last time received from the server, plus the seconds since. The device's clock isn't used.
/// </summary>
public static partial class TimeUtil
{
    public const int HourSeconds = 3600, DaySeconds = 24 * HourSeconds;

    public static readonly DateTime InitTime = new(1970, 1, 1);

    /// <summary>The last time received from the server, in UTC seconds; 0 before the first.</summary>
    public static long ServerTime;

    /// <summary>Offset of the server's time zone from UTC, in seconds.</summary>
    public static int ServerTimeGreenwich;

    /// <summary>Seconds since the start of the game at which <see cref="ServerTime"/> was received.</summary>
    public static float lastUpdateSeverTime;

    /// <param name="secsWest">Seconds to add to UTC for the server's local time: positive in the east.</param>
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

    /// <summary>The date and time in the server's time zone.</summary>
    /// <param name="isUTC">True includes fractions of a second.</param>
    public static DateTime GetSvrDateTime(bool isUTC) =>
        isUTC ? UTCToSvrLocalDateTime(GetServerDetailSeconds()) : InitTime.AddSeconds(GetSvrLocalSec());

    /// <summary>Seconds since the server's midnight.</summary>
    /// <param name="isUTC">As in <see cref="GetSvrDateTime"/>; whole seconds are returned in any case.</param>
    public static uint GetServerTodaySeconds(bool isUTC) => (uint)GetSvrDateTime(isUTC).TimeOfDay.TotalSeconds;

    public static DateTime UtcToLocalDateTime(uint utcTime) => DateTimeOffset.FromUnixTimeSeconds(utcTime).LocalDateTime;

    /// <summary>The time in the device's time zone, as seconds since 1970.</summary>
    public static long UTCToClientLocalSec(uint utcTime) => (long)(UtcToLocalDateTime(utcTime) - InitTime).TotalSeconds;

    /// <summary>Number of daily resets between two times.</summary>
    /// <param name="offsetZeroSecond">Seconds from midnight to the reset, in the time zone of both times.</param>
    public static uint CalcDiffDay(uint time1, uint time2, uint offsetZeroSecond)
    {
        var first = Math.Min(time1, time2) - offsetZeroSecond;
        var last = Math.Max(time1, time2) - offsetZeroSecond;
        return (last - first + (first % DaySeconds)) / DaySeconds;
    }

    /// <inheritdoc cref="CalcDiffDay"/>
    public static uint CalcPassTimes(uint time1, uint time2, uint offsetZeroSecond) => CalcDiffDay(time1, time2, offsetZeroSecond);

    /// <summary>Number of calendar days between two times in the device's time zone; negative if the second is earlier.</summary>
    /// <param name="offsetZeroSecond">Seconds after midnight at which a day begins.</param>
    public static int GetSpanDay(int preServerTime, int rearServerTime, int offsetZeroSecond)
    {
        return DayOf(rearServerTime) - DayOf(preServerTime);

        int DayOf(int time) => DateOnly.FromDateTime(DateTimeOffset.FromUnixTimeSeconds((long)time - offsetZeroSecond).LocalDateTime).DayNumber;
    }

    /// <summary>Seconds until the next midnight, in the time zone of <paramref name="time"/>.</summary>
    /// <param name="time">0 returns 0.</param>
    /// <param name="offset">Seconds that are added to the result.</param>
    public static int GetHowManySecondToNextTime(int time, int offset) => time == 0 ? 0 : DaySeconds + offset - (time % DaySeconds);

    /// <summary>Whether a daily reset of the server has passed since then.</summary>
    /// <param name="utcTime">UTC seconds, 0 for never.</param>
    /// <param name="dayStart">When the day begins, in seconds after the server's midnight.</param>
    public static bool IsNewDay(double utcTime, uint dayStart = 0) => IsNewSvrLocalDay(UTCToSvrLocalSec(utcTime), dayStart);

    /// <summary>Like <see cref="IsNewDay"/>, for a time in the server's time zone.</summary>
    public static bool IsNewSvrLocalDay(double svrLocalTime, uint dayStart = 0) =>
        CalcPassTimes((uint)Math.Max(0, svrLocalTime), (uint)GetSvrLocalSec(), dayStart) != 0;

    /// <summary>Whether both times are on the same day, in their own time zone.</summary>
    public static bool IsTheSameDay(int lhs, int rhs) => InitTime.AddSeconds(lhs).Date == InitTime.AddSeconds(rhs).Date;
}
