namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanLineupUI() : LineupViewUI(WuGuanDataMgr.Mode);
