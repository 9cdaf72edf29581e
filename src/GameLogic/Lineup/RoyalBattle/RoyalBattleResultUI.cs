namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleResultUI() : LineupResultUI(RoyalBattleDataMgr.Mode);
