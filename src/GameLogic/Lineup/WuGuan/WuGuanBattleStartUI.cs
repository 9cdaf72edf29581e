namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanBattleStartUI() : LineupStartUI(WuGuanDataMgr.Mode);
