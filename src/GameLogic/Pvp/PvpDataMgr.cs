namespace Q9Game;

/// <summary>The player's record in matched battles.</summary>
public sealed class PvpDataMgr : BaseLogicSys<PvpDataMgr>;
