namespace Q9Game;

/// <summary>The player's last attacks and defences in the martial hall.</summary>
public sealed class WuGuanRecordUI() : LineupRecordUI(WuGuanDataMgr.Mode);
