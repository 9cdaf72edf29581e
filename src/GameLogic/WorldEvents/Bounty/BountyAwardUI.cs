/*
 * Turns the rows of the bounty rank table into prizes by rank range, which the base window lists.
 */
using net;

namespace Q9Game;

/// <summary>Rewards of the bounties' leaderboard, by rank.</summary>
public sealed class BountyAwardUI() : RankPrizesUI(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO)
{
    protected override IEnumerable<RankPrize> Prizes =>
        BountyConfigMgr.Instance.BountyRankList.Select(static row => new RankPrize(row.MinRank, row.MaxRank, row.BootyID));
}
