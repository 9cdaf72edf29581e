namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleUnitInfoUI() : LineupUnitInfoUI(RoyalBattleDataMgr.Mode);
