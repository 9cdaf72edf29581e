using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Where places of the battlefield are on the screen.</summary>
public static class BattleView
{
    public static bool IsOutside(Vector3 battlePos) => GetViewportPos(battlePos) is not { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    /// <returns>Position on the screen, from (0, 0) at the lower left to (1, 1).</returns>
    public static Vector2 GetViewportPos(Vector3 battlePos) =>
        UISys.Mgr.Camera.OrNull()?.WorldToViewport(UISys.ConvertToUISpace(battlePos)).AsVector2() ?? new(0.5f);
}
