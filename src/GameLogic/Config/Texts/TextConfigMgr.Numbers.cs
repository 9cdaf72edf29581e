using System.Globalization;

namespace Q9Game;

/// <summary>Numbers in the words of the texts' language.</summary>
public sealed partial class TextConfigMgr
{
    private const int c_tenThousand = 10000;

    /// <summary>From here on a float prints with an exponent.</summary>
    private const int c_mostFloatUnits = 10_000_000;

    /// <summary>The language of the texts, which a new choice changes with the next start.</summary>
    public static bool IsChinese => LocalizationManager.Instance is { NeedTranslate: false } or { CurrentLanguageSign: "gat" };

    /// <summary>Writes 0 to 99 in Chinese numerals in the edition for China; otherwise digits.</summary>
    public string NumberToChinese(int number)
    {
        if (number == 0) return OneNumToChinese(0);
        if (!IsChinese || BaseConfigInfo.LocalAreaType != LocalAreaType.CN || number is < 0 or > 99) return Digits(number);
        if (number < 10) return OneNumToChinese(number);
        var tens = number < 20 ? "" : OneNumToChinese(number / 10);
        return tens + GetText(TextDefine.ID_LABEL_TEN) + (number % 10 == 0 ? "" : OneNumToChinese(number % 10));
    }

    /// <summary>One numeral for each digit.</summary>
    public string NumToChineseLikeYear(int num) => num <= 0 ? "" : string.Concat(Digits(num).Select(digit => OneNumToChinese(digit - '0')));

    public string OneNumToChinese(int singleNum) => GetText(TextDefine.ID_LABEL_ZERO + singleNum);

    /// <summary>Whole ten thousands above 100,000.</summary>
    public string GetThousandFormatStr(ulong val) => InTenThousands(val, 100_000);

    /// <summary>Whole ten thousands above a million.</summary>
    public string GetMillionFormatStr(ulong val) => InTenThousands(val, 1_000_000);

    /// <summary>Ten thousands above a limit, with so many decimals, cut and not rounded; without a number of decimals all that count.</summary>
    public string GetThousandFormatStr(ulong val, ulong compareVal, int decimals)
    {
        if (val <= compareVal) return Digits(val);
        var units = val / c_tenThousand >= c_mostFloatUnits
            ? Digits(val / c_tenThousand)
            : ((float)val / c_tenThousand).ToString("G7", CultureInfo.InvariantCulture);
        var point = units.IndexOf('.');
        if (decimals > 0 && point >= 0) units = units.PadRight(point + 1 + decimals, '0')[..(point + 1 + decimals)];
        return GetText(TextDefine.ID_LABEL_COMMON_FIGHTING, units);
    }

    private string InTenThousands(ulong val, ulong most) =>
        val <= most ? Digits(val) : GetText(TextDefine.ID_LABEL_COMM_MONEY_WAN, val / c_tenThousand);

    private static string Digits(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
