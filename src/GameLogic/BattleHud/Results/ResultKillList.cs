/*
 * Shows a row for each player, built from the hidden template row, and hides itself outside
 * multiplayer battles.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The kills of each player in a multiplayer battle, the local player first.</summary>
public sealed class ResultKillList : UIWindowWidget
{
    private readonly List<PlayerKillInfoItem> m_playerKillInfoList = [];
    private SceneObject m_itemPlayer;

    public void Init(CSFinLevelRes result)
    {
        Show(BattleSys.Instance.IsMulti());
        if (!BattleSys.Instance.IsMulti())
            return;

        // True sorts above false when descending, and the sort is stable, so the other players
        // keep their order from the result.
        var players = result.PlayerStatDataList.OrderByDescending(static data => ActorHelper.IsSelfRoleId(data.RoleID)).ToList();
        AdjustIconNum(m_playerKillInfoList, players.Count, transform, m_itemPlayer);
        // Max throws on an empty list, so the result needs at least one player.
        var most = players.Max(static data => data.KillMonsterNum);
        for (var i = 0; i < players.Count; i++)
            m_playerKillInfoList[i].SetData(players[i], most);
    }

    protected override void BindMemberProperty() => m_itemPlayer.SetActive(false);
}
