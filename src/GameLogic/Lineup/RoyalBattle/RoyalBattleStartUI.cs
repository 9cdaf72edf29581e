namespace Q9Game;

/// <summary>Shown before a fight in the royal battle: both sides, the waves, and the random skills.</summary>
public sealed class RoyalBattleStartUI() : LineupStartUI(RoyalBattleDataMgr.Mode);
