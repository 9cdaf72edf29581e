namespace Q9Game;

/// <summary>The waves of a city's defence, and its lord.</summary>
public sealed class BattleRoyalMainPage : LineupBattlePage
{
    protected override IEnumerable<LineupWave?> Waves => RoyalBattleDataMgr.Mode.Battle.Waves;

    protected override int WavesWon => RoyalBattleDataMgr.Mode.Battle.WavesWon;
}
