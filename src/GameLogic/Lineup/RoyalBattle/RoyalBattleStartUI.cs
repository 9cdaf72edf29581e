namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleStartUI() : LineupStartUI(RoyalBattleDataMgr.Mode);
