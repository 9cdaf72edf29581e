/*
 * Splits a list of timed colours into one Curve for each colour part, which At samples and joins
 * again. Parse is the way in, as the constructor is private, and it ensures that there is at least
 * one key.
 */
namespace Engine;

/// <summary>A colour over time, interpolated linearly between its keys.</summary>
[SharedSettings]
public sealed class ColorCurve
{
    private ColorCurve((float Time, Color Color)[] keys)
    {
        Red = ReadChannel(keys, static c => c.R);
        Green = ReadChannel(keys, static c => c.G);
        Blue = ReadChannel(keys, static c => c.B);
        Alpha = ReadChannel(keys, static c => c.A);
    }

    public Curve Red { get; }

    public Curve Green { get; }

    public Curve Blue { get; }

    public Curve Alpha { get; }

    public Color At(float time) => new(Red.At(time), Green.At(time), Blue.At(time), Alpha.At(time));

    /// <summary>Reads "0:ffffff 0.5:ff8800 1:ff880000", or a single colour.</summary>
    /// <returns>Null when the text is no such list.</returns>
    public static ColorCurve? Parse(string text)
    {
        var words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var keys = new (float, Color)[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            var colon = words[i].IndexOf(':');
            // A word without a colon counts as time 0, and colon + 1 is then 0, so the whole word
            // is read as the colour. One bad word rejects the whole text.
            if (Curve.ParseNumber(colon < 0 ? "0" : words[i].AsSpan(0, colon)) is not { } time || !Color.TryParse(words[i].AsSpan(colon + 1), out var color))
                return null;

            keys[i] = (time, color);
        }

        return keys.Length == 0 ? null : new ColorCurve(keys);
    }

    private static Curve ReadChannel((float Time, Color Color)[] keys, Func<Color, float> part)
    {
        // Parse accepts times in any order, so they are sorted before the slopes are taken between
        // neighbours.
        var points = keys.Select(k => (k.Time, Value: part(k.Color))).OrderBy(k => k.Time).ToArray();
        return new Curve(points.Select((p, i) => new CurveKey(p.Time, p.Value, Slope(i - 1), Slope(i))));

        // Equal slopes at both ends of a stretch make Curve's interpolation a straight line: from
        // 1 at time 0 to 0 at time 0.5 both are -2. The lower limit avoids a division by zero for
        // keys at the same time, where the colour jumps.
        float Slope(int from) => from < 0 || from + 1 >= points.Length ? 0
            : (points[from + 1].Value - points[from].Value) / Math.Max(1e-6f, points[from + 1].Time - points[from].Time);
    }
}
