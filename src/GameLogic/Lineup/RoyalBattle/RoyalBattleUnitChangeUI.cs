namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleUnitChangeUI() : LineupUnitChangeUI(RoyalBattleDataMgr.Mode);
