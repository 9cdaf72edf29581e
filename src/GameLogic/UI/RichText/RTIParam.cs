using Engine;

namespace Q9Game;

/// <summary>Where rows stand that are shorter than the longest.</summary>
public enum TextPivotType
{
    None = 0,
    Left = 1,
    Right = 2,
    Center = 3,
}

/// <summary>A text with pictures and links, and how it is set.</summary>
public sealed class RTIParam
{
    public string Content = "";
    public TextPivotType PivotType = TextPivotType.Center;
    public int FontSize = 22;

    /// <summary>Reads the marks for bold letters, sizes and the like, besides those of colours.</summary>
    public bool RichText = true;

    /// <summary>The height of all pictures.</summary>
    public int IconSize = 24;

    /// <summary>Added to the height of each row.</summary>
    public int TextSpaceY;

    /// <summary>Rows are broken there; 0 breaks none.</summary>
    public int OneLineWidth;

    public bool m_shadowEffect, m_outlineEffect, m_raycastTarget;

    /// <summary>Of shadow and outline.</summary>
    public Color EffColor = Color.Black;

    public Color TextColor = Color.Black;

    public RTIParam()
    {
    }

    public RTIParam(string content) => Content = content;

    public RTIParam(string content, TextPivotType pivotType, int fontSize, int iconSize) =>
        (Content, PivotType, FontSize, IconSize) = (content, pivotType, fontSize, iconSize);

    public void SetColor(Color color) => TextColor = color;

    /// <summary>A row has room for a letter and a picture at least.</summary>
    public void CheckValidWidth()
    {
        if (OneLineWidth > 0) OneLineWidth = Math.Max(OneLineWidth, Math.Max(FontSize, IconSize));
    }
}
