using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Engine;
using SkiaSharp;
using Svg;
using Svg.Model;
using Svg.Model.Services;
using Svg.Skia;

namespace ContentBuilder;

/// <summary>
/// A rendered picture of content/art. Attributes of the svg element: data-border="12" or "left,bottom,right,top" for the edges that
/// keep their size when it is stretched, data-pivot="0.5,0" for its pivot, data-density="1" for fewer pixels per unit,
/// and data-also="lock_big lock_small" for further names of the sprite.
/// </summary>
internal sealed partial record Drawing(string[] Names, int Width, int Height, Color32[] Pixels, Vector2 Pivot, Vector4 Border, float Density)
{
    public const string SvgNamespace = "http://www.w3.org/2000/svg";

    /// <summary>Pixels per unit of a drawing. Screens are 750 units wide, so a window 1080 pixels wide needs 1.44.</summary>
    private const float c_defaultDensity = 1.5f;
    private static readonly Vector2 s_middle = new(0.5f);

    /// <returns>Null when the file is broken, which is reported.</returns>
    public static Drawing? Read(Build build, string file, XElement brushes)
    {
        try
        {
            return Path.GetExtension(file) == ".svg" ? Draw(file, brushes) : Decode(file);
        }
        catch (Exception e) when (e is XmlException or FormatException or InvalidDataException)
        {
            build.Report(file, (e as XmlException)?.LineNumber ?? 1, e.Message);
            return null;
        }
    }

    private static Drawing Draw(string file, XElement brushes)
    {
        var root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!;
        if (root.Name != XName.Get("svg", SvgNamespace))
            throw new InvalidDataException($"it isn't <svg xmlns=\"{SvgNamespace}\">");

        var density = ReadNumbers(root, "density", 1)?[0] ?? c_defaultDensity;
        AddSharedDefinitions(root, brushes);
        DuplicateSharedFilters(root);
        var library = new SkiaModel(new SKSvgSettings());
        var picture = SvgSceneRuntime.CreateModel(SvgService.FromSvg(root.ToString(SaveOptions.DisableFormatting)), new AssetsWithoutFonts(library))
            ?? throw new InvalidDataException("it is no drawing");
        var (width, height) = ((int)MathF.Ceiling(picture.CullRect.Width * density), (int)MathF.Ceiling(picture.CullRect.Height * density));
        var pixels = Render(library, picture, width, height, density);

        var pivot = ReadNumbers(root, "pivot", 2) is { } p ? new Vector2(p[0], p[1]) : s_middle;
        var border = ReadNumbers(root, "border", 1, 4) switch
        {
            { Length: 4 } b => new Vector4(b[0], b[1], b[2], b[3]),
            { } b => new Vector4(b[0]),
            null => default,
        };
        return new Drawing([NameOf(file), .. root.Attribute("data-also")?.Value.Split(' ') ?? []], width, height, pixels, pivot, border, density);
    }

    /// <summary>
    /// Adds the shared brushes and stamps that the drawing refers to. A missing one is an error: its shape would be drawn without it, or not at all.
    /// </summary>
    private static void AddSharedDefinitions(XElement root, XElement brushes)
    {
        var borrowed = new XElement(brushes.Name);
        root.AddFirst(borrowed);
        var known = root.Descendants().Attributes("id").Select(static id => id.Value).ToHashSet();
        var names = new Queue<XAttribute>(root.DescendantsAndSelf().Attributes());
        while (names.TryDequeue(out var attribute))
        {
            if (GetReferencedId(attribute) is not { } name || !known.Add(name))
                continue;

            var brush = brushes.Elements().FirstOrDefault(b => b.Attribute("id")?.Value == name)
                ?? throw new XmlException($"there is no {attribute.Value}", null, ((IXmlLineInfo)attribute).LineNumber, ((IXmlLineInfo)attribute).LinePosition);
            borrowed.Add(brush);
            foreach (var inner in brush.DescendantsAndSelf().Attributes())
                names.Enqueue(inner);
        }
    }

    /// <summary>Gives each shape a copy of its filter. The library shows the same picture for two shapes of one size that share a filter.</summary>
    private static void DuplicateSharedFilters(XElement root)
    {
        var filters = root.Descendants(XName.Get("filter", SvgNamespace)).ToLookup(static f => $"url(#{f.Attribute("id")?.Value})");
        var taken = new Dictionary<string, int>();
        foreach (var use in root.Descendants().Attributes("filter").Where(use => filters.Contains(use.Value)).ToArray())
        {
            var (filter, count) = (filters[use.Value].First(), taken[use.Value] = taken.GetValueOrDefault(use.Value) + 1);
            if (count > 1)
            {
                var own = new XElement(filter);
                own.SetAttributeValue("id", $"{filter.Attribute("id")!.Value}-{count}");
                filter.AddAfterSelf(own);
                use.Value = $"url(#{own.Attribute("id")!.Value})";
            }
        }
    }

    /// <summary>Returns the id in "url(#wash)" or href="#pine", or null for other attributes.</summary>
    private static string? GetReferencedId(XAttribute attribute) => attribute.Name.LocalName == "href" ? attribute.Value.TrimStart('#')
        : Brush().Match(attribute.Value) is { Success: true } brush ? brush.Groups[1].Value : null;

    [GeneratedRegex(@"url\(#(.+?)\)")]
    private static partial Regex Brush();

    private static Color32[] Render(SkiaModel library, ShimSkiaSharp.SKPicture picture, int width, int height, float density)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info) ?? throw new InvalidDataException("it has no size");
        surface.Canvas.Scale(density);
        new Painter(library).Paint(picture, surface.Canvas);
        var pixels = new Color32[width * height];
        unsafe
        {
            fixed (Color32* target = pixels)
                surface.ReadPixels(info.WithAlphaType(SKAlphaType.Unpremul), (nint)target, info.RowBytes, 0, 0);
        }

        return pixels;
    }

    private static Drawing Decode(string file) =>
        PictureCodec.TryDecode(File.ReadAllBytes(file), out var width, out var height, out var pixels)
            ? new Drawing([NameOf(file)], width, height, pixels, s_middle, default, 1)
            : throw new InvalidDataException("it is no picture");

    private static string NameOf(string file) => Path.GetFileNameWithoutExtension(file);

    private static float[]? ReadNumbers(XElement root, string name, params int[] counts)
    {
        if (root.Attribute("data-" + name) is not { } attribute)
            return null;

        var numbers = attribute.Value.Split(',').Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray();
        return counts.Contains(numbers.Length) ? numbers : throw new FormatException($"data-{name} needs {string.Join(" or ", counts)} numbers");
    }

    /// <summary>Keeps the library from searching the whole drawing for fonts at each filter: no drawing has any.</summary>
    private sealed class AssetsWithoutFonts(SkiaModel library) : SkiaSvgAssetLoader(library), ISvgDocumentFontLoader
    {
        void ISvgDocumentFontLoader.ClearDocumentFonts()
        {
        }

        // Whatever is returned gets disposed; there is nothing to undo.
        IDisposable ISvgDocumentFontLoader.PushDocumentFonts(SvgDocument document) => Stream.Null;
    }
}
