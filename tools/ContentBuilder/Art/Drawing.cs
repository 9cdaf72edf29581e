/*
 * Turns one file of content/art into pixels, with the pivot and border of its sprite. An SVG is
 * read twice, as XML for its data- attributes and by SKSvg for its shapes, and then drawn on a
 * Skia surface; a file of another kind goes to PictureCodec. Both ways throw when the file is
 * broken, and Read turns the expected exceptions into a report and null.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace ContentBuilder;

/// <summary>
/// A picture of content/art, drawn. The svg element may say data-border="12" or "left,bottom,right,top" for the edges that
/// keep their size when it is stretched, data-pivot="0.5,0" for the point it hangs on, and data-scale="2" to draw it larger.
/// </summary>
internal sealed record Drawing(string Name, int Width, int Height, Color32[] Pixels, Vector2 Pivot, Vector4 Border)
{
    private static readonly Vector2 s_middle = new(0.5f);

    /// <returns>Null when the file is broken, which is reported.</returns>
    public static Drawing? Read(Build build, string file)
    {
        try
        {
            return Path.GetExtension(file) == ".svg" ? Draw(file) : Decode(file);
        }
        catch (Exception e) when (e is XmlException or FormatException or InvalidDataException)
        {
            build.Report(file, (e as XmlException)?.LineNumber ?? 1, e.Message);
            return null;
        }
    }

    private static Drawing Draw(string file)
    {
        var root = XDocument.Load(file).Root!;
        var scale = Numbers(root, "scale", 1)?[0] ?? 1;
        using var svg = new SKSvg();
        using var picture = svg.Load(file) ?? throw new InvalidDataException("it is no drawing");
        var size = picture.CullRect.Size;
        // Rounded up, so that no part of a pixel is cut off: 31.2 wide at scale 2 is 62.4 and gets
        // 63 pixels.
        var info = new SKImageInfo((int)MathF.Ceiling(size.Width * scale), (int)MathF.Ceiling(size.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info) ?? throw new InvalidDataException("it has no size");
        surface.Canvas.Scale(scale);
        surface.Canvas.DrawPicture(picture);
        var pixels = new Color32[info.Width * info.Height];
        unsafe
        {
            fixed (Color32* target = pixels)
            {
                // The surface holds colours multiplied by their alpha, and this copy divides them
                // again. It relies on Color32 being four bytes in the order red, green, blue,
                // alpha, and on rows without gaps.
                surface.ReadPixels(info.WithAlphaType(SKAlphaType.Unpremul), (nint)target, info.RowBytes, 0, 0);
            }
        }

        var pivot = Numbers(root, "pivot", 2) is { } p ? new Vector2(p[0], p[1]) : s_middle;
        var border = Numbers(root, "border", 1, 4) switch
        {
            { Length: 4 } b => new Vector4(b[0], b[1], b[2], b[3]),
            { } b => new Vector4(b[0]),
            null => default,
        };
        // The border is given in units of the drawing and becomes pixels, so 12 at scale 2 is 24.
        // The pivot is a share of the size and needs no scale.
        return new Drawing(Path.GetFileNameWithoutExtension(file), info.Width, info.Height, pixels, pivot, border * scale);
    }

    private static Drawing Decode(string file) =>
        PictureCodec.TryDecode(File.ReadAllBytes(file), out var width, out var height, out var pixels)
            ? new Drawing(Path.GetFileNameWithoutExtension(file), width, height, pixels, s_middle, default)
            : throw new InvalidDataException("it is no picture");

    /// <summary>
    /// Null when the attribute is missing, so that the caller takes its default. A wrong count or a
    /// text that is no number throws FormatException, which Read reports.
    /// </summary>
    private static float[]? Numbers(XElement root, string name, params int[] counts)
    {
        if (root.Attribute("data-" + name) is not { } attribute)
        {
            return null;
        }

        var numbers = attribute.Value.Split(',').Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray();
        return counts.Contains(numbers.Length) ? numbers : throw new FormatException($"data-{name} needs {string.Join(" or ", counts)} numbers");
    }
}
