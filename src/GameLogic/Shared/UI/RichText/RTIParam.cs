using Engine;

namespace Q9Game;

/// <summary>Alignment of rows that are shorter than the longest.</summary>
public enum TextPivotType
{
    None = 0,
    Left = 1,
    Right = 2,
    Center = 3,
}

/// <summary>A text with images and links, and its format.</summary>
public sealed class RTIParam
{
    public string Content = "";
    public TextPivotType PivotType = TextPivotType.Center;
    public int FontSize = 22;

    /// <summary>Whether tags for bold letters, sizes and the like are interpreted. Those for colours always are.</summary>
    public bool RichText = true;

    /// <summary>Height of all images.</summary>
    public int IconSize = 24;

    /// <summary>Added to the height of each row.</summary>
    public int TextSpaceY;

    /// <summary>Largest width of a row; 0 for no line breaks.</summary>
    public int OneLineWidth;

    public bool m_shadowEffect, m_outlineEffect, m_raycastTarget;

    /// <summary>Colour of shadow and outline.</summary>
    public Color EffColor = Color.Black;

    public Color TextColor = Color.Black;

    public RTIParam()
    {
    }

    public RTIParam(string content) => Content = content;

    public RTIParam(string content, TextPivotType pivotType, int fontSize, int iconSize)
    {
        Content = content;
        PivotType = pivotType;
        FontSize = fontSize;
        IconSize = iconSize;
    }

    public void SetColor(Color color) => TextColor = color;

    /// <summary>Widens rows that have no room for a single letter or image.</summary>
    public void CheckValidWidth()
    {
        if (OneLineWidth > 0)
            OneLineWidth = Math.Max(OneLineWidth, Math.Max(FontSize, IconSize));
    }
}
