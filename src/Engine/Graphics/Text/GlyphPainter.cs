using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Rasterises single glyphs into a bitmap that is reused.</summary>
internal sealed class GlyphPainter
{
    /// <summary>Largest width and height of a glyph bitmap, in pixels. Larger glyphs are cut off.</summary>
    private const int c_maxSize = 1000;

    /// <summary>How far italic glyphs lean to the right, per unit of height.</summary>
    private const float c_italicSlant = 0.25f;

    private readonly SKPaint m_paint = new() { IsAntialias = true, Color = SKColors.White };
    private readonly SKFont m_font = new() { LinearMetrics = true, Hinting = SKFontHinting.None };
    private SKBitmap m_sheet = new(new SKImageInfo(128, 128, SKColorType.Alpha8, SKAlphaType.Premul));
    private SKCanvas? m_canvas;

    /// <summary>Coverage from 0 to 255, row after row from the top, each as long as <see cref="RowLength"/>.</summary>
    public ReadOnlySpan<byte> Coverage => m_sheet.GetPixelSpan();

    public int RowLength => m_sheet.RowBytes;

    /// <summary>Paints a glyph into <see cref="Coverage"/>.</summary>
    /// <param name="offset">From the pen on the baseline to the picture's lower left corner; y points up.</param>
    /// <returns>False for a glyph without ink.</returns>
    public bool Paint(in GlyphKey key, out Vector2 offset, out Vector2 size)
    {
        m_font.Typeface = key.Face!.Typeface;
        m_font.Size = key.PixelSize;
        m_font.Embolden = key.IsBold;
        m_font.SkewX = key.IsItalic ? -c_italicSlant : 0;
        using var path = m_font.GetGlyphPath(key.Glyph);
        if (path is null || path.IsEmpty)
        {
            offset = default;
            size = default;
            return false;
        }

        var ink = SKRectI.Ceiling(path.Bounds, outwards: true);
        ink.Size = new(Math.Min(ink.Width, c_maxSize), Math.Min(ink.Height, c_maxSize));
        var canvas = MakeRoom(ink.Width, ink.Height);
        canvas.Clear();
        canvas.Translate(-ink.Left, -ink.Top);
        canvas.DrawPath(path, m_paint);
        canvas.ResetMatrix();
        offset = new Vector2(ink.Left, -ink.Bottom);
        size = new Vector2(ink.Width, ink.Height);
        return true;
    }

    private SKCanvas MakeRoom(int width, int height)
    {
        if (width > m_sheet.Width || height > m_sheet.Height)
        {
            m_canvas?.Dispose();
            m_canvas = null;
            var room = new SKImageInfo(Math.Max(width, m_sheet.Width), Math.Max(height, m_sheet.Height), SKColorType.Alpha8, SKAlphaType.Premul);
            m_sheet.Dispose();
            m_sheet = new SKBitmap(room);
        }

        return m_canvas ??= new SKCanvas(m_sheet);
    }
}
