namespace Q9Game;

/// <summary>Magic treasures.</summary>
public sealed class FaBaoNewDataMgr : BaseLogicSys<FaBaoNewDataMgr>;
