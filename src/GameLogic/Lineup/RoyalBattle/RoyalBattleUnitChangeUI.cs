namespace Q9Game;

/// <summary>Asks before the player's defence in the royal battle is saved.</summary>
public sealed class RoyalBattleUnitChangeUI() : LineupUnitChangeUI(RoyalBattleDataMgr.Mode);
