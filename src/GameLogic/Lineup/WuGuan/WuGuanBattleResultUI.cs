namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanBattleResultUI() : LineupResultUI(WuGuanDataMgr.Mode);
