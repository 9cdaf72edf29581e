namespace Q9Game;

/// <summary>How <see cref="TimeUtil.GetFormatTime"/> writes a duration.</summary>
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

    /// <summary>As hours, minutes and seconds, with the days' hours among them.</summary>
    DayToHourMinSecType = 9,
}
