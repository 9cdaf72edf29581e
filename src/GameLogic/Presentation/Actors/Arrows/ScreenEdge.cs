using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Point at the edge of the screen in the direction of a target outside it, with the angle for an arrow there.</summary>
public readonly record struct ScreenEdge(Vector3 Position, float Angle, Vector2 Viewport)
{
    public static bool IsOutside(Vector3 battlePos) => GetViewportPos(battlePos) is not { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    /// <returns>Position on the screen, from (0, 0) at the lower left to (1, 1).</returns>
    public static Vector2 GetViewportPos(Vector3 battlePos) =>
        UISys.Mgr.Camera.OrNull()?.WorldToViewport(UISys.ConvertToUISpace(battlePos)).AsVector2() ?? new(0.5f);

    /// <param name="anchor">Position on the screen from which the arrow points.</param>
    public static ScreenEdge Find(Vector3 target, Vector3 anchor)
    {
        var (from, to) = (GetViewportPos(anchor), GetViewportPos(target));
        var direction = to - from;

        // The way ends at the edge that it reaches first.
        var share = MathF.Min(GetShareToEdge(from.X, direction.X), GetShareToEdge(from.Y, direction.Y));
        var place = Vector2.Clamp(from + (direction * share), Vector2.Zero, Vector2.One);
        var pixel = new Vector3(place.X * Screen.Width, place.Y * (Screen.Height - UISys.TopOffset), UISys.Mgr.PlaneDistance);
        var turned = new Vector2(direction.X * Screen.Width, direction.Y * Screen.Height);
        return new(UISys.Mgr.Camera!.ScreenToWorld(pixel), float.RadiansToDegrees(MathF.Atan2(-turned.X, turned.Y)), place);
    }

    private static float GetShareToEdge(float from, float direction) => direction switch
    {
        > 0 => (1 - from) / direction,
        < 0 => -from / direction,
        _ => float.PositiveInfinity,
    };
}
