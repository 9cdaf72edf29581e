/*
 * Supplies the shared prize window with this leaderboard's rank ranges and their booty, projected
 * from the level config whenever Prizes is enumerated.
 */
using net;

namespace Q9Game;

/// <summary>Rewards of the immortal path's leaderboard, by rank.</summary>
public sealed class XDXDAwardUI() : RankPrizesUI(CSRankIDCommonList.RANKID_PLAYER_XDXD_RANK)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllXianDaoRankBootyConfig().Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    protected override bool IsRanking => XDXDDataMgr.Instance.IsActivityOpen;
}
