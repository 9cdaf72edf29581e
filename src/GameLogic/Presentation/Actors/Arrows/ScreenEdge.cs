using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Point at the edge of the screen in the direction of a target outside it, with the angle for an arrow there.</summary>
public readonly record struct ScreenEdge(Vector3 Position, float Angle, Vector2 Viewport)
{
    /// <summary>Finds the point at which an arrow from one place of the battlefield to another meets the edge of the screen.</summary>
    /// <param name="anchor">Place where the arrow starts, such as the hero's.</param>
    public static ScreenEdge Find(Vector3 target, Vector3 anchor)
    {
        var from = BattleView.GetViewportPos(anchor);
        var direction = BattleView.GetViewportPos(target) - from;

        // The way ends at the edge that it reaches first.
        var share = MathF.Min(GetShareToEdge(from.X, direction.X), GetShareToEdge(from.Y, direction.Y));
        var place = Vector2.Clamp(from + (direction * share), Vector2.Zero, Vector2.One);
        var pixel = new Vector3(place.X * Screen.Width, place.Y * (Screen.Height - UISys.TopOffset), UISys.Mgr.PlaneDistance);
        var pixelWay = new Vector2(direction.X * Screen.Width, direction.Y * Screen.Height);
        return new(UISys.Mgr.Camera!.ScreenToWorld(pixel), float.RadiansToDegrees(MathF.Atan2(-pixelWay.X, pixelWay.Y)), place);
    }

    /// <summary>Share of a way, along one axis, after which it reaches the edge of the screen. Above 1 it ends before.</summary>
    private static float GetShareToEdge(float from, float direction) => direction switch
    {
        > 0 => (1 - from) / direction,
        < 0 => -from / direction,
        _ => float.PositiveInfinity,
    };
}
