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

    public bool Italic { get; set; }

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
