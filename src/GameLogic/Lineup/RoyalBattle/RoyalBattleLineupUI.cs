namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleLineupUI() : LineupViewUI(RoyalBattleDataMgr.Mode);
