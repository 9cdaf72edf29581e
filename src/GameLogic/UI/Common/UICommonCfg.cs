using System.Text.RegularExpressions;
using Engine;

namespace Q9Game;

/// <summary>How values of the game look: the colours, texts and pictures that all windows share.</summary>
public static partial class UICommonCfg
{
    /// <summary>Attributes that an item would add.</summary>
    private const string c_addedValue = "258952";

    /// <summary>A sprite as a word of a rich text.</summary>
    public static string GetRichIconName(string spriteName) => $"{RichTextCfgHelper.m_iconPrefix}{spriteName}]";

    public static void SetSprite(Image? image, string? spriteName, bool setNativeSize = false) =>
        UISpriteHelper.Instance.SetSprite(image, spriteName, setNativeSize);

    /// <summary>Reads "rrggbb" or "rrggbbaa".</summary>
    public static Color ParseColor(string text, int offset = 0)
    {
        return new(Pair(0), Pair(2), Pair(4), text.Length > offset + 7 ? Pair(6) : 1);

        float Pair(int at) => ((HexToDecimal(text[offset + at]) * 16) + HexToDecimal(text[offset + at + 1])) / 255f;
    }

    /// <summary>15 for what is no digit.</summary>
    public static int HexToDecimal(char ch) => char.IsAsciiHexDigit(ch) ? Convert.ToInt32(ch.ToString(), 16) : 15;

    public static string RemoveColorFormat(string text) => ColorTag().Replace(text, "");

    public static string GetColorDesc(string desc, int qualityLv) => $"<color=#{GetColorText(qualityLv)}>{desc}</color>";

    public static string GetAttrAddValueDes() => c_addedValue;

    [GeneratedRegex("</color>|<color=#[a-fA-F0-9]{6}>")]
    private static partial Regex ColorTag();
}
