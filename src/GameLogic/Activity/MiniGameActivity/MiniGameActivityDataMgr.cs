namespace Q9Game;

/// <summary>The event of small games.</summary>
public sealed class MiniGameActivityDataMgr : BaseLogicSys<MiniGameActivityDataMgr>;
