using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The game's fonts by name, from the assets: "Fonts/Title.ttf", and "Fonts/Title-Bold.ttf" where there is one. The standard font is built into the
/// engine. Characters that a font lacks are taken from another one.
/// </summary>
public static class Fonts
{
    /// <summary>The sign that is drawn for a character that no font has. The standard font has it.</summary>
    private const int c_unknown = 0xFFFD;

    private static readonly Dictionary<string, Family> s_families = [];
    private static readonly Dictionary<int, FontFace?> s_substitutes = [];
    private static Family? s_standard;
    private static bool s_hasWarned;

    private static Family Standard => s_standard ??= new Family(OpenOwn("OpenSans-Regular"), OpenOwn("OpenSans-Bold"));

    /// <summary>Returns the metrics of a character at a font size, from the font that would show it.</summary>
    public static GlyphMetrics Measure(string font, int codepoint, float size, bool isBold = false)
    {
        var face = FaceOf(font, isBold);
        var glyph = Find(ref face, codepoint);
        var metrics = face.MetricsOf(glyph);
        return new GlyphMetrics(metrics.Advance * size, new Rect(metrics.Ink.Min * size, metrics.Ink.Size * size));
    }

    /// <summary>Returns a font by its name, which is loaded on first use; the standard font for an empty name.</summary>
    internal static FontFace FaceOf(string name, bool isBold)
    {
        if (name.Length == 0)
            return isBold ? Standard.Bold : Standard.Regular;

        if (!s_families.TryGetValue(name, out var family))
            s_families[name] = family = Load(name);

        return isBold ? family.Bold : family.Regular;
    }

    /// <summary>Finds the glyph of a character, in a substitute font where the requested one lacks it.</summary>
    internal static ushort Find(ref FontFace face, int codepoint)
    {
        var glyph = face.GlyphOf(codepoint);
        if (glyph != 0 || codepoint < ' ')
            return glyph;

        if (!s_substitutes.TryGetValue(codepoint, out var substitute))
            s_substitutes[codepoint] = substitute = FindSubstitute(codepoint);

        face = substitute ?? Standard.Regular;
        return face.GlyphOf(substitute is null && HasInk(codepoint) ? c_unknown : codepoint);
    }

    /// <summary>Whether a character can be seen, unlike blanks and those that only change the one before them.</summary>
    private static bool HasInk(int codepoint) => CharUnicodeInfo.GetUnicodeCategory(codepoint)
        is not (UnicodeCategory.SpaceSeparator or UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark);

    /// <summary>Returns a font that has a character, from the loaded ones or the system's. Only the first missing character is logged.</summary>
    private static FontFace? FindSubstitute(int codepoint)
    {
        foreach (var family in s_families.Values.Append(Standard))
        {
            if (family.Regular.GlyphOf(codepoint) != 0)
                return family.Regular;
        }

        var found = SystemFonts.FindFor(codepoint);
        if (found is null && !s_hasWarned)
        {
            s_hasWarned = true;
            Log.Warning($"no font of this system has the character U+{codepoint:X4}; question marks stand for what is missing");
        }

        return found;
    }

    private static Family Load(string name)
    {
        if (OpenAsset(name) is not { } regular)
        {
            Log.Warning($"font {name} is missing, the standard font takes its place");
            return Standard;
        }

        return new Family(regular, OpenAsset(name + "-Bold") ?? regular);
    }

    private static FontFace? OpenAsset(string name) =>
        (Assets.Library.ReadFile($"Fonts/{name}.ttf") ?? Assets.Library.ReadFile($"Fonts/{name}.otf")) is { } file ? Open(new MemoryStream(file), name) : null;

    private static FontFace OpenOwn(string file) =>
        Open(typeof(Fonts).Assembly.GetManifestResourceStream("fonts/" + file)!, file)
        ?? throw new InvalidOperationException($"the engine's own font {file} can't be read");

    private static FontFace? Open(Stream file, string name)
    {
        if (SKTypeface.FromStream(file) is { } typeface)
            return new FontFace(typeface);

        Log.Error($"font {name} can't be read");
        return null;
    }

    /// <summary>A font in its two weights. One without bold letters has the same font for both.</summary>
    private sealed record Family(FontFace Regular, FontFace Bold);
}
