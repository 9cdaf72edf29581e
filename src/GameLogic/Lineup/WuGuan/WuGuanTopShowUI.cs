namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanTopShowUI() : LineupTopShowUI(WuGuanDataMgr.Mode);
