namespace Q9Game;

/// <summary>Describes a unit of the martial hall, and how it is unlocked.</summary>
public sealed class WuGuanUnitInfoUI() : LineupUnitInfoUI(WuGuanDataMgr.Mode);
