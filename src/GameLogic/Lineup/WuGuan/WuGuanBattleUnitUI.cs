namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanBattleUnitUI() : LineupUnitUI(WuGuanDataMgr.Mode);
