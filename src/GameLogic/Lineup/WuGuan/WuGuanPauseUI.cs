namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanPauseUI() : LineupPauseUI(WuGuanDataMgr.Mode);
