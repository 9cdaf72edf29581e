namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanRecordUI() : LineupRecordUI(WuGuanDataMgr.Mode);
