using System.Text.RegularExpressions;
using ResDef;

namespace Q9Game;

/// <summary>The texts that players see, by id.</summary>
public sealed partial class TextConfigMgr : Singleton<TextConfigMgr>
{
    private readonly Dictionary<int, TextConfig> m_allText = [];

    /// <summary>The text without its colour marks; "id:" and the id when there is none.</summary>
    public string GetText(int id) => m_allText.TryGetValue(id, out var text) ? WithoutColor(text.Content) : $"id:{id}";

    /// <summary>Fills in the values when the text expects that many.</summary>
    public string GetText(int id, params object[] args)
    {
        var text = GetText(id);
        return m_allText.TryGetValue(id, out var row) && row.ArgNum == args.Length ? string.Format(text, args) : text;
    }

    /// <inheritdoc cref="GetText(int)"/>
    public string GetText(TextDefine id) => GetText((int)id);

    /// <inheritdoc cref="GetText(int, object[])"/>
    public string GetText(TextDefine id, params object[] args) => GetText((int)id, args);

    /// <summary>Numerals where the build's region reads them, up to 99.</summary>
    public string NumberToChinese(int number)
    {
        if (number == 0) return OneNumToChinese(0);
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.CN) return number.ToString();
        if (number is < 10 or > 99) return OneNumToChinese(number.ToString()[0] - '0');
        var tens = number < 20 ? "" : OneNumToChinese(number / 10);
        return tens + GetText(TextDefine.ID_LABEL_TEN) + (number % 10 == 0 ? "" : OneNumToChinese(number % 10));
    }

    /// <summary>One numeral for each digit.</summary>
    public string NumToChineseLikeYear(int num) => num <= 0 ? "" : string.Concat(num.ToString().Select(digit => OneNumToChinese(digit - '0')));

    public string OneNumToChinese(int singleNum) => GetText(TextDefine.ID_LABEL_ZERO + singleNum);

    private static string WithoutColor(string text) => text.Contains("<cid=") ? ColorMark().Replace(text, "$2") : text;

    [GeneratedRegex("<cid=([0-9]*)>(.*?)</cid>")]
    private static partial Regex ColorMark();
}
