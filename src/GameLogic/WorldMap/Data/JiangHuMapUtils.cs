using System.Numerics;
using net;

namespace Q9Game;

/// <summary>Helpers for positions on the floor. Its lower left corner is the origin.</summary>
public static class JiangHuMapUtils
{
    /// <summary>Type of a movement along the points of a path, in messages.</summary>
    public const byte MoveAlongPath = 1;

    /// <summary>Units of a message for each unit of the map: positions are sent in hundredths.</summary>
    private const float c_wireUnit = 100;

    /// <summary>The target or, if that lies outside the floor, the point where the way to it crosses the edge.</summary>
    public static Vector2 GetCanReachPos(Vector2 current, Vector2 target, Vector2 floor)
    {
        var inside = Vector2.Clamp(target, Vector2.Zero, floor);
        var way = target - current;
        if (inside == target)
            return target;

        var share = MathF.Min(Share(inside.X - current.X, way.X), Share(inside.Y - current.Y, way.Y));
        return Vector2.Clamp(current + (way * share), Vector2.Zero, floor);

        static float Share(float free, float whole) => whole == 0 ? 1 : free / whole;
    }

    public static bool IsSamePlace(Vector2 a, Vector2 b) => Vector2.Distance(a, b) * c_wireUnit < 1;

    public static CSMapVector2 ToWire(Vector2 place) => new() { x = (int)(place.X * c_wireUnit), y = (int)(place.Y * c_wireUnit) };

    public static Vector2 FromWire(CSMapVector2 place) => new Vector2(place.x, place.y) / c_wireUnit;
}
