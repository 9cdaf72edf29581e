using System.Numerics;

namespace Q9Game;

/// <summary>A free place for a number, close to where it wants to be.</summary>
public static class DamageTipsPlace
{
    /// <summary>What a number of three digits covers.</summary>
    private const float c_width = 0.95f, c_height = 0.45f;

    /// <summary>Above and beside the wish, in widths and heights of a number. In a throng where all are taken, the wish will do.</summary>
    private static readonly Vector2[] s_steps = [new(0, 0), new(0, 1), new(1, 0), new(-1, 0), new(1, 1), new(-1, 1), new(0, 2), new(1, 2), new(-1, 2)];

    public static Vector3 Find(Vector3 wish, List<DamageTips> others)
    {
        foreach (var step in s_steps)
        {
            var place = wish + new Vector3(step.X * c_width, 0, step.Y * c_height);
            if (IsFree(place, others)) return place;
        }

        return wish;
    }

    private static bool IsFree(Vector3 place, List<DamageTips> others)
    {
        foreach (var other in others)
        {
            var apart = Vector3.Abs(other.Goal - place);
            if (apart.X < c_width * 0.9f && apart.Z < c_height * 0.9f) return false;
        }

        return true;
    }
}
