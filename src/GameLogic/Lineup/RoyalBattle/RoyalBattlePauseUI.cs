namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattlePauseUI() : LineupPauseUI(RoyalBattleDataMgr.Mode);
