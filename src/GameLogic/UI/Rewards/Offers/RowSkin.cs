using Engine;

namespace Q9Game;

/// <summary>Gives the rows of rewards below it another ground.</summary>
public sealed class RowSkin : Component
{
    public string? Ground { get; set; }

    public static void Dress(SceneObject row) => UICommonCfg.SetSprite(row.Get<Image>(), row.GetInParents<RowSkin>()?.Ground ?? "panel_row");
}
