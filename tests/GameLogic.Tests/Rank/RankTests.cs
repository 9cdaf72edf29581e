/*
 * Checks the rankings: how places are assigned by spending, how lists are loaded from the server,
 * and how likes are counted. The first test is a plain calculation, while the others call Enter
 * first, as they need a player who is logged in. Requests go out through PlayerRankNetMgr, their
 * results arrive in PlayerRankDataMgr, and Until runs the game until they are there.
 */
using GameLogic.Tests.Session;
using net;
using Q9Game;

namespace GameLogic.Tests.Rank;

public class RankTests : SessionTest
{
    private const CSRankIDCommonList c_allServers = CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_FIGHT;

    [Fact]
    public void A_rank_stays_vacant_until_a_player_has_spent_its_minimum()
    {
        // The players are listed by falling spending, and AssignRanks gives out the places in that
        // order.
        var players = new[] { 1200, 800, 700, 300 }.Select(static spent => new CSPlayerRankData { SpecParam = [spent] });
        var places = CostRankData.AssignRanks([new(1, 3, 1000, new()), new(4, 6, 500, new())], players);
        // The 1200 takes place 1. The 800 is below the 1000 of places 1 to 3, so 2 and 3 stay
        // vacant and it gets place 4. The 700 follows on 5, and the 300 misses the 500 for place
        // 6.
        Assert.Equal([1200, null, null, 800, 700, null], places.Select(static place => place.PlayerData?.SpecParam[0]));
    }

    [Fact]
    public void A_partly_loaded_ranking_is_loaded_completely_for_its_window()
    {
        Enter();
        var (data, board) = (PlayerRankDataMgr.Instance, CSRankIDCommonList.RANKID_PLAYER_LEVEL);
        // Asking for a single place leaves a partial list behind, which the window must not take
        // for the whole board.
        PlayerRankNetMgr.Instance.PlayerRankReq(board, 1);
        Until(() => data.GetCurTypeRankList(board).Count == 1, "the first place");
        GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)board, true);
        Until(() => data.GetCurTypeRankList(board).Count > RankPodium.Places, "the whole board");
    }

    [Theory]
    [InlineData(2, 1000)]
    [InlineData(29, 1000)]
    [InlineData(59, 500)]
    [InlineData(200, null)]
    public void Unlisted_ranks_have_the_minimum_of_their_tier(int place, int? least)
    {
        const CSRankIDCommonList board = CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT;
        Enter();
        PlayerRankDataMgr.Instance.SetConsumeRankAwards(board, [Tier(1, 3, 1000), Tier(4, 50, 500), Tier(51, 100, 200)]);
        // Place 200 is beyond the last tier, which ends at 100, so the expected minimum is null.
        Assert.Equal(least, PlayerRankDataMgr.Instance.GetPlayerCostRankDataByRank(board, place)?.LowCost);

        static CSConsumeRankActBootyEntry Tier(int first, int last, int least) => new() { Ranklow = first, RankHigh = last, MinConsume = least };
    }

    [Fact]
    public void Queued_ranking_requests_call_their_own_callbacks()
    {
        Enter();
        List<(int, int)> replies = [];
        for (var count = 1; count <= 3; count++)
        {
            // A for loop has one variable for all its rounds. Without this copy the callbacks,
            // which run after the loop, would all see 4.
            var asked = count;
            PlayerRankNetMgr.Instance.PlayerRankReq(CSRankIDCommonList.RANKID_PLAYER_LEVEL, count, res => replies.Add((asked, res.RankCnt)));
        }

        Until(() => replies.Count == 3, "all replies");
        Assert.Equal([(1, 1), (2, 2), (3, 3)], replies);
    }

    [Fact]
    public void Likes_are_counted_and_have_a_daily_limit()
    {
        Enter();
        var (data, gold) = (PlayerRankDataMgr.Instance, Center.m_curPlayerData!.Gold);
        GameEvent.Get<ICrossServerPlayerRankUI>().ShowPlayerRankUI((int)c_allServers, true);
        Until(() => data.GetCurTypeRankList(c_allServers).Count == 3, "the podium");
        var best = data.GetCurTypeRankList(c_allServers)[0];
        // Sends four likes, one more than the three that are counted.
        for (var i = 0; i < 4; i++)
            PlayerRankNetMgr.Instance.CrossServerPlayerRankLikeReq(c_allServers, best.BaseData.RoleID);

        // Relies on the list getting a new entry after a like: were best itself updated, the count
        // could never be three above its own.
        Until(() => data.GetCurTypeRankList(c_allServers)[0].SpecParam[1] == best.SpecParam[1] + 3, "three likes");
        Assert.Equal((true, gold + 2550), (data.IsLimitUpCressSvrLike((int)c_allServers), Center.m_curPlayerData.Gold));
    }
}
