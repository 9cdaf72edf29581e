namespace Q9Game;

/// <summary>Asks before the player's defence in the martial hall is saved.</summary>
public sealed class WuGuanUnitChangeUI() : LineupUnitChangeUI(WuGuanDataMgr.Mode);
