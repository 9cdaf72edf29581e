namespace Q9Game;

/// <summary>Edits the player's defence in the royal battle.</summary>
public sealed class RoyalBattleUnitUI() : LineupUnitUI(RoyalBattleDataMgr.Mode);
