namespace Q9Game;

/// <summary>Pause window of a fight in the martial hall.</summary>
public sealed class WuGuanPauseUI() : LineupPauseUI(WuGuanDataMgr.Mode);
