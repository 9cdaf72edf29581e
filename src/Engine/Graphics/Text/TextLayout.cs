using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A placed character, line ends included. The rectangle is its cell, from pen to pen and as high as the line, in the space of the text's own
/// rectangle.
/// </summary>
public readonly record struct Glyph(int CharIndex, int Codepoint, Rect Rect, Color32 Color)
{
    /// <summary>The font of the glyph; null for one of the <see cref="TextSigns"/>.</summary>
    internal FontFace? Face { get; init; }

    internal ushort Id { get; init; }

    internal int Size { get; init; }

    internal bool IsBold { get; init; }

    internal bool IsItalic { get; init; }

    internal float Baseline { get; init; }

    public float Advance => Rect.Width;
}

/// <summary>A line: its first character and glyph, its top, height and width.</summary>
public record struct TextLine(int FirstChar, int FirstGlyph, float Top, float Height, float Width);

/// <summary>Lays out text in a rectangle: breaks lines and places the glyphs. Works without a graphics device.</summary>
public sealed class TextLayout
{
    /// <summary>A text that is larger than its room by less than this fits.</summary>
    private const float c_roundingError = 0.01f;

    /// <summary>
    /// Smallest size of the bold Chinese font. Smaller text uses the thickened regular font, because the brush strokes of the bold one would blur.
    /// </summary>
    private const int c_minBrushSize = 25;
    private const int c_firstChineseCodepoint = 0x2E80;

    /// <summary>Largest glyph size that is rasterised, in pixels; larger text scales that bitmap up.</summary>
    private const int c_maxRasterSize = 512;

    private static readonly TextLayout s_measuring = new();
    private static float s_pixelsPerUnit = 1;
    private static int s_scaleVersion;

    private readonly List<Glyph> m_glyphs = [];
    private readonly List<TextLine> m_lines = [];
    private readonly Markup m_markup = new();

    /// <summary>Whether the bold font has all Chinese characters of the text. If not, the regular font shows them all: a name has one look.</summary>
    private bool m_hasBrush;

    public IReadOnlyList<Glyph> Glyphs => m_glyphs;

    public IReadOnlyList<TextLine> Lines => m_lines;

    /// <summary>The font size, which best fit may have reduced.</summary>
    public int Size { get; private set; }

    /// <summary>The size of the laid out text.</summary>
    public Vector2 Extent { get; private set; }

    /// <summary>Whether a word was longer than a line and had to be broken.</summary>
    public bool HasSplitWord { get; private set; }

    /// <summary>The texture that holds the glyphs.</summary>
    public static Texture Atlas => GlyphAtlas.Texture;

    /// <summary>Grows when the meshes of all texts must be rebuilt.</summary>
    public static int Version => GlyphAtlas.Version + s_scaleVersion;

    /// <summary>Window pixels per unit of the canvas. Glyphs are rasterised at their final size, so that they are sharp.</summary>
    public static float PixelsPerUnit
    {
        get => s_pixelsPerUnit;
        set
        {
            if (s_pixelsPerUnit != value && value > 0)
            {
                s_pixelsPerUnit = value;
                s_scaleVersion++;
            }
        }
    }

    /// <summary>Lays out a text in a rectangle.</summary>
    public void Set(string text, in TextStyle style, Rect rect, Color32 color)
    {
        Size = style.BestFit ? FindSize(text, style, rect) : style.Size;
        BuildLines(text, style, Size, color, rect.Width);
        Place(style, rect);
    }

    /// <summary>Returns the size of a text whose lines are at most <paramref name="width"/> wide; with best fit, in its largest font size.</summary>
    public static Vector2 Measure(string text, in TextStyle style, float width = float.PositiveInfinity)
    {
        s_measuring.BuildLines(text, style, style.BestFit ? style.MaxSize : style.Size, Color32.White, width);
        return s_measuring.Extent;
    }

    /// <summary>Adds a quad for each glyph, in their order; blanks have empty ones.</summary>
    public void AddTo(MeshBuilder mesh) => AddTo(mesh, s_pixelsPerUnit);

    /// <inheritdoc cref="AddTo(MeshBuilder)"/>
    public void AddTo(MeshBuilder mesh, float pixelsPerUnit)
    {
        foreach (ref readonly var glyph in CollectionsMarshal.AsSpan(m_glyphs))
        {
            if (glyph.Codepoint <= ' ')
            {
                mesh.AddQuad(glyph.Rect with { Size = default }, default, default);
                continue;
            }

            var pixelSize = Math.Max(1, MathF.Round(glyph.Size * pixelsPerUnit));
            var painted = (int)Math.Min(pixelSize, c_maxRasterSize);
            var picture = GlyphAtlas.Get(new GlyphKey(glyph.Face, glyph.Id, painted, glyph.IsBold, glyph.IsItalic));
            var unit = pixelsPerUnit * painted / pixelSize;
            var pen = new Vector2(MathF.Round(glyph.Rect.XMin * pixelsPerUnit), MathF.Round(glyph.Baseline * pixelsPerUnit));
            mesh.AddQuad(new Rect((pen / pixelsPerUnit) + (picture.Offset / unit), picture.Size / unit), picture.Uv, glyph.Color);
        }
    }

    /// <returns>The largest size that the style allows at which the text fits, or its smallest.</returns>
    public static int FindSize(string text, in TextStyle style, Rect rect)
    {
        var (low, high) = (style.MinSize, Math.Max(style.MinSize, style.MaxSize));
        while (low < high)
        {
            var size = (low + high + 1) / 2;
            s_measuring.BuildLines(text, style, size, Color32.White, rect.Width);
            var extent = s_measuring.Extent;
            var fits = extent.X <= rect.Width + c_roundingError && extent.Y <= rect.Height + c_roundingError && !s_measuring.HasSplitWord;
            (low, high) = fits ? (size, high) : (low, size - 1);
        }

        return low;
    }

    /// <summary>Converts the text to glyphs and breaks them into lines. Positions still count from the upper left corner.</summary>
    private void BuildLines(string text, in TextStyle style, int size, Color32 color, float width)
    {
        m_lines.Clear();
        HasSplitWord = false;
        Shape(text, style, size, color);
        var glyphs = CollectionsMarshal.AsSpan(m_glyphs);
        var face = Fonts.FaceOf(style.Font, style.Bold);
        var limit = style.Wrap ? width + c_roundingError : float.PositiveInfinity;
        var extent = Vector2.Zero;
        var first = 0;

        // After a line break at the end of the text comes one more line, which is empty.
        do
        {
            var end = LineBreaks.FindLineEnd(glyphs, first, limit, out var lineWidth);
            HasSplitWord |= end < glyphs.Length && !LineBreaks.IsAllowed(glyphs[end - 1].Codepoint, glyphs[end].Codepoint);
            var height = (face.Ascent + face.Descent) * LargestSize(glyphs[first..end], size);
            m_lines.Add(new TextLine(first < glyphs.Length ? glyphs[first].CharIndex : text.Length, first, extent.Y, height, lineWidth));
            extent = new Vector2(Math.Max(extent.X, lineWidth), extent.Y + (height * style.LineSpacing));
            first = end;
        }
        while (first < glyphs.Length || (first > 0 && glyphs[^1].Codepoint == '\n' && m_lines[^1].FirstGlyph < first));

        // There is no line spacing after the last line.
        Extent = extent with { Y = m_lines[^1].Top + m_lines[^1].Height };
    }

    /// <summary>Converts the text to glyphs, which have no positions yet.</summary>
    private void Shape(string text, in TextStyle style, int size, Color32 color)
    {
        m_glyphs.Clear();
        m_hasBrush = HasChinese(Fonts.FaceOf(style.Font, isBold: true), text);
        m_markup.Start(new TextLook(null, size, style.Bold, style.Italic));
        for (var i = 0; i < text.Length; i++)
        {
            if (style.Markup && text[i] == '<' && m_markup.Read(text, i) is > 0 and var length)
            {
                i += length - 1;
                continue;
            }

            if (text[i] == '\r')
                continue;

            var at = i;
            var codepoint = (int)text[i];
            if (char.IsHighSurrogate(text[i]) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1]))
                codepoint = char.ConvertToUtf32(text[i], text[++i]);

            Add(codepoint, at, style, color);
        }
    }

    private void Add(int codepoint, int charIndex, in TextStyle style, Color32 color)
    {
        var look = m_markup.Look;
        if (TextSigns.IndexOf(codepoint) is >= 0 and var sign)
        {
            var width = (TextSigns.Side + TextSigns.Gap) * look.Size;
            m_glyphs.Add(new Glyph(charIndex, codepoint, new Rect(0, 0, width, 0), Color32.White with { A = color.A }) { Id = (ushort)sign, Size = look.Size });
            return;
        }

        // Chinese punctuation of the bold font is centred in its cell. That of the regular font, thickened, stays close to the word before it.
        var isThickened = codepoint >= c_firstChineseCodepoint && (look.Size < c_minBrushSize || !m_hasBrush || LineBreaks.IsWideMark(codepoint));
        var face = Fonts.FaceOf(style.Font, look.IsBold && !isThickened);
        var id = codepoint == '\n' ? (ushort)0 : Fonts.Find(ref face, codepoint == '\t' ? ' ' : codepoint);
        var advance = codepoint == '\n' ? 0 : face.MetricsOf(id).Advance * look.Size;
        var ownColor = look.Color is { } c ? c with { A = (byte)(c.A * color.A / 255) } : color;
        m_glyphs.Add(new Glyph(charIndex, codepoint, new Rect(0, 0, advance, 0), ownColor)
        {
            Face = face,
            Id = id,
            Size = look.Size,
            IsBold = look.IsBold && !face.IsBold,
            IsItalic = look.IsItalic,
        });
    }

    /// <summary>Whether the font has all Chinese characters of a text.</summary>
    private static bool HasChinese(FontFace face, string text)
    {
        foreach (var letter in text)
        {
            if (letter is >= '\u4E00' and <= '\u9FFF' && face.GlyphOf(letter) == 0)
                return false;
        }

        return true;
    }

    private static int LargestSize(ReadOnlySpan<Glyph> line, int size)
    {
        var largest = 0;
        foreach (ref readonly var glyph in line)
            largest = Math.Max(largest, glyph.Size);

        return largest == 0 ? size : largest;
    }

    /// <summary>Aligns the lines in the rectangle and places their glyphs.</summary>
    private void Place(in TextStyle style, Rect rect)
    {
        if (style.CutLines)
            CutLines(rect.Height);

        var face = Fonts.FaceOf(style.Font, style.Bold);
        var ascent = face.Ascent / (face.Ascent + face.Descent);
        var top = rect.YMax - ((rect.Height - Extent.Y) * style.Align.GetRow());
        var glyphs = CollectionsMarshal.AsSpan(m_glyphs);
        var lines = CollectionsMarshal.AsSpan(m_lines);
        for (var i = 0; i < lines.Length; i++)
        {
            ref var line = ref lines[i];
            line.Top = top - line.Top;
            var pen = rect.XMin + ((rect.Width - line.Width) * style.Align.GetColumn());
            var end = i + 1 < lines.Length ? lines[i + 1].FirstGlyph : glyphs.Length;
            foreach (ref var glyph in glyphs[line.FirstGlyph..end])
            {
                glyph = glyph with
                {
                    Rect = new Rect(pen, line.Top - line.Height, glyph.Advance, line.Height),
                    Baseline = line.Top - (line.Height * ascent),
                };
                pen += glyph.Advance;
            }
        }
    }

    /// <summary>Removes the lines that don't fit completely, but never the first.</summary>
    private void CutLines(float height)
    {
        var kept = m_lines.Count;
        while (kept > 1 && m_lines[kept - 1].Top + m_lines[kept - 1].Height > height + c_roundingError)
            kept--;

        if (kept < m_lines.Count)
        {
            m_glyphs.RemoveRange(m_lines[kept].FirstGlyph, m_glyphs.Count - m_lines[kept].FirstGlyph);
            m_lines.RemoveRange(kept, m_lines.Count - kept);
            Extent = Extent with { Y = m_lines[^1].Top + m_lines[^1].Height };
        }
    }
}
