namespace Q9Game;

/// <summary>Result of a challenge in the royal battle.</summary>
public sealed class RoyalBattleResultUI() : LineupResultUI(RoyalBattleDataMgr.Mode);
