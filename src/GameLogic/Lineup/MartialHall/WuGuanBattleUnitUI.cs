namespace Q9Game;

/// <summary>Edits the player's defence in the martial hall.</summary>
public sealed class WuGuanBattleUnitUI() : LineupUnitUI(WuGuanDataMgr.Mode);
