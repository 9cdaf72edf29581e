namespace Q9Game;

/// <summary>Which parts of a date or time are written, and what follows each.</summary>
public sealed class DateFormatParam
{
    public const uint Year = 1, Month = 2, Day = 4, Hour = 8, Minute = 16, Second = 32, All = 63;

    /// <summary>The sum of the wanted parts.</summary>
    public uint mask;

    public string strYear = "", strMonth = "", strDay = "", strHour = "", strMin = "", strSec = "";

    /// <summary>Writes dates in numerals.</summary>
    public bool numToChinese;
}
