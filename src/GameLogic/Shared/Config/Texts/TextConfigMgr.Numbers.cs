using System.Globalization;

namespace Q9Game;

/// <summary>Formats numbers in the language of the texts.</summary>
public sealed partial class TextConfigMgr
{
    private const int c_tenThousand = 10000;

    /// <summary>Value from which a float is printed with an exponent.</summary>
    private const int c_mostFloatUnits = 10_000_000;

    /// <summary>Whether the texts are Chinese. A language that is chosen now counts from the next start.</summary>
    public static bool IsChinese => LocalizationManager.Instance is { NeedTranslate: false } or { CurrentLanguageSign: "gat" };

    /// <summary>Formats a number up to 99 in Chinese numerals, but only in the mainland's edition with Chinese texts; everything else in digits.</summary>
    public string NumberToChinese(int number)
    {
        if (number == 0)
            return OneNumToChinese(0);

        if (!IsChinese || BaseConfigInfo.LocalAreaType != LocalAreaType.CN || number is < 0 or > 99)
            return FormatDigits(number);

        if (number < 10)
            return OneNumToChinese(number);

        var tens = number < 20 ? "" : OneNumToChinese(number / 10);
        return tens + GetText(TextDefine.ID_LABEL_TEN) + (number % 10 == 0 ? "" : OneNumToChinese(number % 10));
    }

    /// <summary>Writes a Chinese numeral for each digit, as in years.</summary>
    public string NumToChineseLikeYear(int num) => num <= 0 ? "" : string.Concat(FormatDigits(num).Select(digit => OneNumToChinese(digit - '0')));

    public string OneNumToChinese(int singleNum) => GetText(TextDefine.ID_LABEL_ZERO + singleNum);

    /// <summary>Formats an amount; above 100,000 in whole units of ten thousand, such as "12万" or "120K".</summary>
    public string GetThousandFormatStr(ulong val) => FormatTenThousands(val, 100_000);

    /// <summary>Formats an amount; above a million in whole units of ten thousand.</summary>
    public string GetMillionFormatStr(ulong val) => FormatTenThousands(val, 1_000_000);

    /// <summary>
    /// Formats an amount; above a limit in units of ten thousand, such as "125.3万", or in other languages than Chinese as the same in thousands: "1253K".
    /// Decimals are those of ten thousand. They are cut, not rounded; 0 keeps all that aren't 0.
    /// </summary>
    public string GetThousandFormatStr(ulong val, ulong compareVal, int decimals)
    {
        if (val <= compareVal)
            return FormatDigits(val);

        var units = val / c_tenThousand >= c_mostFloatUnits
            ? FormatDigits(val / c_tenThousand)
            : ((float)val / c_tenThousand).ToString("G7", CultureInfo.InvariantCulture);
        var point = units.IndexOf('.');
        if (decimals > 0 && point >= 0)
            units = units.PadRight(point + 1 + decimals, '0')[..(point + 1 + decimals)];

        if (!IsChinese)
            units = (decimal.Parse(units, CultureInfo.InvariantCulture) * 10).ToString("0.######", CultureInfo.InvariantCulture);

        return GetText(TextDefine.ID_LABEL_COMMON_FIGHTING, units);
    }

    private string FormatTenThousands(ulong val, ulong most) =>
        val <= most ? FormatDigits(val) : GetText(TextDefine.ID_LABEL_COMM_MONEY_WAN, val / c_tenThousand);

    private static string FormatDigits(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
