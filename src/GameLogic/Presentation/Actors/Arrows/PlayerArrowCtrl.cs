namespace Q9Game;

/// <summary>Gives teammates who leave the screen an arrow at its edge.</summary>
public sealed class PlayerArrowCtrl : Singleton<PlayerArrowCtrl>
{
    /// <summary>Those who were never off the screen have none yet.</summary>
    private readonly Dictionary<GamePlayer, BattlePlayerArrow?> m_dicPlayerArrows = [];

    public void CreatePlayerArrow(GamePlayer player)
    {
        m_dicPlayerArrows.TryAdd(player, null);
        Refresh(player);
    }

    public void RemoveArrow(GamePlayer player)
    {
        if (m_dicPlayerArrows.Remove(player, out var arrow)) GameMemPool<BattlePlayerArrow>.Instance.Free(arrow);
    }

    /// <summary>Somebody moved, so all arrows may point elsewhere.</summary>
    public void RefreshShow()
    {
        foreach (var player in m_dicPlayerArrows.Keys) Refresh(player);
    }

    private void Refresh(GamePlayer player)
    {
        if (ActorManager.Instance.CtrlActor is not { } hero || BattleCoreSys.Instance.IsVisitMode) return;
        var arrow = m_dicPlayerArrows[player];
        if (!ScreenEdge.IsOutside(player.Position))
        {
            arrow?.Hide();
            return;
        }

        if (arrow is null)
        {
            m_dicPlayerArrows[player] = arrow = GameMemPool<BattlePlayerArrow>.Instance.Alloc();
            arrow.Init(player);
        }

        arrow.ShowArrow(player, hero);
    }
}
