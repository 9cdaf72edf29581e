using System.Numerics;

namespace Engine;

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

/// <summary>How a text is set. Sizes are in units of the canvas.</summary>
public record struct TextStyle()
{
    /// <summary>The font's name; empty is the game's standard font. Missing glyphs come from other fonts.</summary>
    public string Font { get; set; } = "";

    public int Size { get; set; } = 24;

    public bool Bold { get; set; }

    public TextAlign Align { get; set; }

    /// <summary>Breaks lines at the width; otherwise they run on.</summary>
    public bool Wrap { get; set; } = true;

    /// <summary>Lines below the height are left out; otherwise they are drawn too.</summary>
    public bool CutLines { get; set; }

    public float LineSpacing { get; set; } = 1;

    public float LetterSpacing { get; set; }

    /// <summary>Reads the marks for colour, size, bold and italics in the text.</summary>
    public bool Markup { get; set; } = true;

    /// <summary>Takes the largest size between the two that fits the rectangle.</summary>
    public bool BestFit { get; set; }

    public int MinSize { get; set; } = 10;

    public int MaxSize { get; set; } = 40;
}

/// <summary>One glyph as it was placed. The rectangle is in the space of the text's own rectangle.</summary>
public record struct Glyph(int CharIndex, Rect Rect, Vector4 Uv, float Advance, Color32 Color);

/// <summary>A line: its first character, its height and its top.</summary>
public record struct TextLine(int FirstChar, int FirstGlyph, float Top, float Height, float Width);

/// <summary>Sets text in a rectangle; works without a graphics device.</summary>
public sealed class TextLayout
{
    private readonly List<Glyph> m_glyphs = [];
    private readonly List<TextLine> m_lines = [];

    public IReadOnlyList<Glyph> Glyphs => m_glyphs;

    public IReadOnlyList<TextLine> Lines => m_lines;

    /// <summary>The size that was used, which best fit may have changed.</summary>
    public int Size { get; private set; }

    /// <summary>The texture that holds the glyphs.</summary>
    public static Texture? Atlas => null;

    public void Set(string text, in TextStyle style, Rect rect, Color32 color)
    {
    }

    /// <summary>The room that the text asks for, when lines may be <paramref name="width"/> wide at most.</summary>
    public static Vector2 Measure(string text, in TextStyle style, float width = float.PositiveInfinity) => default;
}
