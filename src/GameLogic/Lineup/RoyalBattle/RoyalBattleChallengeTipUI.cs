namespace Q9Game;

/// <summary>Asks a much stronger player whether to win a challenge in the royal battle without a fight.</summary>
public sealed class RoyalBattleChallengeTipUI() : LineupChallengeTipUI(RoyalBattleDataMgr.Mode);
