namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanUnitInfoUI() : LineupUnitInfoUI(WuGuanDataMgr.Mode);
