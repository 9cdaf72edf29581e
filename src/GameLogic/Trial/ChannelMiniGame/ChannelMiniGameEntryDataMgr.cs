namespace Q9Game;

/// <summary>What the channel's small games have opened.</summary>
public sealed class ChannelMiniGameEntryDataMgr : BaseLogicSys<ChannelMiniGameEntryDataMgr>;
