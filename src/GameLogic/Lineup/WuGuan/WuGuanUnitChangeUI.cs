namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanUnitChangeUI() : LineupUnitChangeUI(WuGuanDataMgr.Mode);
