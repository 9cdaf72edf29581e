using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Where the battlefield, its actors and controls are on the screen.</summary>
public static class BattleView
{
    public static bool IsOutside(Vector3 battlePos) => GetViewportPos(battlePos) is not { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    /// <returns>Where an actor is on the screen, from (0, 0) at the lower left to (1, 1).</returns>
    public static Rect GetPlace(GameActor actor)
    {
        // Shares of the height at which his HP bar would hang: how far up and to each side his body is counted.
        const float upTo = 0.75f, sideways = 0.45f;
        var height = actor.Display.GetHpBarHeight();
        var low = GetViewportPos(actor.Position - new Vector3(sideways * height, 0, 0));
        return new(low, GetViewportPos(actor.Position + new Vector3(sideways * height, 0, upTo * height)) - low);
    }

    /// <returns>Where a control is on the screen.</returns>
    public static Rect GetPlace(RectTransform control)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        control.GetWorldCorners(corners);
        if (UISys.Mgr.Camera.OrNull() is not { } camera)
            return default;

        var low = camera.WorldToViewport(corners[0]).AsVector2();
        return new(low, camera.WorldToViewport(corners[2]).AsVector2() - low);
    }

    /// <returns>Position on the screen, from (0, 0) at the lower left to (1, 1).</returns>
    public static Vector2 GetViewportPos(Vector3 battlePos) =>
        UISys.Mgr.Camera.OrNull()?.WorldToViewport(UISys.ConvertToUISpace(battlePos)).AsVector2() ?? new(0.5f);
}
