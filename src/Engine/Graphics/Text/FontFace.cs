using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Metrics of a glyph at a font size, in units; x counts from the pen, y from the baseline up.</summary>
public readonly record struct GlyphMetrics(float Advance, Rect Ink);

/// <summary>An opened font. Metrics are cached for size 1 and scaled.</summary>
internal sealed class FontFace
{
    private const float c_measuredSize = 1000;

    private readonly SKFont m_measuring;
    private readonly Dictionary<int, ushort> m_glyphs = [];
    private readonly Dictionary<ushort, GlyphMetrics> m_metrics = [];

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        m_measuring = new SKFont(typeface, c_measuredSize) { LinearMetrics = true, Hinting = SKFontHinting.None };
        var metrics = m_measuring.Metrics;
        Ascent = -metrics.Ascent / c_measuredSize;
        Descent = metrics.Descent / c_measuredSize;
    }

    public SKTypeface Typeface { get; }

    public float Ascent { get; }

    public float Descent { get; }

    public bool IsBold => Typeface.IsBold;

    /// <returns>0 when the font lacks the character.</returns>
    public ushort GlyphOf(int codepoint)
    {
        if (!m_glyphs.TryGetValue(codepoint, out var glyph))
            m_glyphs[codepoint] = glyph = m_measuring.GetGlyph(codepoint);

        return glyph;
    }

    public GlyphMetrics MetricsOf(ushort glyph)
    {
        if (!m_metrics.TryGetValue(glyph, out var metrics))
        {
            Span<float> width = stackalloc float[1];
            Span<SKRect> ink = stackalloc SKRect[1];
            m_measuring.GetGlyphWidths([glyph], width, ink, null);
            var area = new Rect(new Vector2(ink[0].Left, -ink[0].Bottom) / c_measuredSize, new Vector2(ink[0].Width, ink[0].Height) / c_measuredSize);
            m_metrics[glyph] = metrics = new GlyphMetrics(width[0] / c_measuredSize, area);
        }

        return metrics;
    }
}
