namespace Q9Game;

/// <summary>Pause window of a fight in the royal battle.</summary>
public sealed class RoyalBattlePauseUI() : LineupPauseUI(RoyalBattleDataMgr.Mode);
