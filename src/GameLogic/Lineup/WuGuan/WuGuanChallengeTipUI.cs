namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanChallengeTipUI() : LineupChallengeTipUI(WuGuanDataMgr.Mode);
