using Engine;

namespace Q9Game;

/// <summary>Sets the background sprite of the reward rows below this object.</summary>
public sealed class RowSkin : Component
{
    public string? Ground { get; set; }

    public static void SetBackground(SceneObject row) => UICommonCfg.SetSprite(row.Get<Image>(), row.GetInParents<RowSkin>()?.Ground ?? "panel_row");
}
