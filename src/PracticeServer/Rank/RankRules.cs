/*
 * Serves the leaderboards that features declare through their Boards, including the six declared
 * here. Both ranking requests go through GetRanking, which picks the board the hero should see and
 * fills in his own place, and then through FillEntry for each hero in the reply. Likes are saved
 * with the hero who gives them, not the one who gets them, so totals are summed up whenever an
 * entry is filled. LikeHero checks a like against the current ranking, and PushLikes tells the
 * client today's counts at login and after each like.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Rankings (Rank/Boards, Rank/CrossServer, Rank/Prizes). Sends the leaderboards of all features, and counts the likes for the best of all servers.
/// </summary>
public sealed class RankRules : Feature
{
    /// <summary>Maximum number of heroes in a reply.</summary>
    private const int c_maxPlaces = 100;

    /// <summary>Boards whose second value is the number of likes.</summary>
    private static readonly CSRankIDCommonList[] s_liked =
    [
        CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_FIGHT,
        CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_ROYAL_BATTLE,
        CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_WEALTH,
    ];

    public RankRules()
    {
        On<CSGetPlayerRankReq, CSGetPlayerRankRes>(static (player, req, res) =>
        {
            var ranking = GetRanking(player, res.RankTypeID = req.RankTypeID, res.SelfData);
            // A count of 0 or less, or of 100 and more, gives 100 places.
            var places = req.TopCnt is > 0 and < c_maxPlaces ? req.TopCnt : c_maxPlaces;
            foreach (var entry in ranking.Take(places))
                FillEntry(player, req.RankTypeID, entry, res.RankList.AddNew());

            // Runs last, because it compares the entries already written to the reply.
            if (BoardOf(req.RankTypeID) is { IsOfTeams: true })
                FillTeammates(res.RankList);
        });
        On<CSGetPlayerSelfTopRankReq, CSGetPlayerSelfTopRankRes>(static (player, req, res) =>
        {
            res.RankTypeID = req.RankTypeID;
            res.TopCnt = req.TopCnt;
            // The heroes right ahead of the player: at rank 8 with TopCnt 3 he gets ranks 5, 6 and
            // 7, best first. If he is unranked, TakeWhile runs to the end and he gets the last
            // ones of the board.
            var above = GetRanking(player, req.RankTypeID, res.SelfData).TakeWhile(entry => entry.Hero != player.Role);
            foreach (var entry in above.TakeLast(Math.Min(req.TopCnt, c_maxPlaces)))
                FillEntry(player, req.RankTypeID, entry, res.RankList.AddNew());
        });
        On<CSCrossSvrRankLikeReq, CSCrossSvrRankLikeRes>(LikeHero);
    }

    public override IEnumerable<Board> Boards =>
    [
        new(CSRankIDCommonList.RANKID_PLAYER_LEVEL, static role => [(int)role.Base.Level]),
        new(CSRankIDCommonList.RANKID_PLAYER_FIGHT, static role => [(int)role.Base.FightVal]),
        new(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_FIGHT, static role => [(int)role.Base.FightVal]),
        Board.Of(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_WEALTH, static role => (int)role.Base.TotalRmb, 600),
        new(CSRankIDCommonList.RANKID_PLAYER_GUANKA_EASY, static role => [FurthestLevel(role, LevelDifficultType.DifficultNormal)]),
        new(CSRankIDCommonList.RANKID_PLAYER_GUANKA_HARD, static role => [FurthestLevel(role, LevelDifficultType.DifficultElite)]),
    ];

    public override void OnRoleLogin(Player player) => PushLikes(player);

    /// <summary>The furthest level won. The best third of the bots have won all.</summary>
    private static int FurthestLevel(Role role, LevelDifficultType difficulty)
    {
        var chapters = Tables<ChapterConfig>.Rows.FindAll(chapter =>
            chapter.Difficult == (int)difficulty && chapter.ChapterType == (int)ChapterType.CHAPTER_TYPE_NORMAL);
        // Sorted by id, so that the last level won is the one with the highest id, whatever the
        // order in the table.
        var levels = Tables<LevelBaseConfig>.Rows
            .Where(level => chapters.Exists(chapter => chapter.ChapterID == level.ChapterID))
            .OrderBy(static level => level.LevelID).ToList();
        // Bots have no progress of their own, so their share of the best stands in for it. Of 30
        // levels, a share of 0.5 gives 22; from two thirds up the product reaches the full count,
        // and Take stops at the end of the list.
        var won = role.IsBot()
            ? levels.Take((int)(levels.Count * 1.5 * Bots.ShareOfBest(role)))
            : levels.Where(level => role.Get<Progress>().Won.ContainsKey(level.LevelID));
        // Without a win the value is 0, which leaves the hero off the board.
        return (int)(won.LastOrDefault()?.LevelID ?? 0);
    }

    /// <summary>The board's ranking; empty for a board that no feature has.</summary>
    private static List<(Role Hero, int[] Values)> GetRanking(Player player, int id, CSSelfInfo own)
    {
        // SeenBy may swap in the board with final ranks for a hero whose event is over. For an
        // unknown id the hero's own data stays unfilled.
        if (BoardOf(id)?.SeenBy(player.Role) is not { } board)
            return [];

        var ranking = board.Ranking(player.Server);
        // FindIndex gives -1 for a hero who isn't in the ranking, so his place becomes 0.
        own.Ranking = (ushort)(ranking.FindIndex(entry => entry.Hero == player.Role) + 1);
        own.SpecParam.AddRange(board.Values(player.Role));
        return ranking;
    }

    private static void FillEntry(Player player, int id, (Role Hero, int[] Values) ranked, CSPlayerRankData entry)
    {
        ranked.Hero.FillProfile(entry.BaseData);
        // One total for each hero, whichever board the likes were given on. It goes through
        // everybody for each entry.
        var likes = player.Server.Everybody().Sum(fan => fan.Get<RankLikes>().ByHero.GetValueOrDefault(ranked.Hero.Base.RoleID));
        // The client expects likes in second place on these boards, so further values move back by
        // one: [5000] with 12 likes becomes [5000, 12].
        entry.SpecParam.AddRange(s_liked.Contains((CSRankIDCommonList)id) ? [ranked.Values[0], likes, .. ranked.Values[1..]] : ranked.Values);
    }

    private static Board? BoardOf(int id) => RequestDispatcher.Features.Gather(static feature => feature.Boards).FirstOrDefault(board => (int)board.Id == id);

    /// <summary>Fills in for each hero the others with the same first value.</summary>
    private static void FillTeammates(List<CSPlayerRankData> entries)
    {
        foreach (var entry in entries)
        {
            // Only heroes within the same reply are found; a teammate below the last place sent is
            // missing.
            var others = entries.Where(other => other != entry && other.SpecParam[0] == entry.SpecParam[0]);
            foreach (var hero in others.Take(CSPlayerRankData.TeamMatesDataMax))
            {
                var mate = entry.TeamMatesData.AddNew();
                var role = hero.BaseData;
                mate.RoleID = role.RoleID;
                mate.RoleName = role.RoleName;
                mate.WorldID = role.WorldID;
                mate.Head = role.Head;
                mate.HeadSex = role.HeadSex;
            }
        }
    }

    private static void LikeHero(Player player, CSCrossSvrRankLikeReq req, CSCrossSvrRankLikeRes res)
    {
        // The hero's own data isn't needed here, so a throwaway object takes it. Bots on the first
        // three places can be liked too.
        var isOnPodium = GetRanking(player, req.RankTypeID, new()).Take(3).Any(entry => entry.Hero.Base.RoleID == req.LikeRoleID);
        Refusal.Unless(isOnPodium && s_liked.Contains((CSRankIDCommonList)req.RankTypeID), RefusalReason.NoSuchRole);
        var (today, ever) = (player.Role.GetToday<RankLikes>().ByBoard, player.Role.Get<RankLikes>().ByHero);
        // Counted by board, so the daily limit holds for each board on its own.
        today[req.RankTypeID] = today.GetValueOrDefault(req.RankTypeID) + 1;
        Refusal.Unless(today[req.RankTypeID] <= Params.Of(FuncIdDef.CrossSvrRankTodayLikeCnt), RefusalReason.TooMany);
        ever[req.LikeRoleID] = ever.GetValueOrDefault(req.LikeRoleID) + 1;
        res.RankTypeID = req.RankTypeID;
        player.Reward(res.BootyList, Prize.Gold(850));
        PushLikes(player);
    }

    /// <summary>
    /// Sends every board with likes, also those at 0.
    /// </summary>
    private static void PushLikes(Player player) => player.Push<CSNotifyCrossSvrRankData>(push =>
    {
        var today = player.Role.GetToday<RankLikes>().ByBoard;
        foreach (var id in s_liked)
            push.CrossSvrRankLikeList.Add(new() { RankID = (int)id, TodayLikeCnt = today.GetValueOrDefault((int)id) });
    });

    /// <summary>Likes that a hero has given: today's by board, and those of all time by the hero who received them.</summary>
    private sealed class RankLikes
    {
        /// <summary>
        /// Used only on the object from GetToday, while ByHero is used only on the one from Get.
        /// Mixing them up would turn daily counts into lasting ones, or the reverse.
        /// </summary>
        public Dictionary<int, int> ByBoard = [];
        public Dictionary<ulong, int> ByHero = [];
    }
}
