using Engine;

namespace Q9Game;

/// <summary>Canvas for arrows at the edge of the screen, above the battle HUD and below all other windows.</summary>
public sealed class ArrowLayer(string path)
{
    /// <summary>Added to the HUD's sorting order, so that arrows are drawn over its buttons.</summary>
    private const int c_overButtons = 20;

    private readonly PerRun<Canvas> m_canvas = new(() => DResources.AllocGameObject(path, UISys.Mgr.CanvasTrans)!.Get<Canvas>()!);

    public Transform Root => m_canvas.Value.Transform;

    /// <summary>Moves the canvas above the HUD of the current battle.</summary>
    public void Sort() => m_canvas.Value.SortingOrder = (UISys.Mgr.GetWindow<BattleMainUI>()?.SortingOrder ?? 0) + c_overButtons;
}
