namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleRecordUI() : LineupRecordUI(RoyalBattleDataMgr.Mode);
