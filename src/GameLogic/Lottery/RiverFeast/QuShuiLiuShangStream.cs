using System.Numerics;

namespace Q9Game;

/// <summary>The path of the stream in its picture.</summary>
public static class QuShuiLiuShangStream
{
    public const float Top = 330;
    private const float c_bottom = -370, c_swing = 235, c_bends = 1.5f;
    private const int c_pieces = 120;

    /// <summary>Points on the path, from the source to the end. Its bends widen on the way.</summary>
    private static readonly Vector2[] s_points = [.. Enumerable.Range(0, c_pieces + 1).Select(static i => (float)i / c_pieces)
        .Select(static down => new Vector2(-c_swing * MathF.Cos(down * MathF.Tau * c_bends) * (0.8f + (0.3f * down)), float.Lerp(Top, c_bottom, down)))];

    /// <summary>Distance along the stream from its source to each point.</summary>
    private static readonly float[] s_distances = MeasureDistances();

    /// <summary>The point at a share of the stream's length, so that leaves keep their distance in the bends.</summary>
    /// <param name="progress">0 at the source, 1 at the end.</param>
    public static Vector2 GetPoint(float progress)
    {
        var distance = progress * s_distances[^1];
        var found = Array.BinarySearch(s_distances, distance);
        var next = Math.Clamp(found < 0 ? ~found : found, 1, c_pieces);
        return Vector2.Lerp(s_points[next - 1], s_points[next], (distance - s_distances[next - 1]) / (s_distances[next] - s_distances[next - 1]));
    }

    private static float[] MeasureDistances()
    {
        var distances = new float[s_points.Length];
        for (var i = 1; i < distances.Length; i++)
            distances[i] = distances[i - 1] + Vector2.Distance(s_points[i - 1], s_points[i]);

        return distances;
    }
}
