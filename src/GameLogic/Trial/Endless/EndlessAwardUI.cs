using net;

namespace Q9Game;

/// <summary>What the ranks of the endless challenge earn.</summary>
public sealed class EndlessAwardUI() : RankPrizesUI(CSRankIDCommonList.RANKID_PLAYER_WUJING)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllTongRenRankBootyConfig().Select(static row => new RankPrize(row.RankDown, row.RankUp, row.BootyID));
}
