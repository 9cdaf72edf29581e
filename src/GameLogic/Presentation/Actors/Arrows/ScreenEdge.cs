using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Point at the edge of the screen in the direction of a target outside it, with the angle for an arrow there.</summary>
/// <param name="Depth">How far the HUD reaches in from there, towards the hero, in units of the canvas.</param>
public readonly record struct ScreenEdge(Vector3 Position, float Angle, Vector2 Viewport, float Depth)
{
    /// <summary>Distance from an arrow to the middle of the sign behind it.</summary>
    private const float c_toSign = 78;

    /// <summary>
    /// What signs keep clear of, as shares of the screen: the header with the clock, the counters and a boss's health, the corner with the hero's moves, the
    /// bar of his force below, and a team's line and bonus below the header.
    /// </summary>
    private static readonly Rect[] s_covered = [new(-1, 0.83f, 3, 1), new(0.64f, -1, 2, 1.24f), new(-1, -1, 3, 1.04f), new(-1, 0.78f, 1.38f, 1)];

    /// <summary>Where on the screen the sign behind the arrow stands.</summary>
    public Vector2 SignPlace
    {
        get
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Angle));
            return Viewport - (new Vector2(-sin, cos) * (Depth + c_toSign) / ((RectTransform)UISys.Mgr.CanvasTrans!).Rect.Size);
        }
    }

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
        return new(UISys.Mgr.Camera!.ScreenToWorld(pixel), float.RadiansToDegrees(MathF.Atan2(-pixelWay.X, pixelWay.Y)), place, GetDepth(from, place));
    }

    /// <summary>Turns an arrow outwards. What it shows lies further in, where the HUD doesn't cover it.</summary>
    public void TurnArrow(Transform arrow)
    {
        var rect = (RectTransform)arrow;
        rect.LocalEuler = new(0, 0, Angle);
        rect.Pivot = new(0.5f, 0.5f + (Depth / rect.Rect.Height));
    }

    /// <summary>How far the HUD reaches in from a point at the edge, on the way back to the start.</summary>
    private static float GetDepth(Vector2 from, Vector2 place)
    {
        var way = place - from;
        var free = 1f;
        foreach (var area in s_covered)
        {
            if (!area.Contains(place) || area.Contains(from))
                continue;

            var inX = GetShareToArea(from.X, way.X, area.XMin, area.XMax);
            var inY = GetShareToArea(from.Y, way.Y, area.YMin, area.YMax);
            free = MathF.Min(free, MathF.Max(inX, inY));
        }

        return (way * (1 - free) * ((RectTransform)UISys.Mgr.CanvasTrans!).Rect.Size).Length();
    }

    /// <summary>Share of a way, along one axis, after which it reaches the edge of the screen. Above 1 it ends before.</summary>
    private static float GetShareToEdge(float from, float direction) => direction switch
    {
        > 0 => (1 - from) / direction,
        < 0 => -from / direction,
        _ => float.PositiveInfinity,
    };

    /// <summary>Share of a way, along one axis, after which it is within an area; 0 if it starts there.</summary>
    private static float GetShareToArea(float from, float way, float min, float max) => from < min ? (min - from) / way : from > max ? (max - from) / way : 0;
}
