using net;

namespace Q9Game;

/// <summary>Rewards of the endless challenge's leaderboard, by rank.</summary>
public sealed class EndlessAwardUI() : RankPrizesUI(CSRankIDCommonList.RANKID_PLAYER_WUJING)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllTongRenRankBootyConfig().Select(static row => new RankPrize(row.RankDown, row.RankUp, row.BootyID));
}
