namespace Q9Game;

/// <summary>Shows the three best of the last season in the martial hall.</summary>
public sealed class WuGuanTopShowUI() : LineupTopShowUI(WuGuanDataMgr.Mode);
