using net;

namespace PracticeServer;

/// <summary>
/// Keeps the ranks that heroes had when a round of a leaderboard ended. Until they come for their rewards, others may have begun the next round.
/// </summary>
public static class EndedRounds
{
    /// <summary>
    /// Keeps the ranks of all heroes whose round is over. Called before each request: the first one of a day finds the leaderboards as the last day left them.
    /// </summary>
    public static void KeepRanks(GameServer server)
    {
        if (server.RankedDay == Season.Today)
            return;

        server.RankedDay = Season.Today;
        foreach (var board in RequestDispatcher.Features.Gather(static feature => feature.Boards).Where(static board => board.EndOfRound is not null))
            FeatureGuard.Run(() => KeepRanks(server, board));
    }

    /// <summary>Returns the hero's rank in his last round on this board, once; null when none is kept.</summary>
    public static int? TakeRank(Role role, Board board) => role.Get<KeptRanks>().ByBoard.Remove(board.Id, out var kept) ? kept.Place : null;

    private static void KeepRanks(GameServer server, Board board)
    {
        var due = server.Everybody().Where(role => !role.IsBot() && role.Get<KeptRanks>().ByBoard.GetValueOrDefault(board.Id)?.LastSeen != role.LastSeen);
        foreach (var round in due.GroupBy(board.EndOfRound!).Where(static round => round.Key < Season.Today))
        {
            var places = board.GetPlaces(server, round.Key).ToDictionary();
            foreach (var hero in round)
                hero.Get<KeptRanks>().ByBoard[board.Id] = new(hero.LastSeen, places.GetValueOrDefault(hero));
        }
    }

    /// <param name="LastSeen">When the hero was seen last. If he has been here since, the rank is an older round's.</param>
    /// <param name="Place">The rank; 0 for none.</param>
    private sealed record KeptRank(uint LastSeen, int Place);

    private sealed class KeptRanks
    {
        public Dictionary<CSRankIDCommonList, KeptRank> ByBoard = [];
    }
}
