using System.Globalization;

namespace Engine;

/// <summary>A key of a curve.</summary>
/// <param name="In">Slope before the key, in value per unit of time.</param>
/// <param name="Out">Slope after it; <see cref="Curve.Hold"/> keeps the value until the next point.</param>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);

/// <summary>A number over time: a smooth curve through its keys, and constant before the first and after the last.</summary>
public sealed class Curve : EngineObject
{
    public const float Hold = float.PositiveInfinity;

    private readonly CurveKey[] m_keys;

    public Curve(params IEnumerable<CurveKey> keys) => m_keys = [.. keys.OrderBy(k => k.Time)];

    public ReadOnlySpan<CurveKey> Keys => m_keys;

    /// <summary>The time of the last key.</summary>
    public float Length => m_keys.Length == 0 ? 0 : m_keys[^1].Time;

    /// <summary>Returns the value at a time.</summary>
    public float At(float time)
    {
        if (m_keys.Length == 0)
            return 0;

        var next = 0;
        while (next < m_keys.Length && m_keys[next].Time <= time)
            next++;

        if (next == 0)
            return m_keys[0].Value;

        return next == m_keys.Length ? m_keys[^1].Value : Between(m_keys[next - 1], m_keys[next], time);
    }

    /// <summary>
    /// Parses "0:10 0.5:20 1:10", times with their values. "/" after a value makes the way to the next one linear, "=" holds the value. One or two
    /// further numbers are the slopes: "0.5:20:-3". A single number is a constant.
    /// </summary>
    /// <returns>Null when the text is no curve.</returns>
    public static Curve? Parse(string text)
    {
        var words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        if (words is [var word] && !word.Contains(':'))
            return ParseNumber(word) is { } level ? new Curve(new CurveKey(0, level)) : null;

        var points = new Point[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            if (Point.Parse(words[i]) is not { } point || (i > 0 && point.Time <= points[i - 1].Time))
                return null;

            points[i] = point;
        }

        return points.Length == 0 ? null : new Curve(points.Select((p, i) => new CurveKey(p.Time, p.Value, SlopeBefore(points, i), SlopeAfter(points, i))));
    }

    /// <summary>Parses a finite number. Null for any other text.</summary>
    internal static float? ParseNumber(ReadOnlySpan<char> text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : null;

    /// <summary>Interpolates between two keys with their slopes.</summary>
    private static float Between(in CurveKey a, in CurveKey b, float time)
    {
        if (!float.IsFinite(a.Out) || !float.IsFinite(b.In))
            return a.Value;

        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        var rest = 1 - t;
        return (a.Value * (1 + (2 * t)) * rest * rest) + (b.Value * t * t * (3 - (2 * t)))
            + (length * t * rest * ((a.Out * rest) - (b.In * t)));
    }

    private static float SlopeBefore(Point[] points, int i) =>
        points[i].In ?? (i > 0 && points[i - 1].End == '/' ? StraightSlope(points, i - 1) : SmoothSlope(points, i));

    private static float SlopeAfter(Point[] points, int i) => points[i].End switch
    {
        '=' => Hold,
        '/' when i + 1 < points.Length => StraightSlope(points, i),
        _ => points[i].Out ?? SmoothSlope(points, i),
    };

    private static float StraightSlope(Point[] points, int from) =>
        (points[from + 1].Value - points[from].Value) / (points[from + 1].Time - points[from].Time);

    /// <summary>
    /// The slope at a key without one of its own. The curve never exceeds the values of its keys; one that ends with its first value loops smoothly.
    /// </summary>
    private static float SmoothSlope(Point[] points, int i)
    {
        var isEnd = i == 0 || i == points.Length - 1;
        if (points.Length < 2 || (isEnd && points[0].Value != points[^1].Value))
            return 0;

        var before = StraightSlope(points, i == 0 ? points.Length - 2 : i - 1);
        var after = StraightSlope(points, i == points.Length - 1 ? 0 : i);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    /// <summary>A key as it is written in a file.</summary>
    private readonly record struct Point(float Time, float Value, float? In, float? Out, char End)
    {
        /// <summary>Reads "time:value", with up to two slopes. A single one counts before and after the key.</summary>
        public static Point? Parse(string word)
        {
            var end = word[^1] is '/' or '=' ? word[^1] : ' ';
            var numbers = word.TrimEnd('/', '=').Split(':').Select(n => ParseNumber(n)).ToArray();
            return numbers.Length is < 2 or > 4 || numbers.Contains(null) ? null
                : new Point(numbers[0]!.Value, numbers[1]!.Value, numbers.ElementAtOrDefault(2), numbers.Length > 2 ? numbers[^1] : null, end);
        }
    }
}
