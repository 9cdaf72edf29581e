using Engine;

namespace Q9Game;

/// <summary>Shows arrows at the edge of the screen to boxes outside it.</summary>
public sealed class ItemArrowCtrl : Singleton<ItemArrowCtrl>
{
    /// <summary>Arrows by box; null for boxes that haven't been outside the screen yet.</summary>
    private readonly Dictionary<SceneObject, BattleItemArrow?> m_dicItemArrows = [];

    public void CreateItemArrow(SceneObject box)
    {
        m_dicItemArrows.TryAdd(box, null);
        Refresh(box);
    }

    public void RemoveArrow(SceneObject box)
    {
        if (m_dicItemArrows.Remove(box, out var arrow))
            GameMemPool<BattleItemArrow>.Instance.Free(arrow);
    }

    /// <summary>Updates all arrows, as the hero has moved.</summary>
    public void RefreshShow()
    {
        foreach (var box in m_dicItemArrows.Keys)
            Refresh(box);
    }

    private void Refresh(SceneObject box)
    {
        if (ActorManager.Instance.CtrlActor is not { } hero)
            return;

        var place = box.Transform.Position;
        if (BattleView.IsOutside(place))
            (m_dicItemArrows[box] ??= GameMemPool<BattleItemArrow>.Instance.Alloc()).ShowArrow(place, hero);
        else
            m_dicItemArrows[box]?.Hide();
    }
}
