namespace Q9Game;

/// <summary>Prizes of the martial hall's ranks at the end of the season.</summary>
public sealed class WuGuanAwardUI() : RankPrizesUI(WuGuanDataMgr.Mode.Board)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllWuGuanRankBootyConfig().Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));
}
