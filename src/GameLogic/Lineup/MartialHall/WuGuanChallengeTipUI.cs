namespace Q9Game;

/// <summary>Asks a much stronger player whether to win a challenge in the martial hall without a fight.</summary>
public sealed class WuGuanChallengeTipUI() : LineupChallengeTipUI(WuGuanDataMgr.Mode);
