using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Arrow to an item on the ground outside the screen.</summary>
public sealed class BattleItemArrow : IMemPoolObject
{
    private static readonly ArrowLayer s_layer = new("UI/ItemArrowRoot");

    private SceneObject? m_go;
    private Transform? m_tfArrow;

    /// <param name="anchor">The local player's hero, from whom the arrow points.</param>
    public void ShowArrow(Vector3 item, GameActor anchor)
    {
        var edge = ScreenEdge.Find(item, anchor.Position);
        m_go!.Transform.Position = edge.Position;
        m_tfArrow!.LocalEuler = new(0, 0, edge.Angle);
        m_go.SetActive(true);
    }

    public void Hide() => m_go.OrNull()?.SetActive(false);

    public void InitFromPool()
    {
        s_layer.Sort();
        if (m_go != null)
            return;

        m_go = DResources.AllocGameObject("UI/ItemArrow", s_layer.Root)!;
        m_tfArrow = m_go.Transform.Find("m_tfArrow")!;
        Hide();
    }

    public void Destroy() => Hide();
}
