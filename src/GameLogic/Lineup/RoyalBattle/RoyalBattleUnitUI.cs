namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleUnitUI() : LineupUnitUI(RoyalBattleDataMgr.Mode);
