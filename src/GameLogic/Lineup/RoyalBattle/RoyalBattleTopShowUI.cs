namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleTopShowUI() : LineupTopShowUI(RoyalBattleDataMgr.Mode);
