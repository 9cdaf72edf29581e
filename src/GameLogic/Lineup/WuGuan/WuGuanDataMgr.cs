namespace Q9Game;

/// <summary>The martial hall.</summary>
public sealed class WuGuanDataMgr : BaseLogicSys<WuGuanDataMgr>;
