/*
 * Stateless float helpers, in which Lerp limits its factor through Clamp01 and so through Clamp.
 */
namespace Q9Game;

/// <summary>Mathematical functions for float values.</summary>
public static class ZorMath
{
    public static float Clamp01(float v) => Clamp(v, 0, 1);

    /// <summary>
    /// NaN fails both comparisons and is returned unchanged.
    /// </summary>
    public static float Clamp(float v, float min, float max) => v < min ? min : v > max ? max : v;

    public static float Lerp(float a, float b, float t) => a + ((b - a) * Clamp01(t));

    public static int CeilToInt(float f) => (int)MathF.Ceiling(f);

    /// <summary>
    /// Rounds down, so -1.5 gives -2, where the cast alone would give -1.
    /// </summary>
    public static int FloorToInt(float f) => (int)MathF.Floor(f);

    /// <summary>Rounds to three decimals.</summary>
    public static float NormalizeFloatVal(float f) => (float)Math.Round((double)f, 3);
}
