namespace Q9Game;

/// <summary>Red packets.</summary>
public sealed class RedBagDataMgr : BaseLogicSys<RedBagDataMgr>;
