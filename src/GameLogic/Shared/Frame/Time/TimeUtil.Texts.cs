using System.Text;

namespace Q9Game;

/// <summary>Formats times, dates and countdowns.</summary>
public static partial class TimeUtil
{
    /// <summary>Formats a duration.</summary>
    /// <param name="time">Seconds.</param>
    /// <param name="fenge">Separator, for formats that have no text of their own.</param>
    public static string GetFormatTime(double time, FormatTimeType formatType, string fenge)
    {
        var span = ToTimeSpan(time);
        var (hours, minutes, seconds) = (ToTwoDigits(span.Hours), ToTwoDigits(span.Minutes), ToTwoDigits(span.Seconds));
        var allHours = ToTwoDigits((span.Days * 24) + span.Hours);
        return formatType switch
        {
            FormatTimeType.HourMinSecType => hours + fenge + minutes + fenge + seconds,
            FormatTimeType.HourMinType => hours + fenge + minutes,
            FormatTimeType.MinSecType => ToTwoDigits((span.Hours * 60) + span.Minutes) + fenge + seconds,
            FormatTimeType.SecMillType => seconds + fenge + ToTwoDigits(span.Milliseconds / 10),
            FormatTimeType.DayHourMinType => G.R(TextDefine.ID_LABEL_DAY_HOUR_MIN_TEXT, span.Days, hours, minutes),
            FormatTimeType.DayHourMinSecType => G.R(TextDefine.ID_LABEL_DAY_HOUR_MIN_SEC_TEXT, span.Days, hours, minutes, seconds),
            FormatTimeType.ChineseHourMinType => G.R(TextDefine.ID_LABEL_COMMON_HOUR_MIN_TEXT, allHours, minutes),
            FormatTimeType.ChineseHourMinSecType => G.R(TextDefine.ID_LABEL_HOURS_MINUTES_SECONDS, hours, minutes, seconds),
            FormatTimeType.ChineseDayHourMinSecType => G.R(TextDefine.ID_LABEL_CHINESE_DAY_HOUR_MIN_SEC_TEXT, ToTwoDigits(span.Days), hours, minutes, seconds),
            FormatTimeType.DayToHourMinSecType => allHours + fenge + minutes + fenge + seconds,
            _ => "",
        };
    }

    /// <summary>Formats a duration with the two or three units that suit its length.</summary>
    public static string GetFormatTimeAuto(float time, string fenge) => GetFormatTime(
        time, time <= HourSeconds ? FormatTimeType.MinSecType : time <= DaySeconds ? FormatTimeType.HourMinSecType : FormatTimeType.DayHourMinType, fenge);

    /// <summary>Formats a date, with the units in the mask of <paramref name="param"/>.</summary>
    /// <param name="time">UTC seconds.</param>
    /// <param name="toSvrLocalTime">Whether the date is in the server's time zone instead of UTC.</param>
    public static string GetDateFormat(uint time, DateFormatParam param, bool toSvrLocalTime)
    {
        var date = toSvrLocalTime ? UTCToSvrLocalDateTime(time) : InitTime.AddSeconds(time);
        var texts = TextConfigMgr.Instance;
        var text = new StringBuilder();
        Add(DateFormatParam.Year, param.numToChinese ? texts.NumToChineseLikeYear(date.Year) : $"{date.Year}", param.strYear);
        Add(DateFormatParam.Month, Number(date.Month, ""), param.strMonth);
        Add(DateFormatParam.Day, Number(date.Day, ""), param.strDay);
        Add(DateFormatParam.Hour, Number(date.Hour, "D2"), param.strHour);
        Add(DateFormatParam.Minute, Number(date.Minute, "D2"), param.strMin);
        Add(DateFormatParam.Second, Number(date.Second, "D2"), param.strSec);
        return text.ToString();

        string Number(int number, string digits) => param.numToChinese ? texts.NumberToChinese(number) : number.ToString(digits);

        void Add(uint part, string number, string unit)
        {
            if ((param.mask & part) != 0)
                text.Append(number).Append(unit);
        }
    }

    /// <summary>Formats a remaining time. A unit that isn't written is added to the next smaller one.</summary>
    /// <param name="format">Format of each number; empty for the plain number.</param>
    /// <param name="ignoreFirstZero">Whether leading units of 0 are left out. Seconds are always written.</param>
    public static string GetTimeLeftFormat(uint timeLeft, DateFormatParam param, string format, bool ignoreFirstZero)
    {
        var span = ToTimeSpan(timeLeft);
        var text = new StringBuilder();
        var carry = Add(DateFormatParam.Day, span.Days, "", param.strDay) * 24;
        carry = Add(DateFormatParam.Hour, span.Hours + carry, "D2", param.strHour) * 60;
        carry = Add(DateFormatParam.Minute, span.Minutes + carry, "D2", param.strMin) * 60;
        ignoreFirstZero = false;
        Add(DateFormatParam.Second, span.Seconds + carry, "D2", param.strSec);
        return text.ToString();

        int Add(uint part, int number, string digits, string unit)
        {
            if ((param.mask & part) == 0)
                return number;

            if (ignoreFirstZero && number == 0 && text.Length == 0)
                return 0;

            var written = number.ToString(digits);
            text.Append(format.Length == 0 ? written : string.Format(format, written)).Append(unit);
            return 0;
        }
    }

    /// <summary>Describes how long ago a server time was. A future time counts as just now.</summary>
    public static string GetSpanTimeFormat(uint time)
    {
        var elapsed = Math.Max(0, (long)(uint)GetServerSeconds() - time);
        return elapsed switch
        {
            < 60 => G.R(TextDefine.ID_LABEL_TIME_SPAN_SECOND),
            < HourSeconds => string.Format(G.R(TextDefine.ID_LABEL_TIME_SPAN_MINUTE), elapsed / 60),
            < DaySeconds => string.Format(G.R(TextDefine.ID_LABEL_TIME_SPAN_HOUR), elapsed / HourSeconds, elapsed / 60 % 60),
            _ => string.Format(G.R(TextDefine.ID_LABEL_TIME_SPAN_DAY), elapsed / DaySeconds),
        };
    }

    private static TimeSpan ToTimeSpan(double seconds) => TimeSpan.FromMilliseconds(Math.Round(seconds * 1000, MidpointRounding.AwayFromZero));

    private static string ToTwoDigits(int number) => number.ToString("D2");
}
