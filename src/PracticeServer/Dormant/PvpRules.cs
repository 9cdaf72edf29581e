using net;

namespace PracticeServer;

/// <summary>Duels (Dormant/Duels). Players aren't matched for duels here. Only the ranking, which lists the bots, and each hero's division are sent.</summary>
public sealed class PvpRules : Feature
{
    /// <summary>Score of the best bot, and points of each division.</summary>
    private const int c_bestScore = 2900, c_scoreOfDivision = 1000;

    private static readonly Board s_board = Board.Of(CSRankIDCommonList.RANKID_PVP_SCORE, static _ => 0, c_bestScore);

    public override IEnumerable<Board> Boards => [s_board];

    public static int DivisionOf(Role role) => 1 + (s_board.Values(role)[0] / c_scoreOfDivision);

    public override void OnRoleLogin(Player player) =>
        player.Push<CSPvpNotifyAwardData>(push => push.DivisionID = push.BestDivisionID = DivisionOf(player.Role));
}
