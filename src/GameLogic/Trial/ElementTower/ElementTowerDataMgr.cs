namespace Q9Game;

/// <summary>The towers of the elements.</summary>
public sealed class ElementTowerDataMgr : BaseLogicSys<ElementTowerDataMgr>;
