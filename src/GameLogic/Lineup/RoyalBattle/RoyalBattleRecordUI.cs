namespace Q9Game;

/// <summary>The player's last attacks and defences in the royal battle.</summary>
public sealed class RoyalBattleRecordUI() : LineupRecordUI(RoyalBattleDataMgr.Mode);
