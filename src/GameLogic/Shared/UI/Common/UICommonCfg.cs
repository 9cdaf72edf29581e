using System.Text.RegularExpressions;
using Engine;

namespace Q9Game;

/// <summary>Colours, texts and sprites for game values that all windows share.</summary>
public static partial class UICommonCfg
{
    /// <summary>Text colour of attributes that an item would add.</summary>
    private const string c_addedValueColor = "258952";

    /// <summary>Markup that shows a sprite in a rich text.</summary>
    public static string GetRichIconName(string spriteName) => $"{RichTextCfgHelper.m_iconPrefix}{spriteName}]";

    public static void SetSprite(Image? image, string? spriteName, bool setNativeSize = false) =>
        UISpriteHelper.Instance.SetSprite(image, spriteName, setNativeSize);

    /// <summary>Parses "rrggbb" or "rrggbbaa".</summary>
    /// <param name="offset">Where the colour begins in the text.</param>
    public static Color ParseColor(string text, int offset = 0)
    {
        return new(Pair(0), Pair(2), Pair(4), text.Length > offset + 7 ? Pair(6) : 1);

        float Pair(int at) => ((HexToDecimal(text[offset + at]) * 16) + HexToDecimal(text[offset + at + 1])) / 255f;
    }

    /// <summary>Value of a hexadecimal digit; 15 for any other character.</summary>
    public static int HexToDecimal(char ch) => char.IsAsciiHexDigit(ch) ? Convert.ToInt32(ch.ToString(), 16) : 15;

    public static string RemoveColorFormat(string text) => ColorTag().Replace(text, "");

    public static string GetColorDesc(string desc, int qualityLv) => $"<color=#{GetColorText(qualityLv)}>{desc}</color>";

    /// <summary>Text colour of attributes that an item would add, as "rrggbb".</summary>
    public static string GetAttrAddValueDes() => c_addedValueColor;

    [GeneratedRegex("</color>|<color=#[a-fA-F0-9]{6}>")]
    private static partial Regex ColorTag();
}
