using Engine;

namespace Q9Game;

/// <summary>Holds arrows at the screen's edge. They lie over the battle's buttons, and below all other windows.</summary>
public sealed class ArrowLayer(string path)
{
    private const int c_overButtons = 20;

    private readonly PerRun<Canvas> m_canvas = new(() => DResources.AllocGameObject(path, UISys.Mgr.CanvasTrans)!.Get<Canvas>()!);

    public Transform Root => m_canvas.Value.Transform;

    /// <summary>For the battle's window, which may lie higher than the last one.</summary>
    public void Sort() => m_canvas.Value.SortingOrder = (UISys.Mgr.GetWindow<BattleMainUI>()?.SortingOrder ?? 0) + c_overButtons;
}
