namespace Q9Game;

/// <summary>Overlay of a royal battle, whose last wave is the opponent himself.</summary>
public sealed class BattleRoyalMainPage : LineupBattlePage
{
    protected override IEnumerable<LineupWave?> Waves => RoyalBattleDataMgr.Mode.Battle.Waves;

    protected override int WavesWon => RoyalBattleDataMgr.Mode.Battle.WavesWon;
}
