using System.Numerics;

namespace Engine;

/// <summary>Identifies a rasterised glyph. Sizes are whole pixels.</summary>
/// <param name="Face">Null for one of the <see cref="TextSigns"/>.</param>
internal readonly record struct GlyphKey(FontFace? Face, ushort Glyph, int PixelSize, bool IsBold, bool IsItalic);

/// <summary>A rasterised glyph. Offset is the vector from the pen on the baseline to its lower left corner, in pixels.</summary>
internal readonly record struct GlyphPicture(Vector2 Offset, Vector2 Size, Vector4 Uv);

/// <summary>
/// The texture with the glyphs of all texts. A glyph is rasterised when it is first needed. A full atlas grows; at its largest size it is cleared,
/// and all texts request their glyphs again.
/// </summary>
internal static class GlyphAtlas
{
    private const int c_firstSize = 1024;
    private const int c_largestSize = 4096;
    private const int c_gap = 1;

    private static readonly Dictionary<GlyphKey, (Vector2 Offset, Rect Area)> s_glyphs = [];
    private static readonly GlyphPainter s_painter = new();

    /// <summary>The next free place, in pixels from the upper left corner.</summary>
    private static Vector2 s_next = new(c_gap);

    /// <summary>Height of the highest glyph in that row.</summary>
    private static float s_rowHeight;

    public static Texture Texture { get; } = new(c_firstSize, c_firstSize) { Name = "glyphs" };

    /// <summary>Grows when glyphs have moved in the atlas, so that older texture coordinates are wrong.</summary>
    public static int Version { get; private set; }

    public static GlyphPicture Get(in GlyphKey key)
    {
        if (!s_glyphs.TryGetValue(key, out var found))
        {
            found = Paint(key);

            // A sign whose sprite hasn't come yet is painted the next time.
            if (key.Face is not null || found.Area.Width > 0)
                s_glyphs[key] = found;
        }

        var size = new Vector2(Texture.Width, Texture.Height);
        var (min, max) = (found.Area.Min / size, found.Area.Max / size);
        return new GlyphPicture(found.Offset, found.Area.Size, new Vector4(min, max.X, max.Y));
    }

    private static (Vector2 Offset, Rect Area) Paint(in GlyphKey key)
    {
        if (key.Face is null)
            return PaintSign(key);

        if (!s_painter.Paint(key, out var offset, out var size))
            return default;

        var place = Reserve(size);
        Copy((int)size.X, (int)size.Y, (int)place.X, (int)place.Y);
        return (offset, new Rect(new Vector2(place.X, Texture.Height - place.Y - size.Y), size));
    }

    private static (Vector2 Offset, Rect Area) PaintSign(in GlyphKey key)
    {
        var side = (int)MathF.Ceiling(TextSigns.Side * key.PixelSize);
        var pixels = TextSigns.Paint(key.Glyph, side);
        if (pixels.Length == 0)
            return default;

        var place = Reserve(new Vector2(side));
        for (var y = 0; y < side; y++)
            pixels.AsSpan(y * side, side).CopyTo(Texture.Pixels.AsSpan((((int)place.Y + y) * Texture.Width) + (int)place.X));

        Texture.Apply((int)place.Y, side);
        return (new Vector2(0, MathF.Round(-TextSigns.Drop * key.PixelSize)), new Rect(place.X, Texture.Height - place.Y - side, side, side));
    }

    /// <summary>Copies the glyph that was rasterised last into the atlas.</summary>
    private static void Copy(int width, int height, int left, int top)
    {
        var coverage = s_painter.Coverage;
        var rowLength = s_painter.RowLength;
        for (var y = 0; y < height; y++)
        {
            var row = Texture.Pixels.AsSpan(((top + y) * Texture.Width) + left, width);
            for (var x = 0; x < width; x++)
                row[x] = Color32.White with { A = coverage[(y * rowLength) + x] };
        }

        Texture.Apply(top, height);
    }

    /// <summary>Reserves a place for a glyph. A full atlas is enlarged or cleared first.</summary>
    /// <returns>A free place, in pixels from the upper left corner.</returns>
    private static Vector2 Reserve(Vector2 size)
    {
        if (s_next.X + size.X + c_gap > Texture.Width)
        {
            s_next = new Vector2(c_gap, s_next.Y + s_rowHeight + c_gap);
            s_rowHeight = 0;
        }

        if (s_next.Y + size.Y + c_gap > Texture.Height)
            MakeRoom();

        var place = s_next;
        s_next.X += size.X + c_gap;
        s_rowHeight = Math.Max(s_rowHeight, size.Y);
        return place;
    }

    /// <summary>Doubles the height of the atlas; clears it when it has its full size.</summary>
    private static void MakeRoom()
    {
        Version++;
        if (Texture.Height < c_largestSize)
        {
            // Rows run from the top down, so glyphs keep their distance from the top.
            foreach (var (key, (offset, area)) in s_glyphs)
                s_glyphs[key] = (offset, new Rect(area.Min + new Vector2(0, Texture.Height), area.Size));

            Texture.Resize(Texture.Width, Texture.Height * 2);
            return;
        }

        s_glyphs.Clear();
        s_next = new Vector2(c_gap);
        s_rowHeight = 0;
        Array.Clear(Texture.Pixels);
        Texture.Apply();
    }
}
