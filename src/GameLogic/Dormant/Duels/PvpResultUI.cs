/*
 * Shows the verdict for the player and one line for each participant, ordered by rank, with names
 * taken from the players that PvpSys stored when the battle began.
 */
using net;

namespace Q9Game;

/// <summary>The result of a matchmade battle, with the ranks of its players.</summary>
public sealed class PvpResultUI : ResultWindow
{
    [Child] private TextPairList m_places;

    public void InitUI(CSPvpBattleFinRes result)
    {
        var places = result.StatisticResult.PlayerData.OrderBy(static player => player.Rank).ToList();
        // Only rank 1 wins; a player missing from the statistics gets null here, which counts as
        // not won.
        ShowVerdict(places.Find(static player => ActorHelper.IsSelfRoleId(player.RoleID))?.Rank == 1);
        // The score change carries its sign: 5 shows as +5, -3 as -3 and 0 as 0.
        m_places.ShowLines(places.Select(static player => new TextPair(
            $"{player.Rank}. {GetName(player.RoleID)}", G.R(TextDefine.ID_LABEL_PVP_RESULT_LINE, player.KillCnt, player.ScoreDelta.ToString("+0;-0;0")))));
    }

    private static string GetName(ulong roleId)
    {
        var player = PvpSys.Instance.BattlePlayers.Find(player => player.RoleId == roleId);
        return player?.SvrData.RoleBaseShowData.RoleName ?? $"{roleId}";
    }
}
