namespace Q9Game;

/// <summary>Shows the three best of the last season in the royal battle.</summary>
public sealed class RoyalBattleTopShowUI() : LineupTopShowUI(RoyalBattleDataMgr.Mode);
