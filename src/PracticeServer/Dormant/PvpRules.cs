using net;

namespace PracticeServer;

/// <summary>Duels (Dormant/Pvp). Nobody is matched for duels here. Bots have fought theirs, and everybody has a division.</summary>
public sealed class PvpRules : Feature
{
    private const int c_bestScore = 2900, c_scoreOfDivision = 1000;

    private static readonly Board s_board = Board.Of(CSRankIDCommonList.RANKID_PVP_SCORE, static _ => 0, c_bestScore);

    public override IEnumerable<Board> Boards => [s_board];

    public static int DivisionOf(Role role) => 1 + (s_board.Values(role)[0] / c_scoreOfDivision);

    public override void OnRoleLogin(Player player) =>
        player.Push<CSPvpNotifyAwardData>(push => push.DivisionID = push.BestDivisionID = DivisionOf(player.Role));
}
