namespace Q9Game;

/// <summary>Formats of durations for <see cref="TimeUtil.GetFormatTime"/>.</summary>
public enum FormatTimeType
{
    HourMinSecType = 0,
    HourMinType = 1,
    MinSecType = 2,

    /// <summary>Seconds and hundredths.</summary>
    SecMillType = 3,
    DayHourMinType = 4,
    DayHourMinSecType = 5,
    ChineseHourMinType = 6,
    ChineseHourMinSecType = 7,
    ChineseDayHourMinSecType = 8,

    /// <summary>Hours, minutes and seconds, with days converted to hours.</summary>
    DayToHourMinSecType = 9,
}
