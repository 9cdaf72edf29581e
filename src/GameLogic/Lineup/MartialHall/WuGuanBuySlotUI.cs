namespace Q9Game;

/// <summary>Unlocks a slot of the player's defence in the martial hall.</summary>
public sealed class WuGuanBuySlotUI() : LineupBuySlotUI(WuGuanDataMgr.Mode);
