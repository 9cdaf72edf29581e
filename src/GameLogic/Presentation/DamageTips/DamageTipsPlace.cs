using System.Numerics;

namespace Q9Game;

/// <summary>A free place for a number, close to where it wants to be.</summary>
public static class DamageTipsPlace
{
    /// <summary>Above and beside the wish. In a throng where all are taken, the wish will do.</summary>
    private static readonly Vector3[] s_steps =
    [
        new(0, 0, 0), new(0, 0, 0.45f), new(0.95f, 0, 0), new(-0.95f, 0, 0), new(0.95f, 0, 0.45f), new(-0.95f, 0, 0.45f),
        new(0, 0, 0.9f), new(0.95f, 0, 0.9f), new(-0.95f, 0, 0.9f), new(0, 0, 1.35f),
    ];

    /// <param name="room">Its width and height.</param>
    public static Vector3 Find(Vector3 wish, Vector2 room, List<DamageTips> others)
    {
        foreach (var step in s_steps)
        {
            if (IsFree(wish + step, room, others)) return wish + step;
        }

        return wish;
    }

    private static bool IsFree(Vector3 place, Vector2 room, List<DamageTips> others)
    {
        foreach (var other in others)
        {
            var apart = Vector3.Abs(other.Goal - place);
            var needed = (room + other.Room) / 2;
            if (apart.X < needed.X && apart.Z < needed.Y) return false;
        }

        return true;
    }
}
