namespace Q9Game;

/// <summary>What the places in the martial hall earn at the season's end.</summary>
public sealed class WuGuanAwardUI() : RankPrizesUI(WuGuanDataMgr.Mode.Board)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllWuGuanRankBootyConfig().Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));
}
