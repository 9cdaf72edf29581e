namespace Q9Game;

/// <summary>Which parts of a date or time are written, and the unit text after each.</summary>
public sealed class DateFormatParam
{
    public const uint Year = 1, Month = 2, Day = 4, Hour = 8, Minute = 16, Second = 32, All = 63;

    /// <summary>The sum of the parts to write.</summary>
    public uint mask;

    public string strYear = "", strMonth = "", strDay = "", strHour = "", strMin = "", strSec = "";

    /// <summary>Whether numbers are written as Chinese numerals.</summary>
    public bool numToChinese;
}
