namespace Q9Game;

/// <summary>What the places in the royal battle earn at the season's end.</summary>
public sealed class RoyalBattleAwardUI() : RankPrizesUI(RoyalBattleDataMgr.Mode.Board)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllRoyalBattleRankBootyConfig().Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    protected override bool IsRanking => RoyalBattleDataMgr.Instance.CheckActivtyOpen();
}
