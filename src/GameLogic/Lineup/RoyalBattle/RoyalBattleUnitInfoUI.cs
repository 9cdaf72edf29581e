namespace Q9Game;

/// <summary>Describes a unit of the royal battle, and how it is unlocked.</summary>
public sealed class RoyalBattleUnitInfoUI() : LineupUnitInfoUI(RoyalBattleDataMgr.Mode);
