using SkiaSharp;

namespace Engine;

/// <summary>The game's fonts by name. One comes with the engine; characters that a font lacks are taken from another that has them.</summary>
public static class Fonts
{
    private static readonly Dictionary<string, Family> s_families = [];
    private static readonly HashSet<string> s_unknown = [];
    private static readonly Dictionary<int, FontFace?> s_substitutes = [];
    private static readonly List<FontFace> s_opened = [];
    private static Family? s_standard;

    /// <summary>Grows with every new font, after which texts have to be set again.</summary>
    public static int Version { get; private set; }

    private static Family Standard => s_standard ??= new Family(OpenOwn("OpenSans-Regular"), OpenOwn("OpenSans-Bold"));

    /// <summary>Makes a font file known. The empty name replaces the standard font.</summary>
    /// <returns>False, with a line in the log, when the bytes are no font.</returns>
    public static bool Add(string name, byte[] file, bool isBold = false)
    {
        if (Open(new MemoryStream(file), name) is not { } face)
        {
            return false;
        }

        var old = name.Length == 0 ? Standard : s_families.GetValueOrDefault(name);
        var family = isBold ? new Family(old?.Regular ?? face, face) : new Family(face, old is { } o && o.Bold != o.Regular ? o.Bold : face);
        if (name.Length == 0)
        {
            s_standard = family;
        }
        else
        {
            s_families[name] = family;
        }

        Version++;
        return true;
    }

    /// <summary>Measures of a character at a font size, from whichever font would show it.</summary>
    public static GlyphMetrics Measure(string font, int codepoint, float size, bool isBold = false)
    {
        var face = FaceOf(font, isBold);
        var glyph = Find(ref face, codepoint);
        var metrics = face.MetricsOf(glyph);
        return new GlyphMetrics(metrics.Advance * size, new Rect(metrics.Ink.Min * size, metrics.Ink.Size * size));
    }

    internal static FontFace FaceOf(string name, bool isBold)
    {
        if (name.Length == 0 || !s_families.TryGetValue(name, out var family))
        {
            family = Standard;
            if (name.Length > 0 && s_unknown.Add(name))
            {
                Log.Warning($"font {name} is missing, the standard font takes its place");
            }
        }

        return isBold ? family.Bold : family.Regular;
    }

    /// <summary>The glyph of a character, in another font where the wanted one lacks it.</summary>
    internal static ushort Find(ref FontFace face, int codepoint)
    {
        var glyph = face.GlyphOf(codepoint);
        if (glyph != 0 || codepoint < ' ')
        {
            return glyph;
        }

        if (!s_substitutes.TryGetValue(codepoint, out var substitute))
        {
            s_substitutes[codepoint] = substitute = FindSubstitute(codepoint);
        }

        face = substitute ?? face;
        return face.GlyphOf(codepoint);
    }

    private static FontFace? FindSubstitute(int codepoint)
    {
        foreach (var family in s_families.Values.Append(Standard))
        {
            if (family.Regular.GlyphOf(codepoint) != 0)
            {
                return family.Regular;
            }
        }

        if (s_opened.Find(f => f.GlyphOf(codepoint) != 0) is { } known)
        {
            return known;
        }

        if (SystemFonts.OpenFor(codepoint) is not { } typeface)
        {
            return null;
        }

        var face = new FontFace(typeface);
        s_opened.Add(face);
        return face;
    }

    private static FontFace OpenOwn(string file) =>
        Open(typeof(Fonts).Assembly.GetManifestResourceStream("fonts/" + file)!, file)
        ?? throw new InvalidOperationException($"the engine's own font {file} can't be read");

    private static FontFace? Open(Stream file, string name)
    {
        if (SKTypeface.FromStream(file) is { } typeface)
        {
            return new FontFace(typeface);
        }

        Log.Error($"font {name} can't be read");
        return null;
    }

    private sealed record Family(FontFace Regular, FontFace Bold);
}
