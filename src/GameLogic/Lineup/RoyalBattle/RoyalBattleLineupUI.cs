namespace Q9Game;

/// <summary>Shows a player of the royal battle, the income of his rank, and his defence.</summary>
public sealed class RoyalBattleLineupUI() : LineupViewUI(RoyalBattleDataMgr.Mode);
