using Engine;

namespace Q9Game;

/// <summary>Gives boxes that lie off the screen an arrow at its edge.</summary>
public sealed class ItemArrowCtrl : Singleton<ItemArrowCtrl>
{
    /// <summary>Boxes that were never off the screen have none yet.</summary>
    private readonly Dictionary<SceneObject, BattleItemArrow?> m_dicItemArrows = [];

    public void CreateItemArrow(SceneObject box)
    {
        m_dicItemArrows.TryAdd(box, null);
        Refresh(box);
    }

    public void RemoveArrow(SceneObject box)
    {
        if (m_dicItemArrows.Remove(box, out var arrow)) GameMemPool<BattleItemArrow>.Instance.Free(arrow);
    }

    /// <summary>The hero moved, so all arrows may point elsewhere.</summary>
    public void RefreshShow()
    {
        foreach (var box in m_dicItemArrows.Keys) Refresh(box);
    }

    private void Refresh(SceneObject box)
    {
        if (ActorManager.Instance.CtrlActor is not { } hero) return;
        var place = box.Transform.Position;
        if (ScreenEdge.IsOutside(place)) (m_dicItemArrows[box] ??= GameMemPool<BattleItemArrow>.Instance.Alloc()).ShowArrow(place, hero);
        else m_dicItemArrows[box]?.Hide();
    }
}
