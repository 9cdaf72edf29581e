namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleChallengeTipUI() : LineupChallengeTipUI(RoyalBattleDataMgr.Mode);
