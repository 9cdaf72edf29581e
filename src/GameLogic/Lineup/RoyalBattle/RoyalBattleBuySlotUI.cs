namespace Q9Game;

/// <inheritdoc/>
public sealed class RoyalBattleBuySlotUI() : LineupBuySlotUI(RoyalBattleDataMgr.Mode);
