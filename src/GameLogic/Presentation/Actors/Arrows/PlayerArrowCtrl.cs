using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Shows arrows at the edge of the screen to teammates outside it.</summary>
public sealed class PlayerArrowCtrl : Singleton<PlayerArrowCtrl>
{
    /// <summary>Seconds between two updates of the emoji.</summary>
    private const float c_tickTime = 0.2f;

    /// <summary>Distance below which another sign would cover a teammate or his portrait, in units of the canvas.</summary>
    private const float c_signSize = 130;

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

    /// <summary>Whether a teammate or his arrow is where another sign would stand.</summary>
    /// <param name="place">Position on the screen.</param>
    public bool IsMateNear(Vector2 place)
    {
        var size = ((RectTransform)UISys.Mgr.CanvasTrans!).Rect.Size;
        return m_dicPlayerArrows.Any(mate => ((GetPlace(mate.Key, mate.Value) - place) * size).Length() < c_signSize);

        static Vector2 GetPlace(GamePlayer player, BattlePlayerArrow? arrow) =>
            arrow?.Place ?? BattleView.GetViewportPos(player.Position + new Vector3(0, 0, player.Display.GetHpBarHeight() / 2));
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
