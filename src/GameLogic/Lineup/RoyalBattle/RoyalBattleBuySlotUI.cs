namespace Q9Game;

/// <summary>Unlocks a slot of the player's defence in the royal battle.</summary>
public sealed class RoyalBattleBuySlotUI() : LineupBuySlotUI(RoyalBattleDataMgr.Mode);
