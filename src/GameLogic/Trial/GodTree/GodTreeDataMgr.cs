namespace Q9Game;

/// <summary>The tree that players defend together.</summary>
public sealed class GodTreeDataMgr : BaseLogicSys<GodTreeDataMgr>;
