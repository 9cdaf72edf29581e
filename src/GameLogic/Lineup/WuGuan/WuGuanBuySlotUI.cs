namespace Q9Game;

/// <inheritdoc/>
public sealed class WuGuanBuySlotUI() : LineupBuySlotUI(WuGuanDataMgr.Mode);
