namespace Engine;

/// <summary>Where a text stands in its rectangle.</summary>
public enum TextAlign
{
    UpperLeft,
    UpperCenter,
    UpperRight,
    MiddleLeft,
    MiddleCenter,
    MiddleRight,
    LowerLeft,
    LowerCenter,
    LowerRight,
}

/// <summary>Converts an alignment to fractions of the free room.</summary>
public static class TextAlignExtensions
{
    /// <summary>Returns 0 for the left, 0.5 for the centre and 1 for the right.</summary>
    public static float GetColumn(this TextAlign align) => (int)align % 3 / 2f;

    /// <summary>Returns 0 for the top, 0.5 for the middle and 1 for the bottom.</summary>
    public static float GetRow(this TextAlign align) => (int)align / 3 / 2f;
}

/// <summary>Font, size, alignment and wrapping of a text. Sizes are in units of the canvas.</summary>
public record struct TextStyle()
{
    /// <summary>The font's name; empty is the game's standard font. Missing glyphs come from other fonts.</summary>
    public string Font { get; set; } = "";

    public int Size { get; set; } = 24;

    public bool Bold { get; set; }

    public bool Italic { get; set; }

    public TextAlign Align { get; set; }

    /// <summary>Whether lines are broken at the rectangle's width.</summary>
    public bool Wrap { get; set; } = true;

    /// <summary>Whether lines below the rectangle are left out.</summary>
    public bool CutLines { get; set; }

    public float LineSpacing { get; set; } = 1;

    /// <summary>Whether the tags for colour, size, bold and italics are applied.</summary>
    public bool Markup { get; set; } = true;

    /// <summary>Whether to use the largest size that fits the rectangle, from <see cref="MinSize"/> to <see cref="MaxSize"/>.</summary>
    public bool BestFit { get; set; }

    public int MinSize { get; set; } = 10;

    public int MaxSize { get; set; } = 40;
}
