namespace Q9Game;

/// <summary>Prizes of the royal battle's ranks at the end of the season.</summary>
public sealed class RoyalBattleAwardUI() : RankPrizesUI(RoyalBattleDataMgr.Mode.Board)
{
    protected override IEnumerable<RankPrize> Prizes =>
        LevelCfgMgr.Instance.GetAllRoyalBattleRankBootyConfig().Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    protected override bool IsRanking => RoyalBattleDataMgr.Instance.CheckActivtyOpen();
}
