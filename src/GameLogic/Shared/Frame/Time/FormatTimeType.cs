namespace Q9Game;

/// <summary>Formats of durations for <see cref="TimeUtil.GetFormatTime"/>.</summary>
public enum FormatTimeType
{
    HourMinSecType = 0,
    HourMinType = 1,
    MinSecType = 2,
    SecMillType = 3, // seconds and hundredths
    DayHourMinType = 4,
    DayHourMinSecType = 5,
    ChineseHourMinType = 6,
    ChineseHourMinSecType = 7,
    ChineseDayHourMinSecType = 8,
    DayToHourMinSecType = 9, // hours, minutes and seconds, with days converted to hours
}
