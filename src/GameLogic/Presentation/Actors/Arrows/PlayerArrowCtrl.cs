namespace Q9Game;

/// <summary>Shows arrows at the edge of the screen to teammates outside it.</summary>
public sealed class PlayerArrowCtrl : Singleton<PlayerArrowCtrl>
{
    /// <summary>Seconds between two updates of the emoji.</summary>
    private const float c_tickTime = 0.2f;

    /// <summary>Arrows by teammate; null for those who haven't left the screen yet.</summary>
    private readonly Dictionary<GamePlayer, BattlePlayerArrow?> m_dicPlayerArrows = [];
    private GameTimer? m_tick;

    public void CreatePlayerArrow(GamePlayer player)
    {
        m_dicPlayerArrows.TryAdd(player, null);
        if (m_tick is null)
            GameTimerMgr.Instance.CreateLoopTimer(ref m_tick, nameof(PlayerArrowCtrl), c_tickTime, RefreshEmojis);

        Refresh(player);
    }

    public void RemoveArrow(GamePlayer player)
    {
        if (m_dicPlayerArrows.Remove(player, out var arrow))
            GameMemPool<BattlePlayerArrow>.Instance.Free(arrow);

        if (m_dicPlayerArrows.Count == 0)
            GameTimerMgr.Instance.DestroyTimer(ref m_tick);
    }

    /// <summary>Updates all arrows, as a player has moved.</summary>
    public void RefreshShow()
    {
        foreach (var player in m_dicPlayerArrows.Keys)
            Refresh(player);
    }

    private void RefreshEmojis()
    {
        foreach (var (player, arrow) in m_dicPlayerArrows)
            arrow?.CheckIsShowEmoji(player);
    }

    private void Refresh(GamePlayer player)
    {
        if (ActorManager.Instance.CtrlActor is not { } hero || BattleCoreSys.Instance.IsVisitMode)
            return;

        var arrow = m_dicPlayerArrows[player];
        if (!BattleView.IsOutside(player.Position))
        {
            arrow?.Hide();
            return;
        }

        if (arrow is null)
        {
            arrow = GameMemPool<BattlePlayerArrow>.Instance.Alloc();
            arrow.Init(player);
            m_dicPlayerArrows[player] = arrow;
        }

        arrow.ShowArrow(player, hero);
    }
}
